using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Shops;

/// <summary>Upgrade stones and draws for red cubes.</summary>
public sealed class RedCubeShopMng() : GoodsShop<RedCubeShopMng>(
    "Data_RedCubeGoods", AssetManager.Instance.RedCubeGoods.GetList(), BALANCE.RedCubeGoodsChance, defRewardPacket.BuyRedCubeShop);
