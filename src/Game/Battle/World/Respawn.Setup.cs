using Drumroad.Game.Battle.Modes;

namespace Drumroad.Game.Battle.World;

/// <summary>Takes up the plan of the battle, and keeps the level of what appears.</summary>
public sealed partial class Respawn
{
    private int regenRepeatCount = 1, cur_objOrder;
    private int cur_level_index = -1;
    private bool raidStart;

    public required BattlePlan Plan { private get; init; }
    public int stageLV { get; private set; }
    public int goldDropLv { get; private set; } = 1;

    private BattleMode Mode => Plan.Mode;
    private IReadOnlyList<Segment> segments => Plan.Segments;
    private AssetStageData? stageAssetData => Plan.Stage;
    private short[] objOrder => Mode.Table;
    private int endIndex => Mode.Passes;
    private bool hasOpenSky => !Mode.IsIndoors;
    private bool rotY_mode => gameMode == GAMEMODE.RAID_CLAN;
    private Segment Current => segments[Math.Clamp(cur_level_index, 0, segments.Count - 1)];

    private void SetStageModeStart()
    {
        switch (gameMode)
        {
            case GAMEMODE.COLLECT: StartRoutine(StartMeteoLoop()); break;
            case GAMEMODE.ESCORT: StartRoutine(PeltDealer()); break;
            case GAMEMODE.RIDING: StartRoutine(RndRegenPosX()); break;
            case GAMEMODE.RAID_CLAN: script_bulletManager?.SetMapChild(); break;
        }
        LoadShots();
        script_ui?.SetGameMode(gameMode);
        script_ui?.SetStageTime(Mode.Time.Maps, Mode.Time.Gauge);
    }

    /// <summary>Moves on to the next segment while there is one, and sets the level of what appears.</summary>
    private void SetStageLevel()
    {
        if (cur_level_index < segments.Count - 1) cur_level_index++;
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

    private void LoadShots()
    {
        foreach (var monster in segments.SelectMany(s => s.Monsters))
        {
            script_bulletManager?.BulletResourceLoader(monster._bulletIndex);
            if (monster._bulletIndex_extra >= 0) script_bulletManager?.BulletResourceLoader(monster._bulletIndex_extra);
        }
    }
}
