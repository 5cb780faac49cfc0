using Drumroad.Rules.Model.Equipment;
using Drumroad.Rules.Model.Items;
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Model.Economy;

/// <summary>The one place where the player's goods change: each transaction happens as a whole or not at all.</summary>
public sealed partial class RewardManager : Singleton<RewardManager>
{
    /// <summary>What the last draw brought, for the screen that shows it.</summary>
    public List<CRewardData> item_gacha { get; } = [];

    /// <summary>
    /// True when everything was granted and taken; <paramref name="success"/> has run then. Otherwise nothing has changed:
    /// <paramref name="fail"/> runs when a grant was impossible, and neither when the player cannot pay.
    /// </summary>
    public bool Create(CUserRewardPacket packet, Action? success = null, Action? fail = null)
    {
        if (!CanPay(packet.rewardList) || !packet.rewardList.TrueForAll(Exists)) return false;
        bool isDone = Apply(packet);
        (isDone ? success : fail)?.Invoke();
        return isDone;
    }

    public bool Create(int type, long assetCode, int count, int reqType, bool showUI = true, Action? success = null, Action? fail = null)
    {
        var packet = new CUserRewardPacket(reqType, showUI);
        packet.AddReward(type, assetCode, count);
        return Create(packet, success, fail);
    }

    public bool ExcutePacket(CUserRewardPacket packet) => Create(packet);

    /// <summary>Whether the goods exist, and the player can pay a negative count. A shortage of money is told.</summary>
    public bool IsValidData(int type, long assetCode, int count)
    {
        var row = new CRewardData(type, assetCode, count);
        return CanPay([row]) && Exists(row);
    }

    /// <summary>Whether a grant would overflow the purse or the bags.</summary>
    public bool IsMaxInven(int type, long assetCode, int count) => type switch
    {
        Gold => (long)GuildManager.Instance.GetGold() + count > GuildData.MaxGold,
        Cash => (long)GuildManager.Instance.GetCash() + count > GuildData.MaxCash,
        Coin => (long)GuildManager.Instance.GetCoin() + count > GuildData.MaxTokens,
        EquipItem => count > 0 && InvenManager.Instance.IsMaxItem((int)assetCode),
        Item => count > 0 && GuildItemManager.Instance.IsMaxSlot((int)assetCode),
        _ => false,
    };

    private static bool Exists(CRewardData row) => row switch
    {
        { type: None } => false,
        { type: EquipItem, count: > 0 } => InvenManager.IsValidData((int)row.assetCode),
        { type: Item, count: > 0 } => GuildItemManager.IsValidData((int)row.assetCode),
        { type: FreeGacha } => AssetManager.Instance.GachaList.isExist((int)row.assetCode),
        _ => true,
    };

    /// <summary>Whether the player has what all rows together take.</summary>
    private static bool CanPay(IEnumerable<CRewardData> rows) => rows
        .Where(row => row.count < 0)
        .GroupBy(row => (row.type, row.type is EquipItem or Item ? row.assetCode : 0), row => -(long)row.count)
        .All(cost => CanPay(cost.Key.type, cost.Key.Item2, cost.Sum()));

    private static bool CanPay(int type, long code, long price)
    {
        switch (type)
        {
            case >= Gold and <= Clover: return GuildManager.Instance.IsCheckMoney(type, (int)Math.Max(-price, int.MinValue));
            case Heart: return GuildManager.Instance.GetHeartCount(defHeart.Stage) >= price;
            case EquipItem: return price == 1 && InvenManager.Instance.FindItem(code) is not null;
            case Item: return GuildItemManager.Instance.GetItemCodeCount((int)code) >= price;
            default: return false;
        }
    }

