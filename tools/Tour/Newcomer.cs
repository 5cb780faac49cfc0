namespace Drumroad.Tour;

/// <summary>A new player's way: title, tale, first fight, town, and out.</summary>
internal static class Newcomer
{
    public static IEnumerable<Stop> Way(Guide guide)
    {
        yield return Stop.Scene("Login");
        yield return guide.Look("title");
        yield return Stop.Scene("Intro", LeaveTitle);
        yield return guide.Look("tale");
        yield return Stop.Scene("Stage", () => Hand.Press("bt_skip"));
        for (int i = 0; i < 3; i++) yield return guide.Look("road" + i);
        // The first fight has no way back, and its last lesson waits until the ultimates are used.
        int knight = 0;
        yield return new("the end of the first fight", () => !Hand.IsIn("Stage"), () => Hand.PressAt(-335, 486 - knight++ % 3 * 121));
        yield return Stop.Scene("House", () => Hand.Press("bt_home"));
        yield return guide.Look("town");
        yield return WayOut;
    }

    public static Stop WayOut => new("the way out", () => Hand.Press("bt_yes"), () =>
    {
        if (!Hand.Press("bt_skip")) Hand.Back();
    });

    /// <summary>The title may still ask whatever a first start must ask.</summary>
    public static void LeaveTitle()
    {
        if (!Hand.Press("bt_yes", "bt_agree", "bt_ok")) Hand.PressAt(0, -420);
    }
}
