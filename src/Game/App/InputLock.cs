namespace Drumroad.Game.App;

/// <summary>
/// The one lock on all that the player's hand can do: screens, the town, the back key. Each show, film or wait holds it for itself,
/// and one that is hidden or gone holds it no more. Whoever reads the pointer without a widget asks it first.
/// </summary>
public static class InputLock
{
    private static readonly List<Component> holders = [];

    public static bool IsOn
    {
        get
        {
            holders.RemoveAll(static holder => !holder.IsShown);
            return holders.Count > 0 || GameManager.Instance.loadSceneOn;
        }
    }

    public static void DisableInput(Component holder, bool disable)
    {
        holders.Remove(holder);
        if (disable) holders.Add(holder);
    }
}
