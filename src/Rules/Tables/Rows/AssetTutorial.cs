/*
 * Lists the tutorial steps in order, with the level, text, screen, building and panel that belong
 * to each. The bare names of steps and buildings come from the two static imports, and the screen
 * numbers from the constants below. Rows names only what a step needs, and Step fills the rest
 * with 0 or an empty panel.
 */
using static Drumroad.Rules.Tables.defBuildID;
using static Drumroad.Rules.Tables.TutorialStep;

namespace Drumroad.Rules.Tables;

public partial class AssetTutorial_Helper
{
    // Screens that a step may leave open.
    private const int Explore = 1, Pvp = 2, Quests = 3, Expedition = 4, KnightInfo = 10, BuyKnight = 101, MaterialShop = 102, Roulette = 103;

    /// <summary>
    /// Levels never fall from one row to the next. The last three rows have text -1 and action 0,
    /// unlike the steps before them. Row 999 sets its own id and code because Step would add one
    /// and make it 630001000.
    /// </summary>
    private static IEnumerable<AssetTutorial> Rows() =>
    [
        Step(Steer, 1, 0, inBattle: 1, panel: "tutosub17"),
        Step(Hire, 1, 0, BuyKnight, knights: 2),
        Step(SetOut, 1, 1, Explore),
        Step(WinStars, 1, 0, inBattle: 1, panel: "tutosub13"),
        Step(LevelUp, 1, 3, KnightInfo, stageLevel: 1, panel: "tutosub1"),
        Step(OpenBox, 2, 4, building: Itembox),
        Step(WearGlasses, 2, 5, KnightInfo, panel: "tutosub2"),
        Step(SearchSofa, 3, 6, building: Seating, panel: "tutosub3"),
        Step(Mine, 4, 7, building: Mining),
        Step(Forge, 4, 8, KnightInfo, panel: "tutosub4"),
        Step(ReadQuests, 5, 9, Quests),
        Step(MakeStones, 6, 10, building: Sewing),
        Step(UpgradeHeadwear, 6, 11, KnightInfo, panel: "tutosub6"),
        Step(ChopWood, 7, 12, building: Logging, panel: "tutosub5"),
        Step(Fish, 8, 13, building: Fishing),
        Step(Garden, 9, 14, building: Farming, panel: "tutosub18"),
        Step(Duel, 10, 15, Pvp, panel: "tutosub7"),
        Step(Cook, 11, 16, building: Cooking),
        Step(RaiseRank, 11, 17, KnightInfo, panel: "tutosub8"),
        Step(MeetPenguin, 12, 18, MaterialShop, building: Npc2),
        Step(SpinWheel, 13, 19, Roulette, building: Npc3),
        Step(Write, 14, 20, building: Desk),
        Step(UseScroll, 14, 21, panel: "tutosub9"),
        Step(LightFire, 15, 22, building: Fireplace),
        Step(Sleep, 16, 23, building: Sleeping),
        Step(SendExpedition, 17, 24, Expedition, building: Npc1, panel: "tutosub11"),
        Step(HearLullaby, 18, -1, action: 0),
        Step(SetOutAgain, 19, -1, action: 0),
        Step(999, 999, -1, action: 0) with { ID = 630000999, _code = 630000999 },
    ];

    /// <summary>
    /// Action defaults to 1, so a row without one must say so. The constructor wants stageLevel and
    /// action before level, an order that differs from the parameters here.
    /// </summary>
    private static AssetTutorial Step(
        int step, int level, int text, int screen = 0,
        int stageLevel = 0, int action = 1, int inBattle = 0, int knights = 0, int building = 0, string panel = "") =>
        new(630000001 + step, 630000001 + step, step, stageLevel, action, level, text, screen, inBattle, knights, building, panel);
}
