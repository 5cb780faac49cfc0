using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Story;
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>Behind the title: the world turns, and three knights on top of it run without ever arriving.</summary>
public sealed class TitleWorld : Component
{
    private const int Sky = 1;
    private const float Pace = 24;
    private const float Size = 1.15f, Speed = 0.3f;
    private const float Depth = 16, RiseTime = 1.1f;
    private static readonly (string Job, int Grade, Vector3 Place, Mood Mood)[] runners =
        [("Knight", 2, new(0.3f, 0, 2.4f), Mood.Smile), ("Berserker", 4, new(3, 0, 0.2f), Mood.Joyful), ("Sorceress", 5, new(-3, 0, 1.2f), Mood.Smile)];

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
        await KnightModels.Prepare(runners.SelectMany(r => Hero.Models(r.Job, r.Grade)));
    }

    /// <summary>The world rises into view with everybody on it.</summary>
    private void Arrive()
    {
        ready!.GetAwaiter().GetResult();
        Atmosphere.Current.Skies[0] = Skies.Sky(Sky);
        Atmosphere.Current.Clouds[0] = Skies.Clouds(Sky);
        drum = Templates.Create("Drum/world", Object)!;
        foreach (var (job, grade, place, mood) in runners)
        {
            var figure = Hero.Make(job, grade, mood);
            figure.SetParent(Object, keepWorldPose: false);
            float along = place.Z / LittleDrum.Radius;
            figure.LocalPosition = new(place.X, LittleDrum.Radius * MathF.Cos(along), LittleDrum.Radius * MathF.Sin(along));
            figure.LocalEuler = new(along / Maths.Degrees, 0, 0);
            figure.LocalScale = new(Size);
            figure.GetComponent<Animator>()!.SetFloat("Move_speed", Speed);
        }
        Object.LocalPosition = new(0, -Depth, 0);
        this.MoveTo(Object, default, RiseTime, Ease.OutBack);
    }
}
