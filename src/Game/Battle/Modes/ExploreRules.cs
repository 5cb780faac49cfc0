/*
 * Applies the scrolls to be read for the stage one after another, then uses them up together.
 * Prepare starts the routine that asks StageManager for each kind, applies its effect and shows
 * it; Begin hands over to the dash.
 */
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Modes;

/// <summary>A stage on the road: scrolls are read at its start, and one that is well known may begin with a dash.</summary>
internal sealed class ExploreRules(Referee referee) : ModeRules(referee)
{
    private const float ReadingTime = 0.5f, ScrollsStay = 1.5f;
    private const float DamageLeft = 0.6f, MoreGold = 1.5f, MoreSeconds = 20;

    /// <summary>
    /// The order must match the kinds' indices in StageManager, since the loop index is cast
    /// straight to this.
    /// </summary>
    private enum Scroll { Attack, Defence, Gold, Time }

    public override void Prepare() => Referee.StartRoutine(ShowBoostItem());
    public override void Begin() => Knights.Dash.OpenWithRush();

    private IEnumerator ShowBoostItem()
    {
        yield return Wait.Seconds(ReadingTime);
        List<AssetItemData> read = [];
        for (int boost = 0; boost < Scrolls.Kinds; boost++)
        {
            if (StageManager.Instance.ScrollToRead(boost) is not { } scroll) continue;
            BoostItemAbility((Scroll)boost);
            // The count before this scroll is added is its place, so skipped kinds leave no gap:
            // kinds 0 and 2 go to places 0 and 1.
            Display.ShowScroll(boost, read.Count, scroll._sprName);
            read.Add(scroll);
            yield return Wait.Seconds(ReadingTime);
        }
        if (read.Count == 0) yield break;
        StageManager.UseScrolls(read);
        yield return Wait.Seconds(ScrollsStay);
        Display.HideScrolls();
    }

    private void BoostItemAbility(Scroll scroll)
    {
        float skill = Knights.GetItemBoostFactor();
        switch (scroll)
        {
            case Scroll.Attack: Knights.ItemBoostAttack(); break;
            // Divided, because a smaller share of damage is the better one: a skill of 1.2 turns
            // 0.6 into 0.5, and 20 seconds below into 24.
            case Scroll.Defence: Referee.Vitals.itemBoostDefence = DamageLeft / skill; break;
            case Scroll.Gold: Road.Drops.SetBoostGoldValue(MoreGold); break;
            case Scroll.Time: Referee.Clock.Lengthen(MoreSeconds * skill); break;
        }
    }
}
