using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Story;
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>Behind the title: the world turns, and three knights on top of it run without ever arriving.</summary>
public sealed class TitleWorld : Component
{
    private const int Sky = 1;
    private const float Pace = 24;
    private const float Speed = 0.3f;
    private const float Depth = 16, RiseTime = 1.1f;

    private SceneObject? drum;
    private Task? ready;

    protected override void Wake()
    {
        Atmosphere.Current = new() { Sun = new(-0.5f, 0.8f, 0.75f), SkySpan = new(-40, 40), FogStart = 200, FogEnd = 400 };
        Object.Add<Sky_Cloud>();
        if (Renderer.Current is not null) ready = Task.Run(Prepare);
    }

    protected override void Update()
    {
        if (drum is null && ready is { IsCompleted: true }) Arrive();
        drum?.Rotate(-Pace * Time.Delta, 0, 0);
    }

    private static async Task Prepare()
    {
        _ = (Skies.Sky(Sky), Skies.Clouds(Sky));
        LittleDrum.Prepare();
        await Runners.Prepare();
    }

    /// <summary>The world rises into view with everybody on it.</summary>
    private void Arrive()
    {
        ready!.GetAwaiter().GetResult();
        Atmosphere.Current.Skies[0] = Skies.Sky(Sky);
        Atmosphere.Current.Clouds[0] = Skies.Clouds(Sky);
        drum = Templates.Create("Drum/world", Object)!;
        Runners.Stand(Object, Speed);
        Object.LocalPosition = new(0, -Depth, 0);
        this.MoveTo(Object, default, RiseTime, Ease.OutBack);
    }
}
