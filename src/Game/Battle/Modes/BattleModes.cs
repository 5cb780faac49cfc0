/*
 * Holds the settings of the battle modes in one table, from which BattlePlan takes its mode
 * through Of. An entry states only where it differs from the defaults of BattleMode, or from road
 * where it is built with "road with". The records are made once and shared by all battles. What
 * depends on the chosen stage, on chance or on loaded assets is kept as a function, so it is
 * worked out when a battle is planned and not when this table is built.
 */
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Art.Npcs;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Modes;

/// <summary>Every mode, by its <see cref="GAMEMODE"/>.</summary>
public static class BattleModes
{
    /// <summary>
    /// Compared with the stage's chapter: 33 and above force night, while 32, or no stage at all,
    /// gives null and leaves it to BattlePlan's clock.
    /// </summary>
    private const int AlwaysNightFrom = 33;
    /// <summary>
    /// Codes that BattlePlan looks up with MapList.FindCode. One that is not found yields a segment
    /// without monsters or boss.
    /// </summary>
    private const int FriendMap = 100060100, TransportMap = 100050100, RidingMap = 100030100, RaidMap = 100070102;
    /// <summary>
    /// FriendStage goes straight to the indexer of StageList. The weekly mode takes the last row of
    /// each group of six: level 1 gives 6 * 1 - 1 = 5, level 2 gives 11. Levels must therefore
    /// start at 1.
    /// </summary>
    private const int FriendStage = 5, StagesPerWeeklyLevel = 6;
    /// <summary>
    /// Bounds both random draws of a map: the duel picks any number below it, while RandomField
    /// also filters by map type.
    /// </summary>
    private const int FieldMaps = 25;
    private const int TutorialSearchDelay = 6;

    /// <summary>
    /// About 90 units from its target, against 62 for the default view, but with a lens of 25
    /// degrees instead of 38. Both span some 40 units at the target, so the duel is framed about as
    /// large, with flatter perspective.
    /// </summary>
    private static readonly BattleView duelView = new(new(0, 56, -60), new(0, 1, 11), 25);
    /// <summary>
    /// ShowsGold is separate from DropsGold: the weekly mode switches off both, the arena only the
    /// first.
    /// </summary>
    private static readonly HudStyle onTrial = new() { ShowsPortraits = false, HasAutoSwitch = false }, noGold = new() { ShowsGold = false };
    /// <summary>
    /// Without the buttons HasUltimates is false for riding and transport. The duel uses this style
    /// too but keeps its ultimates, because FightsAlone is set.
    /// </summary>
    private static readonly HudStyle noCasting = new() { HasUltimateButtons = false, HasAutoSwitch = false };
    private static readonly (string, string) quest = ("Quest Clear", "Quest Fail"), fight = ("Victory", "Defeat");

    /// <summary>
    /// Both the base that EXPLORE and TEST copy and the fallback in Of, so a change here reaches
    /// all three unless an entry overrides it. With two passes, HasStageBoss puts the stage's boss
    /// on the second map; the first keeps its map's own.
    /// </summary>
    private static readonly BattleMode road = new()
    {
        Mission = defMissionType.Explore, Teaches = true, HasHurdles = false, HasStageBoss = true,
        IsNight = stage => stage?._chapterNum >= AlwaysNightFrom ? true : null,
    };

