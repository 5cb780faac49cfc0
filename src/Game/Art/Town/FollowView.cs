namespace Drumroad.Game.Art.Town;

/// <summary>Keeps the season's drift above the part of the town that is seen; it stays out of the house.</summary>
internal sealed class FollowView : Component
{
    private const float Height = 11, Depth = -7, HouseFrom = -48, HouseTo = 45;

    private SceneObject? view;

    protected override void Update()
    {
        if (!view.IsAlive()) view = World.FindTag("MainCamera");
        if (view is null) return;
        float x = view.Position.X;
        Object.Position = new Vector3(x, Height, Depth);
        GetComponent<ParticleSystem>()!.IsEmitting = x is < HouseFrom or > HouseTo;
    }
}
