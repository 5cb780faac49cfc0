/*
 * Lists the buildings, townsfolk and flag of the town, with Row deriving code and index from the
 * id. The ids agree with defBuildID, and the building rewards refer to the resulting codes as
 * written-out numbers, so renumbering a building here would detach its rewards.
 */
using static Drumroad.Rules.Tables.defHouseBuildType;

namespace Drumroad.Rules.Tables;

public partial class AssetBuildData_Helper
{
    /// <summary>
    /// The rows of type Product are the ones that have entries among the building rewards. The
    /// action equals the id up to 12 and is -1 for the townsfolk and the flag.
    /// </summary>
    private static IEnumerable<AssetBuildData> Rows() =>
    [
        Row(1, Product, 1, "house_1", "d_mining", "houseicon1", "tool_pickaxe", 70),
        Row(2, Product, 2, "house_2", "d_logging", "houseicon2", "tool_axe", 70),
        Row(3, Product, 3, "house_3", "d_fishing", "houseicon3", "tool_fishingrod", 70),
        Row(4, Product, 4, "house_4", "d_farming", "houseicon4", "tool_wateringcan", 70),
        Row(5, Product, 5, "house_5", "d_cooking", "houseicon5", "tool_medicine", 60),
        Row(6, Product, 6, "house_6", "d_sewing", "houseicon6", "tool_hammer", 60),
        Row(7, Energy, 7, "house_7", "d_bed", "houseicon7", "", 0),
        Row(8, Product, 8, "house_8", "d_sofa", "houseicon8", "tool_paper", 40),
        Row(9, Product, 9, "house_9", "d_desk", "houseicon9", "", 40),
        Row(10, Product, 10, "house_10", "d_fireplace", "icon_bread2", "tool_cook", 40),
        Row(11, Product, 11, "house_11", "d_itembox", "houseicon11", "", 70),
        Row(12, Quest, 12, "house_12", "d_board", "", "", 0),
        Row(13, Npc_Guard, -1, "house_npc1", "d_npc1", "", "", 0),
        Row(14, Npc_Penguin, -1, "house_npc2", "d_npc2", "", "", 0),
        Row(15, Npc_Fox, -1, "house_npc3", "d_npc3", "", "", 0),
        Row(16, Npc_Dino, -1, "house_npc4", "d_npc4", "", "", 0),
        Row(17, Flag, -1, "flag", "d_flag", "", "", 0),
    ];

    /// <summary>
    /// Id 7 becomes code 50000007 with index 6, so ids have to start at 1 and stay unique.
    /// </summary>
    private static AssetBuildData Row(int id, int type, int action, string obj, string point, string sprite, string tool, int energy) =>
        new(id, ObjectDefine.eCode.Build + id, id - 1, type, action, 5000, obj, point, sprite, tool, energy);
}
