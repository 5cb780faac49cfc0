/*
 * Brings the expedition screen in line with the chosen area, the team and the food. SetMenu2 calls
 * DrawArea and DrawTeam and, before a departure, DrawPreparation; Update calls DrawProgress while
 * knights are away. The methods read the fields they share with the rest of the class, and only
 * DrawPreparation changes one, the chosen food.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UI_Dispatch
{
    private void DrawArea()
    {
        Object.Part<Label>("window/title/text").Text = Localization.Get($"area_dispatch_{selectArea}");
        subMenu2.Part<Sprite>("icon_map").Name = $"mapicon{maps[selectArea - 1]}";
        subMenu2.Part<Label>("txt_info").Text = Localization.Get($"area_dispatchInfo_{selectArea}");
        // The rewards depend on the team's power as well as the area, so they need drawing again
        // whenever a knight joins or leaves.
        var rewards = Expedition.Rewards(selectArea, Expedition.Power(teamKnightPlayer));
        for (int i = 0; i < MostRewards; i++)
        {
            var tile = subMenu2.Part($"reward/{i}").SetActive(i < rewards.Count);
            if (i < rewards.Count) tile.GetComponent<RewardTile>()!.Show(rewards[i].type, (int)rewards[i].assetCode, rewards[i].count);
        }
    }

    private void DrawTeam()
    {
        for (int slot = 0; slot < Expedition.MostKnights; slot++)
        {
            // The team fills the slots from the front without gaps, so slot and list position are
            // the same number.
            var place = subMenu2.Part<KnightSlot>($"set_cha_ready/{slot}");
            if (slot < teamKnightPlayer.Count) place.Show(teamKnightPlayer[slot]);
            else place.Clear();
        }
        subMenu2.Part<Label>("set_cha_ready/num_level").Text = Localization.Get("dispatch_factor", BALANCE.DispachLevel(Expedition.Power(teamKnightPlayer)));
    }

    private void DrawPreparation()
    {
        for (int slot = 0; slot < KnightManager.MostKnights; slot++)
        {
            var place = set_prepare.Part<KnightSlot>($"set_knightPosess/{slot}");
            if (slot < Roster.Count) place.Show(Roster[slot]);
            else place.Clear();
            // Marks knights already picked for the team; an empty place is reset to false.
            place.IsAway = slot < Roster.Count && teamKnightPlayer.Contains(Roster[slot]);
        }
        // Drops a food that has run out before the buttons and the travel time below are drawn
        // from it.
        if (useBoostItem != 0 && GuildItemManager.Instance.GetItemCodeCount(Expedition.FoodItem(useBoostItem)) < 1) useBoostItem = 0;
        for (int food = 1; food <= Foods; food++)
        {
            var button = set_prepare.Part($"set_time/item{food}");
            button.Part<Label>("num_count").Text = GuildItemManager.Instance.GetItemCodeCount(Expedition.FoodItem(food)).Grouped();
            button.Part("select").SetActive(food == useBoostItem);
        }
        set_prepare.Part<Label>("set_time/num_time").Text = TaStdUtil.TimeFormatedPastString(Expedition.Seconds(useBoostItem));
        // Button and hint share one spot, and an empty team gets the hint.
        set_prepare.Part("bt_stageStart").SetActive(teamKnightPlayer.Count > 0);
        set_prepare.Part("txt_choose").SetActive(teamKnightPlayer.Count == 0);
    }

    private void DrawProgress(long left, long second)
    {
        // left is in milliseconds and counts down, so the gauge fills up: a quarter of
        // DISPATCH_TIME left gives 0.75.
        set_Progress.Part<ProgressBar>("gauge_progress").Value = 1 - (float)left / DEFINE.DISPATCH_TIME;
        set_Progress.Part<Label>("txt_time").Text = TaStdUtil.TimeFormatedPastString(second);
        set_Progress.Part<Label>("bt_quicklyFinish/txt_context").Text = Expedition.PriceOfReturn(Expedition.Power(teamKnightPlayer)).Grouped();
    }
}
