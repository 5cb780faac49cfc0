using Drumroad.Game.Model.Equipment;

namespace Drumroad.Game.Model.Economy;

public sealed partial class RewardManager
{
    /// <summary>A piece that passes the filter, or 0.</summary>
    public int GetRandomEquipCode(EquipOptionData filter) => throw new NotImplementedException();

    /// <summary>A piece from a row of the gacha table, or 0.</summary>
    public int GetGachaEquipCode(int gachaCode) => throw new NotImplementedException();
}
