/*
 * Lists the day's missions and the flags, and pays out what has been reached. SetTab is the
 * centre: opening the screen, changing the tab and a paid claim all go through it, and it fills
 * the list and renews the marks. The list calls RefreshItem for its rows, which reads tabIndex to
 * tell a mission from a flag. Both kinds end in ShowReward and ShowProgress, so a row looks the
 * same whichever it holds. Claims come back from the row's button with the entry number.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>The missions of the day, and the flags that a whole life as a knight brings.</summary>
public sealed partial class UI_DailyMission : Component
{
    private const int Missions = 0, Flags = 1;

    private enum Progress { Running, Ready, Taken }

    private TabRow tabs = null!;
    private RowList list = null!;
    private Burst sparks = null!;
    /// <summary>
    /// Kept when the screen closes, so OnStartUI returns to the tab that was open last.
    /// </summary>
    private int tabIndex;

    private static IReadOnlyList<CAchiveData> Today => AchiveManager.Instance.GetAchiveDataList();

    public void OnStartUI() => SetTab(tabIndex);

    public void SetTab(int index)
    {
        // Set before the list is shown, because RefreshItem decides by it what a row means.
        tabIndex = index;
        tabs.ChooseSilently(index);
        // The second argument is the first flag that is ready to be claimed, or 0 when the search
        // gives a negative number.
        if (index == Flags) list.Show(AssetManager.Instance.FlagList.GetCount(), Math.Max(0, AchiveManager.FirstReadyFlag()));
        else list.Show(Today.Count);
        CheckNewMark();
    }

    protected override void Wake()
    {
        tabs = Object.Part<TabRow>("window/tabs");
        tabs.Changed += SetTab;
        list = Object.Part<RowList>("window/well/view/content");
        list.Fill = RefreshItem;
        sparks = Object.Part<Burst>("window/burst");
        Object.Part<Button>("window/bt_calendar").OnClick(() => UI_Control.Instance.StartUI(eGUISetID.Present));
    }

    private void CheckNewMark()
    {
        tabs.Tabs[Missions].Object.Part("icon_new").SetActive(AchiveManager.Instance.DailyMissionCheck());
        tabs.Tabs[Flags].Object.Part("icon_new").SetActive(AchiveManager.Instance.AchivementCheck());
        // The house shows a mark of its own, which has to follow a claim made here. Without a
        // house in the world nothing happens.
        World.FindTag<UI_House>("ui")?.AchivementCheck();
    }

    private void Claim(Button button)
    {
        int entry = (int)button.Index;
        // Taken before SetTab fills the rows again, so the sparks appear where the player pressed.
        var from = button.Object.Parent!.Position;
        // The entry comes from a button that was filled earlier, so it is checked against today's
        // list before use.
        bool isPaid = tabIndex == Flags ? AchiveManager.ClaimFlag(entry) : entry < Today.Count && AchiveManager.Instance.ClaimMission(Today[entry]);
        // A refused claim leaves list and marks untouched.
        if (!isPaid) return;
        sparks.Object.Position = from;
        sparks.Play();
        SetTab(tabIndex);
    }

    private void RefreshItem(SceneObject row, int entry)
    {
        // Tells Claim which entry this row stands for, so it must be renewed with each filling.
        row.Part<Button>("bt_reward").Index = entry;
        row.Part("img_flag").SetActive(tabIndex == Flags);
        // Set for both tabs, since a row that held a flag may hold a mission next.
        PlaceText(row, tabIndex == Flags ? TextByFlag : TextAlone);
        if (tabIndex == Flags) ShowFlag(row, entry);
        else if (entry < Today.Count) ShowMission(row, Today[entry]);
    }

    private static void ShowMission(SceneObject row, CAchiveData mission)
    {
        row.Part<Label>("txt_context").Text = Localization.Get($"missionType{mission.achiveType}", mission.conditionValue);
        // A mission whose reward is not in the list gets its text only; the rest of the row is
        // left alone.
        if (AssetManager.Instance.MissionList.FindCode(mission.assetCode) is not { } reward) return;
        ShowReward(row, reward._rewardType, reward._rewardCode, reward._rewardValue);
        // Complete is asked first, because a mission already paid has reached its goal too.
        // Otherwise 3 of 5 is Running and 5 of 5 is Ready.
        var progress = mission.complete ? Progress.Taken : mission.progressValue < mission.conditionValue ? Progress.Running : Progress.Ready;
        ShowProgress(row, mission.progressValue, mission.conditionValue, progress);
        row.Part<Label>("txt_title").Text =
            mission.complete ? Localization.Get("MissionComplete") : RewardManager.GetName(reward._rewardType, reward._rewardCode);
    }

    private static void ShowFlag(SceneObject row, int flag)
    {
        var wanted = AssetManager.Instance.FlagList[flag]!;
        row.Part<Sprite>("img_flag").Name = $"guild_flag{flag}";
        row.Part<Label>("txt_context").Text = Localization.Get($"unlock_flag_Condition{wanted._unLockType}", wanted._unLockValue);
        row.Part<Label>("txt_title").Text = RewardManager.GetName(wanted._rewardType, wanted._rewardCode);
        ShowReward(row, wanted._rewardType, wanted._rewardCode, wanted._rewardCount);
        int come = GuildManager.Instance.ValidFlagCheckValue(wanted._unLockType, wanted._unLockValue);
        // Taken is asked before ready, so a flag already claimed cannot offer its button again.
        // The goal comes from FlagGoal rather than from the unlock value directly.
        ShowProgress(row, come, GuildManager.FlagGoal(wanted._unLockType, wanted._unLockValue),
            AchiveManager.IsFlagTaken(flag) ? Progress.Taken : AchiveManager.IsFlagReady(flag) ? Progress.Ready : Progress.Running);
    }

    private static void ShowReward(SceneObject row, int type, int code, int count) => row.Part<RewardTile>("reward").Show(type, code, count);

    /// <summary>
    /// Shows exactly one of stamp, button and gauge. The gauge is given its value even while
    /// hidden.
    /// </summary>
    private static void ShowProgress(SceneObject row, int come, int goal, Progress progress)
    {
        row.Part<Sprite>("bg").Colour = progress switch { Progress.Taken => taken, Progress.Ready => ready, _ => Colour.White };
        row.Part("icon_complete").SetActive(progress == Progress.Taken);
        row.Part("bt_reward").SetActive(progress == Progress.Ready);
        row.Part("gauge_progress").SetActive(progress == Progress.Running);
        // The cast keeps the fraction: 3 of 5 gives 0.6, where whole numbers would give 0.
        row.Part<ProgressBar>("gauge_progress").Value = (float)come / goal;
        row.Part<Label>("gauge_progress/text").Text = $"{come.Grouped()}/{goal.Grouped()}";
    }
}
