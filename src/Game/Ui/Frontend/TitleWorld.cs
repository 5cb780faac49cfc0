/*
 * Shows the moving background of the title. Wake starts three preparations and queues each with
 * the action that brings it on stage; Update takes them in that order, at most one a frame, and
 * turns the drum. Dash, called by UI_LogIn, speeds everything up when the player leaves.
 */
using Drumroad.Game.Art.Story;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>Behind the title: the world turns, and three knights on top of it run without ever arriving. Each part comes as soon as it is made.</summary>
public sealed class TitleWorld : Component
{
    private const int Sky = 1;
    private const float Pace = 24, RunSpeed = 0.3f, DashPace = 75, DashSpeed = 1;
    private const float Depth = 18, RiseTime = 1.1f, Height = 16, FallTime = 0.8f;

    /// <summary>
    /// Strictly first in, first out: a part that is ready early still waits for those before it.
    /// </summary>
    private readonly Queue<(Task Ready, Action Arrive)> parts = [];
    private SceneObject? drum;
    private float pace = Pace;

    protected override void Wake()
    {
        Atmosphere.Current = new() { Sun = new(-0.5f, 0.8f, 0.75f), SkySpan = new(-40, 40), FogStart = 200, FogEnd = 400 };
        Object.Add<Sky_Cloud>();
        // With no renderer there is nothing to show, so the queue stays empty and Update has no
        // drum to turn.
        if (Renderer.Current is null) return;
        parts.Enqueue((Skies.Prepare(Sky), ShowSky));
        parts.Enqueue((Task.Run(LittleDrum.Prepare), RaiseDrum));
        parts.Enqueue((Runners.Prepare(), DropRunners));
    }

    protected override void Update()
    {
        if (parts.TryPeek(out var next) && next.Ready.IsCompleted)
        {
            parts.Dequeue();
            // The task is complete, so this does not block; it rethrows a failed preparation. The
            // part has left the queue by then and is not tried again.
            next.Ready.GetAwaiter().GetResult();
            next.Arrive();
        }
        drum?.Rotate(-pace * Time.Delta, 0, 0);
    }

    /// <summary>Off they go: the player has tapped.</summary>
    public void Dash()
    {
        // Kept in the field, so a drum that rises after the tap turns at this pace too.
        pace = DashPace;
        foreach (var runner in Object.GetComponentsBelow<Animator>()) runner.SetFloat("Move_speed", DashSpeed);
    }

    private static void ShowSky() => (Atmosphere.Current.Skies[0], Atmosphere.Current.Clouds[0]) = (Skies.Sky(Sky), Skies.Clouds(Sky));

    private void RaiseDrum()
    {
        drum = Templates.Create("Drum/world", Object)!;
        drum.LocalPosition = new(0, -Depth, 0);
        this.Glide(drum, default, RiseTime, Ease.OutBack);
    }

    private void DropRunners()
    {
        var runners = new SceneObject("runners", Object);
        Runners.Stand(runners, RunSpeed);
        runners.LocalPosition = new(0, Height, 0);
        this.Glide(runners, default, FallTime, Ease.OutBounce);
        _ = TownArt.PrepareAhead();
    }
}
