using System.Globalization;
using Drumroad.Game.App;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>Raises the rarity of the selected piece, with luck. Stones and gold are gone either way.</summary>
public sealed partial class UI_Polishing : Component
{
    private const float Suspense = .5f, Verdict = 1;

    private bool hidKnight;

    private static TaEquipItemData? Item => InvenManager.Instance.GetSelectItem();
    private SceneObject? Showroom => World.FindTag<Cha_Control_House>("Player")?.cam_extra;

    public void OnStartPolishingUI()
    {
        if (Showroom is { ActiveSelf: true } showroom)
        {
            hidKnight = true;
            showroom.SetActive(false);
        }
        Draw();
    }

    public void OnClosePolishingUI()
    {
        GameManager.Instance.DisableInput(false);
        set_result.SetActive(false);
        if (hidKnight) Showroom?.SetActive(true);
        hidKnight = false;
        if (UI_Control.Instance.IsOpenUI(eGUISetID.KnightInfo)) UI_Control.Instance.GetUIObj(eGUISetID.KnightInfo)?.GetComponent<IKnightScreen>()?.ShowInvenEquip(Item);
        if (UI_Control.Instance.IsOpenUI(eGUISetID.InvenGuildItem)) UI_Control.Instance.GetUIObj(eGUISetID.InvenGuildItem)?.GetComponent<InvenGuildItem>()!.OnStartUI();
    }

    public void Polishing()
    {
        if (Item is not { } item || set_result.ActiveSelf) return;
        int grade = item.GetGrade(), rarity = item.GetRarity(), stone = StoneOf(item);
        if (item.IsRarest || !InvenManager.IsValidData(item.RarerCode))
        {
            GearDeals.Refuse("errorMsg_019");
            return;
        }
        if (GuildItemManager.Instance.GetItemCodeCount(stone) < BALANCE.GetNeedRarityItemCount(grade))
        {
            GearDeals.Refuse("errorMsg_052");
            return;
        }

        bool isLucky = Chance.Range(0f, 1f) < BALANCE.GetProertyRarityUpgrade(grade, rarity);
        var packet = new CUserRewardPacket(defRewardPacket.EquipRarityUpgrade);
        if (isLucky) (packet.paramStr, packet.resultStr1) = ($"{item.GetID()}", $"{item.RarerCode}");
        packet.AddReward(defRewardType.Item, stone, -BALANCE.GetNeedRarityItemCount(grade));
        packet.AddReward(defRewardType.Gold, 0, -BALANCE.GetRarityUpgradeGold(grade));
        RewardManager.Instance.Create(packet, () =>
        {
            if (isLucky) HistoryManager.Instance.AddID(item.GetCode());
            AchiveManager.Instance.UpdateMissionProgress(defMissionType.Polishing);
            StartRoutine(PolishingResultUI(isLucky));
        });
    }

    protected override void Wake()
    {
        bt_combine.Show(true, Polishing);
        Object.Part<Button>("window/stone/bt_info").OnClick(() => GameManager.Instance.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("info_rareStone")));
    }

    private static int StoneOf(TaEquipItemData item) => BALANCE.GetRarityStoneCode_SlotType(item.GetEquipSlotType());

    private void Draw()
    {
        set_result.SetActive(false);
        if (Item is not { } item || item.IsRarest)
        {
            UI_Control.Instance.CloseUI(eGUISetID.Polishing);
            return;
        }
        int grade = item.GetGrade(), rarity = item.GetRarity(), stone = StoneOf(item);
        int needed = BALANCE.GetNeedRarityItemCount(grade), owned = GuildItemManager.Instance.GetItemCodeCount(stone);
        for (int k = 0; k < set_icon.Length; k++)
        {
            set_icon[k].Show(item.GetSpriteName(), rarity + k, item.GetUpgrade(), grade);
            set_icon[k].Object.Part<Label>("rarity").Text = Localization.Get($"item_Rarity{rarity + k}");
        }
        double chance = Math.Round(BALANCE.GetProertyRarityUpgrade(grade, rarity) * 100.0, 2, MidpointRounding.ToEven);
        Object.Part<Label>("window/num_rate").Text = Localization.Get("gear_chance", chance.ToString(CultureInfo.InvariantCulture));
        Object.Part<Sprite>("window/stone/icon").Name = AssetManager.Instance.ItemList.FindCode(stone)!._sprName;
        Object.Part<Label>("window/stone/name").Text = GuildItemManager.GetItemName(stone);
        var stock = Object.Part<Label>("window/stone/num_stock");
        stock.Text = $"{owned.Grouped()} / {needed}";
        (owned < needed ? Ink.Bad : Ink.Dark).Write(stock);
        bt_combine.SetPrice(BALANCE.GetRarityUpgradeGold(grade).Grouped(), "icon_coin");
    }

    /// <summary>It is decided and paid already; the player learns it after a moment.</summary>
    private IEnumerator PolishingResultUI(bool success)
    {
        GameManager.Instance.DisableInput(true);
        set_result.SetActive(true);
        foreach (string verdict in new[] { "txt_success", "txt_fail" }) set_result.Part(verdict).SetActive(false);
        forge.Play("forge");
        var piece = set_icon[0].Object;
        var place = piece.LocalPosition;
        for (float t = 0; t < Suspense; t += Time.RealDelta)
        {
            piece.LocalPosition = place + new System.Numerics.Vector3(Chance.Range(-8f, 8f), Chance.Range(-8f, 8f), 0) * (t / Suspense);
            yield return null;
        }
        piece.LocalPosition = place;
        forge.Play(success ? "forge_done" : "forge_fail");
        if (success) forge.Release(set_icon[1].Object.LocalPosition);
        set_result.Part(success ? "txt_success" : "txt_fail").SetActive(true);
        yield return Wait.RealSeconds(Verdict);
        GameManager.Instance.DisableInput(false);
        Draw();
    }
}
