/*
 * Handles what the hub does by itself each minute, and the hint that leads to waiting work.
 * ShowNextWork asks for the building, ShowWay fills icon_auto, and CloseNextWork hides it after
 * five seconds. The wait is kept in closingNextWork so that a later hint can stop it. PassMinute
 * updates energy, expeditions and the name card.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>What happens by itself as time passes, and the lines that come and go.</summary>
public sealed partial class UI_House
{
    private const float NextWorkSeconds = 5;

    private SceneObject icon_auto = null!;
    private Routine? closingNextWork;
    private string tutorialKey = "";

    /// <summary>Points at the building with the most work left, for a moment.</summary>
    public void ShowNextWork(bool on)
    {
        // Without this, the wait of an earlier hint would hide the new one too soon.
        closingNextWork?.Stop();
        int building = on ? BuildManager.Instance.GetIndexBiggestPoint(defHouseBuildType.Product) : -1;
        icon_auto.SetActive(false);
        // A result below 1 shows nothing, including the -1 used for switching off.
        if (building < 1 || uiOff) return;
        ShowWay(building);
        // Replaces the building name that ShowWay has just written, so it has to come second.
        icon_auto.Part<Label>("text").Say($"houseicon_alram{building}");
        closingNextWork = StartRoutine(CloseNextWork());
    }

    public IEnumerator CloseNextWork()
    {
        yield return Wait.Seconds(NextWorkSeconds);
        icon_auto.SetActive(false);
    }

    public void DispatchStart(KnightPlayer knight) => script_knightList.DispatchStart(knight);
    public void DispatchFinish(KnightPlayer knight) => script_knightList.DispatchFinish(knight);

    public void DispatchComplete()
    {
        foreach (var knight in KnightManager.Instance.ltKnightPlayer.Where(k => k.GetEnterRaid())) script_knightList.DispatchComplete(knight);
    }

    private void ShowWay(int building)
    {
        closingNextWork?.Stop();
        icon_auto.SetActive(true);
        icon_auto.Part<Sprite>("icon").Name = $"houseicon{building}";
        icon_auto.Part<Label>("text").Say($"build_name{building}");
        // The button's index is a whole number, so the view position is rounded; a half goes to
        // the even side, 2.5 to 2.
        icon_auto.GetComponent<ButtonHelper>()!.index = (int)MathF.Round(TownPlan.ViewOf(building));
    }

    protected override void PassMinute()
    {
        KnightManager.Instance.CheckEnergyTime(false);
        script_knightList.DrawKnightEnergyGaugeAll();
        var guild = GuildManager.Instance;
        // While this holds, the knights are told and the alarm is set again each minute.
        if (guild.GetExploreTime() > 0 && !guild.IsExploreApplyTime())
        {
            DispatchComplete();
            BuildIconAlarm(true, defBuildID.Npc1);
        }
        guild.IsCheckCreateHouseObject();
        if (KnightManager.Instance.GetMainKnight() is { } main) RefreshNameCard(main);
    }

    /// <summary>What the tutorial asks for stays on the strip until it is done.</summary>
    private void ShowMessage()
    {
        var strip = hub.Part("txt_msg");
        bool isShown = !uiOff && tutorialKey != "";
        // The strip is switched only when its state changes, but a visible text is fetched anew on
        // each call.
        if (strip.ActiveSelf != isShown) strip.SetActive(isShown);
        if (isShown) strip.Part<Label>("text").Text = Localization.Get(tutorialKey);
    }
}
