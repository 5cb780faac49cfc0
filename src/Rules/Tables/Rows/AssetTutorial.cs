using static Drumroad.Rules.Tables.defBuildID;

namespace Drumroad.Rules.Tables;

public partial class AssetTutorial_Helper
{
    // Screens that a step may leave open.
    private const int Explore = 1, Pvp = 2, Quests = 3, Expedition = 4, KnightInfo = 10, BuyKnight = 101, MaterialShop = 102, Roulette = 103;

    private static IEnumerable<AssetTutorial> Rows() =>
    [
        Step(0, 1, 0, inBattle: 1, panel: "tutosub17"),
        Step(1, 1, 0, BuyKnight, knights: 2),
        Step(2, 1, 1, Explore),
        Step(3, 1, 0, inBattle: 1, panel: "tutosub13"),
        Step(4, 1, 3, KnightInfo, stageLevel: 1, panel: "tutosub1"),
        Step(5, 2, 4, building: Itembox),
        Step(6, 2, 5, KnightInfo, panel: "tutosub2"),
        Step(7, 3, 6, building: Seating, panel: "tutosub3"),
        Step(8, 4, 7, building: Mining),
        Step(9, 4, 8, KnightInfo, panel: "tutosub4"),
        Step(10, 5, 9, Quests),
        Step(11, 6, 10, building: Sewing),
        Step(12, 6, 11, KnightInfo, panel: "tutosub6"),
        Step(13, 7, 12, building: Logging, panel: "tutosub5"),
        Step(14, 8, 13, building: Fishing),
        Step(15, 9, 14, building: Farming, panel: "tutosub18"),
        Step(16, 10, 15, Pvp, panel: "tutosub7"),
        Step(17, 11, 16, building: Cooking),
        Step(18, 11, 17, KnightInfo, panel: "tutosub8"),
        Step(19, 12, 18, MaterialShop, building: Npc2),
        Step(20, 13, 19, Roulette, building: Npc3),
        Step(21, 14, 20, building: Desk),
        Step(22, 14, 21, panel: "tutosub9"),
        Step(23, 15, 22, building: Fireplace),
        Step(24, 16, 23, building: Sleeping),
        Step(25, 17, 24, Expedition, building: Npc1, panel: "tutosub11"),
        Step(26, 18, -1, action: 0),
        Step(27, 19, -1, action: 0),
        Step(999, 999, -1, action: 0) with { ID = 630000999, _code = 630000999 },
    ];

    private static AssetTutorial Step(
        int step, int level, int text, int screen = 0,
        int stageLevel = 0, int action = 1, int inBattle = 0, int knights = 0, int building = 0, string panel = "") =>
        new(630000001 + step, 630000001 + step, step, stageLevel, action, level, text, screen, inBattle, knights, building, panel);
}
