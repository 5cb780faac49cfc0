/*
 * Makes the yields of town work one of the PlayerData owners; its four hooks run without effect.
 */
namespace Drumroad.Game.Model.Town;

/// <summary>What work in the town yields.</summary>
public sealed partial class LifeItemManager : PlayerData<LifeItemManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}