    /// <summary>
    /// Must stay below the views, styles, titles and road: static fields are set in the order they
    /// are written, and "road with" would fail on a road that is still null.
    /// </summary>
    private static readonly Dictionary<int, BattleMode> modes = new()
    {
        [GAMEMODE.EXPLORE] = road with
        {
            Rules = referee => new ExploreRules(referee), LeavingCosts = "confirm_leave_road",
            HasStars = true, OffersRevive = true, Hud = new() { RanksBosses = true },
        },
        [GAMEMODE.CORP] = new()
        {
            Rules = referee => new FriendRules(referee), HasFriends = true,
            Mission = defMissionType.Explore, Teaches = true,
            Stage = () => AssetManager.Instance.StageList[FriendStage], Maps = _ => [FriendMap], IsEndless = true, IsNight = Never,
            Table = SpawnTables.Friend, Passes = 6, Time = (3, TimeGauge.Clock),
        },
        [GAMEMODE.TUTORIAL] = new()
        {
            Rules = referee => new TutorialRules(referee), IsLesson = true, IsFree = true, DropsGold = false, Hud = onTrial,
            BossView = new(new(0, 26, -36), new(0, 3, 16), 46), GiantPace = 0.4f,
            Team = () => Teams.OnTrial(3), WeaponDelay = 5, Mission = 0, Steering = () => new Input_Explore().SetDelay(TutorialSearchDelay),
            IsNight = Always, Passes = 1,
        },
        [GAMEMODE.TEST] = road with
        {
            Rules = referee => new TestRules(referee), LeavingCosts = "confirm_leave_trial", IsFree = true, Hud = onTrial,
            Team = () => Teams.OnTrial(1), Mission = 0, Teaches = false, HasHurdles = true,
        },
        [GAMEMODE.RESCUE] = new()
        {
            Rules = referee => new QuestRules(referee), Titles = quest,
            Teaches = true, Hurdle = "Map/hurdle_jail", Table = SpawnTables.Rescue, LeftByHurdles = "keepsake_flower",
        },
        [GAMEMODE.COLLECT] = new()
        {
            Rules = referee => new CollectRules(referee), Titles = quest,
            Teaches = true, Maps = _ => [RandomField(), RandomField()], Table = SpawnTables.Collect,
            LeftByHurdles = "keepsake_parcel",
        },
        [GAMEMODE.ESCORT] = new()
        {
            Rules = referee => new EscortRules(referee), Titles = quest, EndsWithRoad = true, Hud = new() { ChargeGauge = "UI/gauge_escort" },
            RunsOn = true, Table = SpawnTables.Escort, Extras = Escorts.Prepare,
        },
        [GAMEMODE.TRANSPORT] = new()
        {
            Rules = referee => new TransportRules(referee), Hud = noCasting with { ShowsGold = false, ChargeGauge = "UI/gauge_transport" },
            Steering = () => new Input_Transport(), SideLimit = 14, IsFast = true, RunsOn = true, View = new(new(0, 18, -30), new(0, 8, 0), 50),
            Extras = () => Task.WhenAll(Escorts.Prepare(), Carts.Prepare()),
            Maps = _ => [TransportMap], IsEndless = true, IsNight = Never,
            Table = SpawnTables.Transport, Passes = 10, StartsFilled = false, Time = (1, TimeGauge.Distance), AllFly = true,
        },
        [GAMEMODE.DUNGEON] = new()
        {
            Rules = referee => new QuestRules(referee), Titles = quest, EndsWithRoad = true,
            Team = Teams.OfTheStage, RunsOn = true, Maps = FirstMap, IsEndless = true, IsIndoors = true, IsNight = Always, Table = SpawnTables.Dungeon,
        },
        [GAMEMODE.PVP] = new()
        {
            Rules = referee => new DuelRules(referee), Titles = fight, LeavingCosts = "confirm_leave_duel", FightsAlone = true, Hud = noCasting,
            Team = Teams.ForTheDuel, Rivals = Teams.Duellists, FightsInTurn = true, Mission = defMissionType.Pvp, IsDire = true, View = duelView,
            // It has no stage row and no end, so one map must last.
            Maps = _ => [AssetManager.Instance.MapList.FindIndex(Chance.Range(0, FieldMaps))!._code], IsEndless = true,
            Table = SpawnTables.Empty, Passes = 1, StartsFilled = false,
        },
        [GAMEMODE.RIDING] = new()
        {
            Rules = referee => new RidingRules(referee), Hud = noCasting,
            Team = Teams.Rider, Steering = () => new Input_Riding(), IsFast = true,
            Maps = _ => [RidingMap], IsEndless = true, IsNight = Never, Passes = int.MaxValue, StartsFilled = false, Time = (1, TimeGauge.Clock),
        },
        [GAMEMODE.WEEKLY] = new()
        {
            DropsGold = false, Hud = noGold,
            Team = Teams.OfTheWeek, Mission = defMissionType.Weekly,
            Stage = () => AssetManager.Instance.StageList[StagesPerWeeklyLevel * StageManager.Instance.m_weeklyLevel - 1],
            Land = "Map/map_week", PlaceName = "Weekly", IsEndless = true, HasStageBoss = true,
        },
        [GAMEMODE.DEFENSE] = new()
        {
            Rules = referee => new DefenceRules(referee), LeavingCosts = "confirm_leave_attempt", ScoreWait = 2, Hud = new() { ShowsScore = true },
            Team = Teams.ForTheDefence, FightsInTurn = true, WeaponDelay = 0.3f, Mission = defMissionType.Defence, IsDire = true,
            Maps = FirstMap, IsEndless = true, IsNight = Always,
            Table = SpawnTables.DefenceWave, ComesInWaves = true, Passes = 16, StartsFilled = false, Time = (50, TimeGauge.None),
        },
        [GAMEMODE.UNDEAD] = new()
        {
            Rules = referee => new UndeadRules(referee), LeavingCosts = "confirm_leave_attempt", TouchKills = true,
            Mission = defMissionType.Undead, HasHurdles = false, IsNight = Always,
            Table = SpawnTables.Undead, HasStageBoss = true, LeftByMonsters = "keepsake_soul",
        },
        [GAMEMODE.PVPCONTROL] = new()
        {
            Rules = referee => new ArenaRules(referee), Titles = fight, Hud = noGold,
            Rivals = Teams.OfTheArena, Mission = defMissionType.Pvp, IsDire = true, View = duelView,
            Maps = FirstMap, IsEndless = true, IsNight = Never, Table = SpawnTables.Empty, Passes = 1, StartsFilled = false,
        },
        [GAMEMODE.RAID_CLAN] = new()
        {
            Rules = referee => new RaidRules(referee), LeavingCosts = "confirm_leave_attempt",
            CirclesBoss = true, Dodges = false, Hud = new() { HasLayeredBoss = true },
            Team = Teams.ForTheRaid, FightsInTurn = true, Mission = defMissionType.Raid,
            Steering = () => new Input_Raid(), SideLimit = 12, IsDire = true, View = new(new(0, 21, -25), new(0, 6, 11), 62),
            Maps = _ => [RaidMap], IsNight = Never, Table = SpawnTables.Raid, Passes = 1, StartsFilled = false, Time = (2, TimeGauge.RealClock),
            Boss = () => AssetManager.Instance.MonList.FindIndex(GuildManager.Instance.GetRaidBossID()),
        },
    };

