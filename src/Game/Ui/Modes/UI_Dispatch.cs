/*
 * Leads the player through an expedition: choose an area, gather a team, pick food, send them off,
 * then wait, pay, cancel or collect. Whether one is running is read from Expedition, while the
 * fields here hold only the draft and what is on display. OnStartUI goes to the list of areas or
 * straight to the recorded expedition. Most buttons change a field and redraw through SetMenu2.
 * Both ways of ending an expedition meet in ComeHome, which closes the screen.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Modes;

/// <summary>Sends knights on an expedition: where to, who, and with what in the basket. Then it shows how far they are.</summary>
public sealed partial class UI_Dispatch : Component, IBackKey
{
    /// <summary>
    /// The draft of the team before departure; once an expedition is recorded, ShowRecorded refills
    /// it with the knights who are away.
    /// </summary>
    private readonly List<KnightPlayer> teamKnightPlayer = [];
    private readonly Keeper keeper = new(defHouseBuildType.Npc_Guard);
    private UI_House? hub;
    private Cha_Control_House? town;
    private SceneObject areas = null!, subMenu2 = null!, set_prepare = null!, set_Progress = null!, set_Finish = null!;
    /// <summary>
    /// selectArea counts from 1. useBoostItem is 0 for no food, otherwise the number of the food
    /// from 1 to Foods.
    /// </summary>
    private int selectArea = 1, useBoostItem;
    /// <summary>
    /// The last second drawn, so that Update redraws once a second and not in each frame; -1 forces
    /// a redraw.
    /// </summary>
    private long secondShown;

    private static List<KnightPlayer> Roster => KnightManager.Instance.ltKnightPlayer;

    public void OnStartUI()
    {
        teamKnightPlayer.Clear();
        if (Expedition.IsRecorded) ShowRecorded();
        else SetMenu1();
        Tutorial.Instance.Finish(TutorialStep.SendExpedition);
    }

    public void OnCloseUI() => keeper.Show(false);

    /// <summary>From an area back to the list of them.</summary>
    public void Back()
    {
        // A recorded expedition has no way back to the list of areas, so there the key closes the
        // screen.
        if (subMenu2.ActiveSelf && !Expedition.IsRecorded) SetMenu1();
        else UI_Control.Instance.CloseUI(eGUISetID.Dispatch);
    }

    protected override void Wake()
    {
        hub = World.FindTag<UI_House>("ui");
        town = World.FindTag<Cha_Control_House>("Player");
        areas = Object.Part("window/areas");
        subMenu2 = Object.Part("window/area");
        set_prepare = subMenu2.Part("set_prepare");
        set_Progress = subMenu2.Part("set_Progress");
        set_Finish = subMenu2.Part("set_Finish");
        for (int area = 1; area <= Expedition.Areas; area++) areas.Part<Button>($"bt_area{area}").OnClick(SetArea);
        for (int slot = 0; slot < Expedition.MostKnights; slot++) subMenu2.Part<Button>($"set_cha_ready/{slot}").OnClick(RemoveKnight);
        for (int slot = 0; slot < KnightManager.MostKnights; slot++) set_prepare.Part<Button>($"set_knightPosess/{slot}").OnClick(AddKnight);
        for (int food = 1; food <= Foods; food++) set_prepare.Part<Button>($"set_time/item{food}").OnClick(UseBoostItem);
        set_prepare.Part<Button>("bt_back").OnClick(SetMenu1);
        set_prepare.Part<Button>("bt_stageStart").OnClick(DispatchStart);
        set_Progress.Part<Button>("bt_quicklyFinish").OnClick(CompleteNow);
        set_Progress.Part<Button>("bt_cancel").OnClick(DispatchCancel);
        set_Finish.Part<Button>("bt_reward").OnClick(Reward);
    }

    protected override void Update()
    {
        if (!set_Progress.IsActive) return;
        // Rounds up, so 1500 ms shows as 2 and 1 ms still as 1. Zero thus appears only when the
        // time is really over.
        long left = Expedition.TimeLeft, second = (left + 999) / 1000;
        if (second == secondShown) return;
        secondShown = second;
        // Switches to the finish page, which hides set_Progress and so ends this polling.
        if (left == 0) ShowRecorded();
        else DrawProgress(left, second);
    }

    private void SetMenu1()
    {
        if (Expedition.IsRecorded) return;
        teamKnightPlayer.Clear();
        keeper.Show(true);
        areas.SetActive(true);
        subMenu2.SetActive(false);
        Object.Part<Label>("window/title/text").Text = Localization.Get("dispatch_title");
    }

    private void SetArea(Button button)
    {
        selectArea = (int)button.Index;
        SetMenu2();
    }

    private void ShowRecorded()
    {
        // The area is used as an index into maps, so a recorded value out of range is pulled back
        // to the nearest area.
        selectArea = Math.Clamp(Expedition.Area, 1, Expedition.Areas);
        teamKnightPlayer.Clear();
        teamKnightPlayer.AddRange(Expedition.Team);
        // SetMenu2 doesn't draw the progress itself; -1 makes the next Update do it.
        secondShown = -1;
        SetMenu2();
    }

    private void SetMenu2()
    {
        bool isRecorded = Expedition.IsRecorded;
        keeper.Show(false);
        areas.SetActive(false);
        subMenu2.SetActive(true);
        set_prepare.SetActive(!isRecorded);
        // With a record, time left decides between progress and finish; without one, both stay
        // hidden and the preparation shows.
        set_Progress.SetActive(isRecorded && Expedition.TimeLeft > 0);
        set_Finish.SetActive(isRecorded && Expedition.TimeLeft == 0);
        DrawArea();
        DrawTeam();
        if (!isRecorded) DrawPreparation();
    }

    private void AddKnight(Button button)
    {
        if (Expedition.IsRecorded || Roster.ElementAtOrDefault((int)button.Index) is not { } knight || teamKnightPlayer.Contains(knight)) return;
        // Asks Expedition about the team as it would be with this knight, before he is added.
        if (teamKnightPlayer.Count >= Expedition.MostKnights || !Expedition.Spares(teamKnightPlayer.Count + 1)) return;
        teamKnightPlayer.Add(knight);
        SetMenu2();
    }

    private void RemoveKnight(Button button)
    {
        // An empty slot can be clicked too, and its index then lies beyond the team.
        if (Expedition.IsRecorded || button.Index >= teamKnightPlayer.Count) return;
        teamKnightPlayer.RemoveAt((int)button.Index);
        SetMenu2();
    }

    private void UseBoostItem(Button button)
    {
        int food = (int)button.Index;
        // Pressing the chosen food again puts it back. Pressing one that is out of stock also
        // leaves 0, even if the other food was chosen before.
        useBoostItem = food == useBoostItem || GuildItemManager.Instance.GetItemCodeCount(Expedition.FoodItem(food)) < 1 ? 0 : food;
        DrawPreparation();
    }

    private void DispatchStart()
    {
        // A refused start changes nothing here, so the draft stays as it is.
        if (!Expedition.Start(selectArea, teamKnightPlayer, useBoostItem)) return;
        hub?.BattleReady(false, true);
        useBoostItem = 0;
        foreach (var knight in teamKnightPlayer) town?.DispatchStart(knight);
        ShowRecorded();
        // The show of the departure closes all screens.
        town?.CartStart();
    }

    private void CompleteNow()
    {
        int price = Expedition.PriceOfReturn(Expedition.Power(teamKnightPlayer));
        // The price in the question is the price handed over for payment. Reward is passed along
        // as what follows.
        Question.ForGems(Localization.Get("confirm_dispatch_now", price), price, Reward);
    }

    private void DispatchCancel() => Dialogs.CommonPopup(eCommonPopupType.YESNO, Localization.Get("dispatch_confirmCancel"), CallBack);

    private void CallBack()
    {
        // The team is taken before the record ends, because ComeHome still needs to know who
        // returns. No reward is claimed on this way.
        var team = Expedition.Team;
        Expedition.End();
        ComeHome(team);
    }

    private void Reward()
    {
        var team = Expedition.Team;
        // If the claim fails, the screen stays open and the knights are not brought home.
        if (Expedition.Claim()) ComeHome(team);
    }

    private void ComeHome(List<KnightPlayer> team)
    {
        hub?.BuildIconAlarm(false, defBuildID.Npc1);
        town?.DispatchFinish(team);
        UI_Control.Instance.CloseUI(eGUISetID.Dispatch);
    }
}
