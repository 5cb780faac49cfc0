/*
 * Drives a tour as a lazy sequence of stops, one check for each call of Step. When a stop is
 * reached, the route's own code runs on to its next yield, inside that call; until then the stop's
 * nudge is repeated after pauses. Logged faults and overlong waits end the process through Fail,
 * and a background thread does the same when frames stop coming.
 */
using System.Diagnostics;

namespace Drumroad.Tour;

/// <summary>Leads through the game from stop to stop.</summary>
internal sealed class Guide
{
    private const string Hangs = "the game hangs";
    private const int LeastColours = 60;
    /// <summary>Frames that the game gets to answer the hand, however slow they are.</summary>
    private const int AnswerFrames = 10;
    private const double StopSeconds = 300, NudgeSeconds = 1.5, HangSeconds = 90;

    private readonly string? pictures;
    private readonly IEnumerator<Stop> road;
    private readonly Stopwatch waited = Stopwatch.StartNew(), rested = Stopwatch.StartNew();
    private int restedFrames;

    /// <param name="pictures">The folder that keeps what is looked at, or null.</param>
    public Guide(Func<Guide, IEnumerable<Stop>> way, string? pictures)
    {
        this.pictures = pictures;
        if (pictures is not null) Directory.CreateDirectory(pictures);
        road = way(this).GetEnumerator();
        // Runs the route up to its first stop, because Step reads road.Current before it ever
        // advances.
        road.MoveNext();
        // A frame that never ends cannot fail by itself.
        new Thread(WatchFrames) { IsBackground = true }.Start();
    }

    public bool HasArrived { get; private set; }

    public void Step()
    {
        if (HasArrived) return;
        if (Log.Faults.FirstOrDefault() is { } fault) Fail($"a fault was logged before {road.Current.Name}: {fault}");
        if (waited.Elapsed.TotalSeconds > StopSeconds) Fail($"it waits in vain for {road.Current.Name}");
        if (road.Current.IsReached())
        {
            Console.WriteLine($"{waited.Elapsed.TotalSeconds,5:0.0} s  {road.Current.Name}");
            HasArrived = !road.MoveNext();
            waited.Restart();
            Rest();
        }
        else if (++restedFrames > AnswerFrames && rested.Elapsed.TotalSeconds > NudgeSeconds)
        {
            road.Current.Nudge?.Invoke();
            Rest();
        }
    }

    /// <summary>Watches for so long, and on until there is something to see.</summary>
    public Stop Look(string name, double seconds = 4)
    {
        // The route is lazy, so this clock starts when the stop before has been reached.
        var watched = Stopwatch.StartNew();
        return new($"a picture of {name}", () =>
        {
            if (watched.Elapsed.TotalSeconds < seconds) return false;
            // A picture with too few colours is followed by another full wait, not by a snapshot
            // every frame.
            watched.Restart();
            var picture = Renderer.Current!.Snapshot();
            if (pictures is not null) picture.Save(Path.Combine(pictures, name + ".png"));
            return CountColours(picture) >= LeastColours;
        });
    }

    private void Rest()
    {
        rested.Restart();
        restedFrames = 0;
    }

    private static int CountColours(Texture picture)
    {
        var colours = new HashSet<int>();
        // Takes every 101st pixel (404 bytes of four each) and drops the low half of each channel,
        // so 0x12 and 0x1f count as one shade.
        for (int i = 0; i + 3 < picture.Pixels.Length; i += 404) colours.Add(BitConverter.ToInt32(picture.Pixels, i) & 0xf0f0f0);
        return colours.Count;
    }

    private void WatchFrames()
    {
        // A freeze just after a check is noticed only at the second check from there, up to about
        // 180 s later.
        for (int last = 0; ; last = Time.Frame)
        {
            Thread.Sleep(TimeSpan.FromSeconds(HangSeconds));
            if (Time.Frame == last) Fail(Hangs);
        }
    }

    private void Fail(string why)
    {
        // The verdict of a hang comes from the watching thread while the frame is stuck, so no
        // last picture is tried.
        if (pictures is not null && why != Hangs) Renderer.Current?.Snapshot().Save(Path.Combine(pictures, "end.png"));
        Console.Error.WriteLine($"The tour ends: {why}.");
        Environment.Exit(1);
    }
}
