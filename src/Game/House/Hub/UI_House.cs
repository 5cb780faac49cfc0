using System.Collections;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Model.Knights;

namespace Drumroad.Game.House.Hub;

/// <summary>The town's main screen.</summary>
public sealed partial class UI_House : Component, IMainScreen
{
    public void Back() => GameManager.Instance.ApplicationQuit();

    protected override void Start() => GameManager.Instance.LoadSceneFinish();

    // What the town tells and asks.
    public void SetNight() { }
    public void SetArea(int _index) { }
    public void RefreshAreaIndex() { }
    public void BattleReady(bool on, bool quick) { }
    public bool IsBattleReady() => false;
    public void HouseLevelUpFinish() { }
    public void RefreshNameCard(KnightPlayer knight) { }
    public void RefreshCharacterSlot(long knightId) { }
    public void RefreshBuildIconPoint_Index(int index) { }
    public void ShowNextWork(bool on) { }
    public void UnuseUIOff(bool off) { }
    public void HideTopBar(bool hide) { }
    public bool IsUiOff() => false;
    public bool IsShowGameMode() => false;
    public void ShowGameModeMain() { }
    public void ResetSideMenu() { }
    public void OnClick_PlusButton(int slot) { }
    /// <summary>Shows what a knight says; false when another line is still up.</summary>
    public bool DisplaySpeechOn(string text, float seconds, bool force) => true;
    public IEnumerator DisplaySpeechOff(float delay) { yield break; }
    public void UIOn_Dispatch() { }
    public void UIOn_ShopMaterial() { }
    public void UIOn_Roulette() { }
    public void UIOn_BuyCha() { }
    public void UIOn_PopUpShort(bool on, string text, int price) { }
}
