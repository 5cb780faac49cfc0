using System.Diagnostics;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

/// <summary>
/// Beside a camera: takes a large picture of its subject, a little in every frame. The subject has to stand still,
/// and to consist of small solid meshes (<see cref="Modelling.MeshData.Slices"/>).
/// </summary>
public sealed class SlowCapture(int width, int height) : Component
{
    /// <summary>What it may take of a frame of the running game. One step is always made.</summary>
    private static readonly TimeSpan share = TimeSpan.FromMilliseconds(8);

    private IEnumerator<Texture?>? steps;

    /// <summary>Null until it is whole.</summary>
    public Texture? Picture { get; private set; }

    protected override void Update()
    {
        if (Picture is not null || Renderer.Current is not { } renderer) return;
        steps ??= renderer.CaptureInSlices(GetComponent<Camera>()!, width, height).GetEnumerator();
        long begun = Stopwatch.GetTimestamp();
        while (steps.MoveNext())
        {
            Picture = steps.Current;
            // A driver only notes what it is told; what that costs shows when it has drawn.
            renderer.Finish();
            if (Window.IsRunning && Stopwatch.GetElapsedTime(begun) > share) return;
        }
    }

    protected override void Destroyed() => steps?.Dispose();
}
