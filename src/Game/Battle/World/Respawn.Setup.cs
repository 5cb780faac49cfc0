using Drumroad.Engine;
using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Art.World;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;

namespace Drumroad.Game.Battle.World;

/// <summary>What a stage of each mode is made of.</summary>
public sealed partial class Respawn
{
    private const int NightSky = Skies.Night;
    private const int AlwaysNightFrom = 33;
    private const int FriendMap = 100060100, TransportMap = 100050100, RidingMap = 100030100, RaidMap = 100070102;
    private const int FriendStage = 5;
    private const int FieldMaps = 25;
    private const int DefenceWaves = 16, DefenceBoss = 200001000, DefenceMonster = 200000000;

    private readonly List<Segment> segments = [];
    private short[] objOrder = SpawnTables.Standard;
    private AssetStageData? stageAssetData;
    private string? map_end;
    private int endIndex = 3, regenRepeatCount = 1, cur_objOrder;
    private int cur_level_index = -1, assetCount;
    private bool infiniteMap, startRegen = true, hasOpenSky = true, rotY_mode, raidStart;

    public int stageLV { get; private set; }
    public int goldDropLv { get; private set; } = 1;

    /// <summary>Makes the first of the chosen stage's maps, and the models of those who live on all of them.</summary>
    public static Task PrepareMaps()
    {
        if (StageManager.Instance.m_selectStageAsset is not { } stage) return Task.CompletedTask;
        var (maps, monsters) = (AssetManager.Instance.MapList, AssetManager.Instance.MonList);
        var homes = new[] { stage._mapCode1, stage._mapCode2 }.Select(maps.FindCode).OfType<AssetMapData>().ToArray();
        var codes = homes.SelectMany(m => new[] { m._monCode1, m._monCode2, m._flycode, m._bossCode }).Append(stage._bossmonCode);
        return Task.WhenAll(Art.World.Maps.Prepare(homes.Take(1).Select(m => "Map/" + m._resName)), Monsters.Prepare(codes.Select(monsters.FindCode).OfType<AssetMonData>().Select(m => m._resName)));
    }

    private Segment Current => segments[Math.Clamp(cur_level_index, 0, segments.Count - 1)];

    private void SetStageModeStart()
    {
        var stage = stageAssetData = StageManager.Instance.m_selectStageAsset;
        int finalBoss = 0;
        string? mapOverride = null, hurdleOverride = null;
        int[] maps = stage is null ? [] : [stage._mapCode1, stage._mapCode2];
        endIndex = 2;

        switch (gameMode)
        {
            case GAMEMODE.CORP:
                stageAssetData = AssetManager.Instance.StageList[FriendStage];
                (maps, objOrder, endIndex, nightTime, infiniteMap) = ([FriendMap], SpawnTables.Friend, 6, false, true);
                break;
            case GAMEMODE.TUTORIAL:
                (endIndex, nightTime) = (1, true);
                break;
            case GAMEMODE.RESCUE:
                (objOrder, hurdleOverride) = (SpawnTables.Rescue, "hurdle_jail");
                break;
            case GAMEMODE.COLLECT:
                (maps, objOrder) = ([RandomField(), RandomField()], SpawnTables.Collect);
                StartRoutine(StartMeteoLoop());
                break;
            case GAMEMODE.ESCORT:
                objOrder = SpawnTables.Escort;
                break;
            case GAMEMODE.TRANSPORT:
                (maps, objOrder, endIndex, nightTime, infiniteMap, startRegen) = ([TransportMap], SpawnTables.Transport, 10, false, true, false);
                break;
            case GAMEMODE.DUNGEON:
                (maps, objOrder, nightTime, infiniteMap, hasOpenSky) = ([stage!._mapCode1], SpawnTables.Dungeon, true, true, false);
                break;
            case GAMEMODE.PVP:
                maps = [AssetManager.Instance.MapList.FindIndex(Chance.Range(0, FieldMaps))!._code];
                // Against other knights the run has no end and no stage row, so one map must last.
                (objOrder, endIndex, infiniteMap, startRegen) = (SpawnTables.Empty, 1, true, false);
                break;
            case GAMEMODE.RIDING:
                (maps, endIndex, nightTime, infiniteMap, startRegen) = ([RidingMap], 1, false, true, false);
                StartRoutine(RndRegenPosX());
                break;
            case GAMEMODE.WEEKLY:
                stage = stageAssetData = AssetManager.Instance.StageList[6 * StageManager.Instance.m_weeklyLevel - 1]!;
                (maps, infiniteMap, mapOverride, finalBoss) = ([stage._mapCode1, stage._mapCode2], true, "Map/map_week", stage._bossmonCode);
                break;
            case GAMEMODE.DEFENSE:
                stageAssetData = null;
                (maps, objOrder, endIndex, nightTime, infiniteMap, startRegen) = ([stage!._mapCode1], SpawnTables.DefenceWave, DefenceWaves, true, true, false);
                break;
            case GAMEMODE.UNDEAD:
                (objOrder, nightTime, finalBoss) = (SpawnTables.Undead, true, stage!._bossmonCode);
                break;
            case GAMEMODE.PVPCONTROL:
                (maps, objOrder, endIndex, nightTime, infiniteMap) = ([stage!._mapCode1], SpawnTables.Empty, 1, false, true);
                startRegen = false;
                break;
            case GAMEMODE.RAID_CLAN:
                (maps, objOrder, endIndex, nightTime, startRegen, rotY_mode) = ([RaidMap], SpawnTables.Raid, 1, false, false, true);
                break;
            default:
                nightTime |= stage?._chapterNum >= AlwaysNightFrom;
                finalBoss = stage?._bossmonCode ?? 0;
                break;
        }

        assetCount = gameMode is GAMEMODE.DEFENSE or GAMEMODE.PVPCONTROL ? 0 : maps.Length;
        for (int i = 0; i < maps.Length; i++)
            segments.Add(MakeSegment(maps[i], i >= endIndex - 1 ? finalBoss : 0, mapOverride, hurdleOverride));
        if (gameMode == GAMEMODE.DEFENSE) AddDefenceWaves();
        if (gameMode == GAMEMODE.RAID_CLAN) script_bulletManager?.SetMapChild();
        if (gameMode == GAMEMODE.RAID_CLAN) segments[0].Boss = AssetManager.Instance.MonList.FindIndex(GuildManager.Instance.GetRaidBossID());
        if (stageAssetData is { } row && AssetManager.Instance.MapList.FindCode(row._mapCode3) is { } end) map_end = "Map/" + end._resName;
        LoadMonsters();
        script_ui?.SetGameMode(gameMode);
        var (time, gauge) = gameMode switch { GAMEMODE.TRANSPORT => (1, 2), GAMEMODE.RIDING => (1, 1), GAMEMODE.DEFENSE => (50, 0), _ => (2, 1) };
        script_ui?.SetStageTime(time, gauge);
    }

