using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Shops;

/// <summary>A shop of the town with six goods a day. Each is sold once.</summary>
/// <param name="chances">In a thousand draws, of each grade or a better one.</param>
public abstract class GoodsShop<T>(string saveKey, IReadOnlyList<IGoodsRow> rows, IReadOnlyList<int> chances, int request)
    : PlayerData<T> where T : GoodsShop<T>, new()
{
    private const int GoodsCount = 6;

    public List<TaMaterialGoodsData> m_ltGoodsData { get; private set; } = [];

    /// <summary>Other goods, for the day or for gems.</summary>
    public void RenewalShop()
    {
        Draw();
        SaveData();
    }

    /// <summary>
    /// Sells one of the goods. <paramref name="success"/> runs once the player has it; false when it is sold already or the player cannot pay.
    /// </summary>
    public bool BuyGoods(TaMaterialGoodsData goods, Action? success = null, Action? fail = null)
    {
        var row = goods.m_Assset;
        if (goods.m_Data.m_Buying) return false;

        var packet = new CUserRewardPacket(request);
        packet.AddReward(row._buyType, 0, -row._buyCost);
        packet.AddReward(row._rewardType, row._rewardCode, row._rewardCount);
        return RewardManager.Instance.Create(packet, Sell, fail);

        void Sell()
        {
            goods.m_Data.m_Buying = true;
            SaveData();
            Sold();
            success?.Invoke();
        }
    }

    public override void BeginDay() => RenewalShop();

    protected virtual long NewGoodsId() => 0;

    protected virtual void Sold()
    {
    }

    protected override void Read()
    {
        var saved = SaveFile.LoadList<MaterialGoodsData>(saveKey);
        m_ltGoodsData = [.. (saved ?? []).Select(WithRow).OfType<TaMaterialGoodsData>().Take(GoodsCount)];
        if (m_ltGoodsData.Count == 0) RenewalShop();
    }

    protected override void Forget() => m_ltGoodsData = [];

    protected override void BeginNew() => Draw();

    protected override void Write() => SaveFile.Save(saveKey, m_ltGoodsData.Select(goods => goods.m_Data));

    private TaMaterialGoodsData? WithRow(MaterialGoodsData data) => rows.FirstOrDefault(row => row._code == data.m_Code) is { } row ? new(data, row) : null;

    private void Draw() => m_ltGoodsData = [.. Enumerable.Range(0, GoodsCount).Select(_ => DrawOne())];

    private TaMaterialGoodsData DrawOne()
    {
        int roll = Chance.Range(0, 1001);
        int grade = roll <= chances[2] ? 3 : roll <= chances[1] ? 2 : 1;
        var fitting = rows.Where(row => row._itemGrade == grade).ToList();
        var row = fitting[Chance.Range(0, fitting.Count)];
        return new(new() { m_ID = NewGoodsId(), m_Code = row._code }, row);
    }
}
