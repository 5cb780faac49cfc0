using System.Diagnostics;

namespace Drumroad.Tour;

/// <summary>Leads through the game from stop to stop.</summary>
internal sealed class Guide
{
    private const string Hangs = "the game hangs";
    private const int StopSeconds = 400, LeastColours = 60;
    private static readonly TimeSpan look = TimeSpan.FromSeconds(4);

    private readonly string? pictures;
    private readonly IEnumerator<string> road;
    private readonly Stopwatch waited = Stopwatch.StartNew();
    private int lastFrame;

    public Guide(string? pictures)
    {
        this.pictures = pictures;
        if (pictures is not null) Directory.CreateDirectory(pictures);
        road = Road().GetEnumerator();
        road.MoveNext();
        // A frame that never ends cannot fail by itself.
        new Thread(WatchFrames) { IsBackground = true }.Start();
    }

    public bool HasArrived { get; private set; }

    public void Step()
    {
        if (HasArrived) return;
        if (waited.Elapsed.TotalSeconds > StopSeconds) Fail($"waits in vain: {road.Current}");
        var before = road.Current;
        HasArrived = !road.MoveNext();
        if (HasArrived || road.Current == before) return;
        Console.WriteLine(road.Current);
        waited.Restart();
    }

    /// <summary>Each line that it yields is what it waits for.</summary>
    private IEnumerable<string> Road()
    {
        while (!Hand.IsIn("Login")) yield return "the title";
        foreach (var wait in Look("title")) yield return wait;
        while (!Hand.IsIn("Intro"))
        {
            // The title may still ask whatever a first start must ask.
            if (!Hand.Press("bt_yes") && !Hand.Press("bt_agree") && !Hand.Press("bt_ok")) Hand.PressAt(0, -420);
            foreach (var wait in Rest("the tale")) yield return wait;
        }
        foreach (var wait in Look("tale")) yield return wait;
        while (!Hand.IsIn("Stage"))
        {
            Hand.Press("bt_skip");
            foreach (var wait in Rest("the road")) yield return wait;
        }
        for (int i = 0; i < 3; i++)
            foreach (var wait in Look("road" + i)) yield return wait;
        // The first fight has no way back: it is won within two minutes of the game's time.
        for (int knight = 0; Hand.IsIn("Stage"); knight++)
        {
            // Its last lesson waits until the ultimates are used.
            Hand.PressAt(-335, 486 - knight % 3 * 121);
            foreach (var wait in Rest("the end of the first fight")) yield return wait;
        }
        while (!Hand.IsIn("House"))
        {
            Hand.Press("bt_home");
            foreach (var wait in Rest("the town")) yield return wait;
        }
        foreach (var wait in Look("town")) yield return wait;
        while (true)
        {
            if (Hand.Press("bt_yes")) break;
            if (!Hand.Press("bt_skip")) Hand.Back();
            foreach (var wait in Rest("the way out")) yield return wait;
        }
    }

    private static IEnumerable<string> Rest(string waitingFor)
    {
        var clock = Stopwatch.StartNew();
        while (clock.Elapsed.TotalSeconds < 1.5) yield return waitingFor;
    }

    /// <summary>Waits until there is something to see, and keeps it.</summary>
    private IEnumerable<string> Look(string stop)
    {
        Texture picture;
        do
        {
            var clock = Stopwatch.StartNew();
            while (clock.Elapsed < look) yield return $"a picture of the {stop}";
            picture = Renderer.Current!.Snapshot();
        }
        while (CountColours(picture) < LeastColours);
        if (pictures is not null) picture.Save(Path.Combine(pictures, stop + ".png"));
    }

    private static int CountColours(Texture picture)
    {
        var colours = new HashSet<int>();
        for (int i = 0; i + 3 < picture.Pixels.Length; i += 404) colours.Add(BitConverter.ToInt32(picture.Pixels, i) & 0xf0f0f0);
        return colours.Count;
    }

    private void WatchFrames()
    {
        while (true)
        {
            Thread.Sleep(TimeSpan.FromSeconds(90));
            if (Time.Frame == lastFrame) Fail(Hangs);
            lastFrame = Time.Frame;
        }
    }

    private void Fail(string why)
    {
        if (pictures is not null && why != Hangs) Renderer.Current?.Snapshot().Save(Path.Combine(pictures, "end.png"));
        Console.Error.WriteLine($"The tour ends: {why}.");
        Environment.Exit(1);
    }
}