    /// <summary>Moves on to the next segment while there is one, and sets the level of what appears.</summary>
    private void SetStageLevel()
    {
        if (cur_level_index < assetCount - 1) cur_level_index++;
        switch (gameMode)
        {
            case GAMEMODE.TEST:
                stageLV = 40;
                break;
            case GAMEMODE.RESCUE or GAMEMODE.COLLECT or GAMEMODE.ESCORT or GAMEMODE.TRANSPORT or GAMEMODE.DUNGEON:
                int daily = StageManager.Instance.m_PlayData.dungeonLevel;
                stageLV = (stageAssetData?._level ?? 0) + 6 * daily + cur_level_index - 6;
                goldDropLv = daily;
                break;
            case GAMEMODE.DEFENSE:
                cur_level_index++;
                stageLV = 18 * cur_level_index;
                goldDropLv++;
                break;
            case GAMEMODE.RAID_CLAN:
                stageLV = 100 * GuildManager.Instance.GetRaidBossLV();
                break;
            case GAMEMODE.CORP or GAMEMODE.PVP or GAMEMODE.PVPCONTROL:
                break;
            default:
                stageLV = (stageAssetData?._level ?? 0) + cur_level_index;
                goldDropLv = stageAssetData?._chapterNum ?? 1;
                break;
        }
    }

    private Segment MakeSegment(int mapCode, int finalBoss, string? mapOverride, string? hurdleOverride)
    {
        var monsters = AssetManager.Instance.MonList;
        var map = AssetManager.Instance.MapList.FindCode(mapCode);
        bool hasMonsters = map is not null && gameMode is not (GAMEMODE.PVP or GAMEMODE.PVPCONTROL);
        bool hasHurdles = gameMode is not (GAMEMODE.EXPLORE or GAMEMODE.UNDEAD);
        int sky = nightTime ? NightSky : map?._sky ?? 0;
        return new()
        {
            MapRow = map,
            Map = mapOverride ?? "Map/" + map?._resName,
            Hurdle = hasHurdles ? "Map/" + (hurdleOverride ?? "hurdle" + map?._index) : null,
            Sky = Skies.Sky(sky),
            Cloud = Skies.Clouds(sky),
            First = hasMonsters ? monsters.FindCode(map!._monCode1) : null,
            Second = hasMonsters ? monsters.FindCode(map!._monCode2) : null,
            Flyer = hasMonsters ? monsters.FindCode(map!._flycode) : null,
            Boss = hasMonsters ? monsters.FindCode(finalBoss != 0 ? finalBoss : map!._bossCode) : null,
        };
    }

    /// <summary>Every wave has a boss and a monster of its own; all run over the one map.</summary>
    private void AddDefenceWaves()
    {
        var monsters = AssetManager.Instance.MonList;
        var ground = segments[0];
        segments.Clear();
        for (int wave = 0; wave < DefenceWaves; wave++)
            segments.Add(new()
            {
                MapRow = ground.MapRow, Map = ground.Map, Hurdle = ground.Hurdle, Sky = ground.Sky, Cloud = ground.Cloud,
                First = wave == 0 ? ground.First : monsters.FindCode(DefenceMonster + wave),
                Second = ground.Second, Flyer = ground.Flyer,
                Boss = monsters.FindCode(DefenceBoss + wave),
            });
    }

    /// <summary>The models and shots of all who may appear.</summary>
    private void LoadMonsters()
    {
        var all = segments.SelectMany(s => new[] { s.First, s.Second, s.Flyer, s.Boss }).OfType<AssetMonData>().ToList();
        _ = Monsters.Prepare(all.Select(m => m._resName));
        foreach (var monster in all)
        {
            script_bulletManager?.BulletResourceLoader(monster._bulletIndex);
            if (monster._bulletIndex_extra >= 0) script_bulletManager?.BulletResourceLoader(monster._bulletIndex_extra);
        }
    }

    private static int RandomField()
    {
        var fields = AssetManager.Instance.MapList.GetList().Take(FieldMaps).Where(m => m._mapType == 1).ToList();
        return fields[Chance.Range(0, fields.Count)]._code;
    }
}