    private bool Apply(CUserRewardPacket packet)
    {
        var rows = packet.rewardList.SelectMany(Drawn).ToList();
        if (!rows.TrueForAll(IsGoods) || !HasRoom(rows)) return false;

        // What is paid makes room in the purse and the bags for what is granted.
        foreach (var row in rows.Where(row => row.count < 0)) Take(row);
        packet.rewardList.Clear();
        foreach (var row in rows) packet.rewardList.Add(row.count > 0 ? Grant(row, packet.showUI) : row);
        Show(packet);
        if (packet.reqType == defRewardPacket.ServerEventReward) Signals.TellEventReward();
        return true;
    }

    /// <summary>A row for each piece of equipment, drawn where it is to be drawn.</summary>
    private IEnumerable<CRewardData> Drawn(CRewardData row) => row switch
    {
        { type: EquipItem, count: > 1 } => Enumerable.Repeat(row with { count = 1 }, row.count),
        { type: FreeGacha } => Enumerable.Range(0, row.count).Select(_ => new CRewardData(EquipItem, GetGachaEquipCode((int)row.assetCode), 1)),
        _ => [row],
    };

    private static bool IsGoods(CRewardData row) => row is { type: >= Gold and <= Clover or Heart or Item } or { type: EquipItem, assetCode: not 0 };

    private static bool HasRoom(List<CRewardData> rows)
    {
        var bag = GuildItemManager.Instance;
        int begun = rows.Where(row => row is { type: Item, count: > 0 } && bag.GetItem((int)row.assetCode) is null).DistinctBy(row => row.assetCode).Count();
        return begun + bag.GetInvenItemCount() <= GuildItemManager.max_slot;
    }

    private static void Take(CRewardData row)
    {
        switch (row.type)
        {
            case Heart: GuildManager.Instance.UseHeart(defHeart.Stage, -row.count); break;
            case EquipItem: InvenManager.Instance.RemoveInvenItem(row.assetCode); break;
            case Item: GuildItemManager.Instance.DelItemCode((int)row.assetCode, row.count); break;
            default: GuildManager.Instance.ChargeMoney(row.type, row.count); break;
        }
    }

    /// <summary>Answers the row as it arrived.</summary>
    private static CRewardData Grant(CRewardData row, bool showUI)
    {
        switch (row.type)
        {
            case Heart:
                GuildManager.Instance.BonusStageHeart(row.count);
                if (showUI) Signals.TellBreadWon(row.count);
                break;
            case EquipItem: return row with { IsMailed = !GrantEquipment((int)row.assetCode) };
            case Item: GuildItemManager.Instance.NewItem((int)row.assetCode, row.count); break;
            default: GuildManager.Instance.ChargeMoney(row.type, row.count, showUI); break;
        }
        return row;
    }

    /// <summary>False when it went to the mailbox.</summary>
    private static bool GrantEquipment(int code)
    {
        bool fits = InvenManager.Instance.NewInvenItem(0, code);
        if (fits) HistoryManager.Instance.AddID(code);
        else MailManager.Instance.NewMail(defMailType.MaxInven, "errorMsg_040", EquipItem, code, 1, BALANCE.MailKeepTime_Item);
        return fits;
    }

    private void Show(CUserRewardPacket packet)
    {
        var granted = packet.rewardList.Where(row => row.count > 0);
        if (packet.reqType == defRewardPacket.Gacha) item_gacha.Clear();
        if (!packet.showUI)
        {
            item_gacha.AddRange(granted);
            return;
        }
        var toast = ToastOf(packet.reqType, granted);
        if (toast.m_ltRewardItem.Count > 0) Signals.ShowReward(toast);
    }

    /// <summary>What tells of goods that a request granted. Equal ones are added up.</summary>
    public static ItemPopupData ToastOf(int reqType, IEnumerable<CRewardData> granted)
    {
        var toast = reqType is defRewardPacket.Gacha or defRewardPacket.BuyShopBread ? new ItemPopupData(0, autoDestroy: false) : new();
        foreach (var equal in granted.GroupBy(row => (row.type, row.assetCode, row.IsMailed)))
            toast.AddItem(equal.Key.type, (int)equal.Key.assetCode, $"{equal.Sum(row => (long)row.count)}", equal.Key.IsMailed);
        return toast;
    }
}