    /// <summary>
    /// A number without an entry gets plain road, which has the default rules and neither the stars
    /// nor the revive of EXPLORE.
    /// </summary>
    public static BattleMode Of(int gameMode) => modes.GetValueOrDefault(gameMode, road);

    /// <summary>
    /// Always and Never return a definite answer, so BattlePlan does not ask the clock.
    /// </summary>
    private static bool? Always(AssetStageData? stage) => true;
    private static bool? Never(AssetStageData? stage) => false;
    /// <summary>
    /// Needs a stage, unlike the default Maps, which answers null with an empty list. The modes
    /// that use it read the selected stage, so one must be selected before the plan is made.
    /// </summary>
    private static int[] FirstMap(AssetStageData? stage) => [stage!._mapCode1];

    /// <summary>
    /// Each call draws afresh, so the two maps of a COLLECT battle can be the same one.
    /// </summary>
    private static int RandomField()
    {
        // The cut to 25 rows comes before the filter, so a map of type 1 further down the list is
        // not drawn. At least one of those rows must have type 1, since indexing an empty list
        // throws.
        var fields = AssetManager.Instance.MapList.GetList().Take(FieldMaps).Where(m => m._mapType == 1).ToList();
        return fields[Chance.Range(0, fields.Count)]._code;
    }
}
