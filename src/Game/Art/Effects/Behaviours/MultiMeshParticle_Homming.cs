namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Sends out small figures, each of which drifts up its own way. They hide by themselves.</summary>
public sealed class MultiMeshParticle_Homming : Component
{
    private const float Pace = 3;

    /// <summary>Makes one figure.</summary>
    public required Func<SceneObject> particleObj_og;

    private readonly List<(SceneObject Figure, Vector3 Drift)> particleObjs = [];

    public void Shoot()
    {
        int idle = particleObjs.FindIndex(p => !p.Figure.IsActive);
        if (idle < 0)
        {
            idle = particleObjs.Count;
            particleObjs.Add((Templates.Create(particleObj_og)!, default));
        }
        var figure = particleObjs[idle].Figure;
        figure.Layer = Object.Layer;
        figure.Position = Object.Position;
        // For the eye only: it leaves the game's own source of chance alone.
        particleObjs[idle] = (figure.SetActive(true), new(Random.Shared.NextSingle() * 2 - 1, 1, Random.Shared.NextSingle()));
    }

    protected override void Update()
    {
        foreach (var (figure, drift) in particleObjs)
            if (figure.IsActive) figure.Position += drift * (Pace * Time.Delta);
    }
}
