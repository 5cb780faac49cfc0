namespace Drumroad.Game.Battle.Team;

/// <summary>The parts of a large boss that can be struck one by one, and their materials. The template gives the colliders.</summary>
public sealed class ChildColliders : Component
{
    private const int MostParts = 5;

    public Collider?[] colliders = new Collider?[MostParts];
    public Material?[] materials = new Material?[MostParts];

    public Collider?[] GetColliders() => colliders;

    public void DisableCollider()
    {
        foreach (var part in colliders)
            if (part is not null) part.IsOn = false;
    }

    /// <summary>The material of a struck part.</summary>
    public Material? GetColliderIndex(SceneObject struck)
    {
        int part = Array.FindIndex(colliders, c => c is not null && c.Object == struck);
        return part < 0 ? null : materials[part];
    }

    protected override void Start()
    {
        for (int part = 0; part < MostParts; part++)
            if (colliders[part] is not null) materials[part] = Object.Part<MeshRenderer>("mon" + part).Material;
    }
}
