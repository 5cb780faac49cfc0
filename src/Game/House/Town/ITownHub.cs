using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>What the town asks of its main screen.</summary>
public interface ITownHub : IStripHub
{
    // The knights
    void RefreshNameCard(KnightPlayer knight);
    void RefreshCharacterSlot(KnightPlayer knight);
    void BattleReady(bool on, bool quick);
    void DispatchStart(KnightPlayer knight);
    void DispatchFinish(KnightPlayer knight);
    void RideOn(bool on);
    void AimSpeech(Vector2? at);
    void ShowVisitor(SceneObject friend);

    // The buildings
    void RefreshBuildIconPoint_Index(int index);
    void ShowNextWork(bool on);
    /// <summary>Says what a building will be for, and from which level.</summary>
    void TellUnbuilt(AssetBuildData building);
    /// <summary>It has work again, for a film or for gems.</summary>
    void TellRecharged(int index);
    void HouseLevelUpFinish();

    // The screens that the town leads to
    void UIOn_Dispatch();
    void UIOn_ShopMaterial();
    void UIOn_Roulette();
    void UIOn_GachaShop();
    void UIOn_BuyCha();
    void UIOn_KnightInfo(bool on);
    void UIOn_UpgradeWeapon();
    void UIOn_PopUpShort(string info, int value);
    bool UIOn_StageFriend();
    void ShowFilm(Action watched);
    bool IsPopupOn();
}
