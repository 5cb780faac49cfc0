using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>Merges two finished pieces of a grade into a new one of the next. The partner comes from the bag below.</summary>
public sealed partial class UI_Compose : Component
{
    private const int OwnJobPercent = 20;
    private const float BuildUp = .8f;

    private TaEquipItemData? pEquipItem_compose;

    private static TaEquipItemData? Main => InvenManager.Instance.GetSelectItem();

    public void OnStartCompose()
    {
        if (Main is not { } main) return;
        GameManager.Instance.SetUIcamLayer(Mergers.AboveKnights);
        pEquipItem_compose = null;
        bt_combine.SetPrice(BALANCE.CostCompose(main.GetGrade()).Grouped(), "icon_coin");
        Mergers.Show(From(0), main);
        Mergers.Ask(From(1));
        ShowOutcome(0, false);
    }

    public void OnCloseCompose()
    {
        pEquipItem_compose = null;
        Mergers.Leave();
    }

    public void SetMaterial(TaEquipItemData item)
    {
        if (Main is not { } main || forge.IsBusy) return;
        pEquipItem_compose = item;
        Mergers.Show(From(1), item);
        bool isMixed = main.GetJobType() != 0 && main.GetJobType() != item.GetJobType();
        var wanted = new EquipOptionData { equipType = main.GetEquipSlotType(), minGrade = main.GetGrade() + 1, maxGrade = main.GetGrade() + 1, jobType = main.GetJobType() };
        ShowOutcome(main.GetJobType() == 0 ? 0 : RewardManager.Instance.GetRandomEquipCode(wanted), isMixed);
    }

    public void ComposeConfirm()
    {
        if (Main is not { } main || pEquipItem_compose is not { } partner || !CanMerge(main, partner)) return;
        forge.Run(BuildUp, To(0).Object.LocalPosition, () => Merge(main, partner), From(0).Object, From(1).Object);
    }

    protected override void Wake() => bt_combine.Show(true, ComposeConfirm);

    private static bool CanMerge(TaEquipItemData main, TaEquipItemData partner)
    {
        int grade = main.GetGrade();
        if (partner == main || partner.GetGrade() != grade || Math.Min(main.Data.upgrade, partner.Data.upgrade) < InvenManager.GetMaxEquipUpgrade(grade)) return false;
        return Mergers.AreFree(main, partner) && GuildManager.Instance.IsCheckMoney(defMoneyType.Gold, -BALANCE.CostCompose(grade));
    }

    private static void Merge(TaEquipItemData main, TaEquipItemData partner)
    {
        var packet = new CUserRewardPacket(defRewardPacket.Compose);
        packet.AddReward(defRewardType.Gold, 0, -BALANCE.CostCompose(main.GetGrade()));
        packet.AddReward(defRewardType.EquipItem, main.GetID(), -1);
        packet.AddReward(defRewardType.EquipItem, partner.GetID(), -1);
        packet.AddReward(defRewardType.EquipItem, DrawResult(main, partner), 1);
        Mergers.Deal(packet, main, eGUISetID.Popup_Compose);
    }

    /// <summary>Pieces of one job stay with it; of two jobs the main piece's wins now and then, otherwise it fits everybody.</summary>
    private static int DrawResult(TaEquipItemData main, TaEquipItemData partner)
    {
        int job = main.GetJobType(), slotType = main.GetEquipSlotType(), grade = main.GetGrade() + 1;
        if (job != partner.GetJobType() && Chance.Range(0, 100) < 100 - OwnJobPercent) job = 0;
        int sex = -1;
        if (slotType is not (defEquipSlotType.Costume3 or defEquipSlotType.Pet))
            sex = main.GetSexType() >= 0 ? main.GetSexType() : main.Wearer?.assetData._sex ?? -1;
        return RewardManager.Instance.GetRandomEquipCode(new() { equipType = slotType, minGrade = grade, maxGrade = grade, sexType = sex, jobType = job });
    }

    /// <param name="code">An example of what may come out; 0 for anything.</param>
    private void ShowOutcome(int code, bool isMixed)
    {
        int grade = (Main?.GetGrade() ?? 0) + 1;
        var example = AssetManager.Instance.EquipList.FindCode(code);
        To(0).Show(example?._resName ?? "random", example?._rarity ?? 1, 0, grade);
        To(1).Show("random", 1, 0, grade);
        To(1).Object.SetActive(isMixed);
        To(0).Object.LocalPosition = To(0).Object.LocalPosition with { X = isMixed ? -PairSpan : 0 };
        To(0).Object.Part<Label>("percent").Text = pEquipItem_compose is null ? "" : isMixed ? $"{OwnJobPercent}%" : "100%";
        To(1).Object.Part<Label>("percent").Text = $"{100 - OwnJobPercent}%";
    }
}
