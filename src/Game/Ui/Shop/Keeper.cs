using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Shop;

/// <summary>The animal who stands beside a screen, and goes back to its place once however often it is sent.</summary>
/// <param name="buildType">Of its building, a <see cref="defHouseBuildType"/>.</param>
internal sealed class Keeper(int buildType)
{
    public bool IsHere { get; private set; }

    public void Show(bool on)
    {
        if (IsHere == on) return;
        IsHere = on;
        World.Current.FindTag<StripHub>("ui")?.ShowNPC(on, buildType);
    }
}
