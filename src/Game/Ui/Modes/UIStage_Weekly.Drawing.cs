/*
 * Writes the current state of the weekly dungeon into the parts made by Build. DrawUI is the main
 * way in: it fetches the stage for the chosen job and level, then draws the rewards through
 * DrawGrade and the team through DrawTeam. It also changes state, because it stores the stage and
 * its rewards for the button handlers and sets the team's leader. DrawTabs is separate, as the
 * tabs change only with the chosen job, and RefrshRepeatGauge can run alone after a reward is
 * claimed.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UIStage_Weekly
{
    private void DrawTabs()
    {
        for (int tab = 0; tab < MostTabs; tab++)
        {
            // Build makes MostTabs tabs, but the day may have fewer jobs; the surplus ones are
            // hidden and must be skipped, as there is no job code to read for them.
            var button = Object.Part($"window/tabs/{tab}").SetActive(tab < knightCodeList.Count);
            if (tab >= knightCodeList.Count) continue;
            bool isChosen = tab == tabIndex;
            // The chosen tab is taller, 110 instead of 92. Its pivot is at the lower edge, so it
            // grows upwards, and the icon is moved up by 12 to follow.
            var back = button.GetComponent<Sprite>()!;
            (back.Name, back.Height) = isChosen ? ("bg_tab2", 110) : ("bg_tab3", 92);
            button.Part<Sprite>("icon").Name = $"cha_thumbnail{knightCodeList[tab]}";
            button.Part("icon").LocalPosition = new(0, isChosen ? 68 : 56, 0);
            button.Part<Label>("txt_name").Text = Localization.Get($"knight_name_{knightCodeList[tab]}");
            // The spacing follows the number of jobs shown, not the number of tabs built.
            button.LocalPosition = Layout.Row(knightCodeList.Count, tab, TabSpan);
        }
    }

    private void DrawUI()
    {
        RefrshRepeatGauge();
        stageAssetData = Stages.GetWeekelyStageAsset();
        // Without a stage only the gauge has been renewed; the rest of the screen keeps its
        // contents, and stageAssetData stays null.
        if (stageAssetData is not { } stage) return;
        listRewardData = AssetManager.Instance.GameReward.FindRewardList(stage._rewardCode);
        int highest = Stages.GetWeeklyMaxLevel();
        Write("txt_name", Localization.Get("weekly_name", Localization.Get($"knight_name_{stage._jobType1}")));
        Write("txt_lv/text", Localization.Get("weekly_level", curLevel, highest));
        Object.Part("window/bt_prev").SetActive(curLevel > 1);
        Object.Part("window/bt_next").SetActive(curLevel < highest);
        for (int row = 0; row < Math.Min(Grades, listRewardData.Count); row++) DrawGrade(row, listRewardData[row]);
        // The leader is set before the team is drawn, since DrawTeam reads the members, their
        // attack and whether there is a leader.
        WeeklyTeam.SetLeader(stage._jobType1);
        DrawTeam(stage._jobType1);
    }

    private void DrawGrade(int row, AssetGameReward reward)
    {
        var line = Object.Part($"window/set_reward/content/{row}");
        line.Part<Label>("txt_rate").Text = MathF.Round(WeeklyDungeon.ChanceOf(row, curLevel), 1).Percent();
        for (int i = 0; i < PiecesOfGrade; i++)
        {
            // A missing place gives 0, just like an empty code, and hides the piece. ShowPiece
            // follows the same rule.
            int code = reward._codes.ElementAtOrDefault(i);
            var piece = line.Part($"{i}").SetActive(code != 0);
            if (code == 0) continue;
            int grade = RewardManager.GetGrade(reward._rewardType, code);
            piece.GetComponent<Sprite>()!.Name = Looks.Frame(grade);
            piece.Part<Sprite>("icon_grade").Name = $"star_circle_{grade}";
            piece.Part<Sprite>("icon").Name = RewardManager.GetIconName(reward._rewardType, code);
        }
    }

    /// <summary>
    /// There are three cases. A complete team shows the start button. An incomplete one with a
    /// leader shows the hint and the automatic choice. Without a leader only the hint remains, and
    /// it names the knight of the job that is needed.
    /// </summary>
    private void DrawTeam(int job)
    {
        for (int slot = 0; slot < KnightManager.TeamSize; slot++)
        {
            var place = Object.Part<KnightSlot>($"window/set_cha/{slot}");
            if (Knights.GetWeeklyTeamPlayer(slot) is { } knight) place.Show(knight);
            else place.Clear();
        }
        MarkTeam();
        bool isReady = WeeklyTeam.IsComplete, isLed = WeeklyTeam.Leader is not null;
        Object.Part("window/bt_stageStart").SetActive(isReady);
        Write("bt_stageStart/num_amount", $"{Guild.GetWeeklyCount()} / {BALANCE.LimitWeeklyCount}");
        Object.Part("window/set_autoSelect").SetActive(!isReady && isLed);
        Object.Part("window/txt_info").SetActive(!isReady);
        Write("txt_info", isLed ? Localization.Get("errorMsg_014") : Localization.Get("errorMsg_050", Localization.Get($"knight_name_{job}")));

        int wanted = WeeklyDungeon.RequiredAttack(curLevel), attack = WeeklyTeam.Members.Sum(KnightManager.AttackPointUI);
        Write("requireAtkLevel/num", wanted.Grouped());
        var own = Object.Part<Label>("window/requireAtkLevel/current");
        own.Text = Localization.Get("current", attack);
        own.Colour = UIStage_Explore.AttackColour(attack, wanted);
    }

    private void RefrshRepeatGauge()
    {
        int clears = Guild.GetWeeklyClearCount();
        var gauge = Object.Part<ProgressBar>("window/set_repeatClear/gauge");
        // The cast keeps the fraction, so that 3 clears of 4 would give 0.75 and not a whole
        // number.
        gauge.Value = (float)clears / WeeklyDungeon.ClearsPerReward;
        gauge.Object.Part<Label>("text").Text = $"{clears}/{WeeklyDungeon.ClearsPerReward}";
        Write("set_repeatClear/txt_info", Localization.Get("weekly_present", WeeklyDungeon.ClearsPerReward));
        var sway = Object.Part<TweenRotation>("window/set_repeatClear/bt_reward/icon");
        if (WeeklyDungeon.IsRewardDue) sway.Play();
        else
        {
            // Stopping may catch the gift in mid-swing, so it is also turned back upright.
            sway.Stop();
            sway.Object.LocalRotation = Quaternion.Identity;
        }
    }

    private void Write(string path, string text) => Object.Part<Label>("window/" + path).Text = text;
}
