/*
 * Sets up the shared goods shop with the material rows and adds a redraw for gems, numbered goods
 * and mission progress. The base asks NewGoodsId for every good it draws, and calls Sold after a
 * purchase is saved.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Shops;

/// <summary>Materials, potions and draws of the wanderer's shop.</summary>
public sealed class MaterialShopMng() : GoodsShop<MaterialShopMng>(
    "Data_MaterialGoods", AssetManager.Instance.MaterialGoods.GetList(), BALANCE.MaterialGoodsChance, defRewardPacket.BuyMaterial)
{
    private const string CounterKey = "ID_MaterialGoods";

    /// <summary>Other goods before the day is over, for gems.</summary>
    public bool BuyRenewal() =>
        RewardManager.Instance.Create(defRewardType.Cash, 0, -BALANCE.MaterialShopRefreshCost, defRewardPacket.RefreshShop, success: RenewalShop);

    protected override long NewGoodsId()
    {
        // With nothing stored the first id is 1; a draw of six uses six.
        long id = Crypto.GetPrefsLong(CounterKey, 0) + 1;
        Crypto.SetPrefsLong(CounterKey, id);
        return id;
    }

    protected override void Sold() => AchiveManager.Instance.UpdateMissionProgress(defMissionType.ShopWanderer);
}
