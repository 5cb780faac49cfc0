using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The knights: who is in the team, who is away, and who could be hired.</summary>
public sealed partial class UI_House
{
    private const int CheerLines = 6;

    private int selectBattleSlot = -1, totalAtkPoint;
    private bool battleReady;

    public override bool IsBattleReady() => battleReady;
    public int GetTotalAtkPoint() => totalAtkPoint;
    public void SetTotalAtkPoint(int value) => totalAtkPoint = value;

    /// <summary>Lines the team up for battle, or lets it go about its business. Nobody can be on show meanwhile.</summary>
    public void BattleReady(bool on, bool quick)
    {
        if (strip.IsStoryOn()) return;
        UIOn_KnightInfo(false);
        battleReady = on;
        for (int slot = 0; slot < KnightManager.TeamSize; slot++)
        {
            if (Team(slot)?.body?.GetComponent<Cha_AI_House>() is not { } ai) continue;
            if (on && slot == 0) Cheer(ai);
            ai.BattleReady(slot, on, quick);
        }
        strip.ReleaseMainCha(on);
        lineup.DrawSelectKnightIcon();
    }

    public void AutoDeck() => decks.AutoDeck();

    /// <summary>Takes a knight out of its place, and asks who shall fill it.</summary>
    public void OnClick_PlusButton(int slot)
    {
        selectBattleSlot = slot;
        BattleReady_Remove(slot, true);
        lineup.DrawSelectKnightIcon();
        ShowKnightList(true);
        ShowGameMode(false);
        hub.Part("buildShortCuts").SetActive(false);
    }

    /// <summary>Leaves the place in the lineup free; false when nobody was being chosen.</summary>
    public bool CloseKnightList()
    {
        if (uiOff || !IsAtLineup || !IsShowKnightList()) return false;
        ShowKnightList(false);
        ShowGameMode(true);
        return true;
    }

    public void BattleReady_Add(KnightPlayer knight, bool save)
    {
        // The ways to play come where the knights were.
        Dialogs.SkipSecondClick();
        BattleReady_Add(knight, Math.Max(0, selectBattleSlot), save);
    }

    public void BattleReady_Add(KnightPlayer knight, int slot, bool save)
    {
        int before = knight.IsGameTeam();
        if (!KnightManager.Instance.SetGameTeamId(slot, knight.id, save)) return;
        if (before >= 0) knightRow.RemoveTeamMark(before);
        knight.body?.GetComponent<Cha_AI_House>()?.BattleReady(slot, true, true);
        AddTeamMark(slot, knight);
        ShowKnightList(false);
        ShowGameMode(true);
        lineup.DrawSelectKnightIcon();
    }

    public void BattleReady_Remove(int slot, bool save)
    {
        if (Team(slot) is not { body: { } body }) return;
        body.GetComponent<Cha_AI_House>()?.BattleReady(slot, false, false);
        KnightManager.Instance.SetGameTeamId(slot, 0, save);
        knightRow.RemoveTeamMark(slot);
        lineup.DrawSelectKnightIcon();
    }

    public void AddTeamMark(int slot, KnightPlayer? knight)
    {
        if (knight is null) knightRow.RemoveTeamMark(slot);
        else knightRow.AddTeamMark(slot, knight);
    }

    public void ShowKnightList(bool on) => knightRow.Object.Parent!.SetActive(on);
    public bool IsShowKnightList() => knightRow.Object.IsActive;
    public void DispatchStart(KnightPlayer knight) => knightRow.DispatchStart(knight);
    public void DispatchFinish(KnightPlayer knight) => knightRow.DispatchFinish(knight);
    public void RefreshCharacterSlot(KnightPlayer knight) => knightRow.DrawKnightSlot_ID(knight.id);

    /// <summary>Somebody has joined or grown, and the strongest come first.</summary>
    private void RefreshCharacterSlotAll()
    {
        knightRow.ShowItem();
        lineup.DrawSelectKnightIcon();
        KnightUnlockCheck();
    }

    /// <summary>Marks the hiring of knights as news when another job has come within reach.</summary>
    private void KnightUnlockCheck()
    {
        var found = Hiring.Earned();
        KnightManager.Instance.SetUnlockKnight(found?._job ?? 0);
        knightRow.NewMark(found is not null);
    }

    public void RefreshNameCard(KnightPlayer knight)
    {
        ui_nameCard.Part<EnergyGauge>("gauge_energy").SetEnergyGauge(knight.GetActionEnergy());
        ui_nameCard.Part<Label>("num_level").Say("level_short", knight.level);
        ui_nameCard.Part<Label>("txt_name").Say(knight.GetCharName);
        ui_nameCard.Part("txt_name/icon_up").SetActive(knight.CheckUpgradeKnight());
    }

    internal void ShowLevel(KnightPlayer knight, int level) => lineup.ShowLevel(knight, level);

    private static KnightPlayer? Team(int slot) => KnightManager.Instance.GetGameTeamPlayer(slot);

    private void Cheer(Cha_AI_House leader)
    {
        string line = Localization.Get($"speech_battleReady{Chance.Range(1, CheerLines + 1)}");
        StartRoutine(strip.Speech.SpeechOn(leader, line, force: false, eEmotionKind.noface));
    }
}
