namespace Drumroad.Rules.Model.Shops;

/// <summary>One of the day's goods, with its row.</summary>
public sealed record TaMaterialGoodsData(MaterialGoodsData m_Data, IGoodsRow m_Assset);
