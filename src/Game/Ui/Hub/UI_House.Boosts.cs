namespace Drumroad.Game.Ui.Hub;

/// <summary>The scrolls that the team may take along.</summary>
public sealed partial class UI_House
{
    private BoostBar boosts = null!;

    public void ShowBoostItem(bool on) => boosts.Object.SetActive(on);
    public void RefreshBoostItem() => boosts.Refresh();

    private void FindBoosts() => boosts = hub.Part<BoostBar>("set_boostItem");
}
