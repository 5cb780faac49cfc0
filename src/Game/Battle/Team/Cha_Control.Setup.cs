using System.Numerics;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.People;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;

namespace Drumroad.Game.Battle.Team;

/// <summary>Who fights in each mode, and how it is steered and seen.</summary>
public sealed partial class Cha_Control
{
    private const int TeamSize = KnightManager.TeamSize;
    private const int LastLessonLevel = 19;
    private const int TrialGrade = 5, TrialWeapon = 59;
    private const int DrawnRivals = 3, DrawnRivalLevel = 10;
    private const int RidersBand = 10;
    private static readonly Vector3 parked = new(0, 1000, 0);

    private SceneObject? npc;
    private bool autoTutorial;

    /// <summary>Makes the models of those who will fight first, while the scene is being built.</summary>
    public static Task PrepareTeam()
    {
        var knights = KnightManager.Instance;
        bool isTrial = StageManager.Instance.m_gameMode is GAMEMODE.TUTORIAL or GAMEMODE.TEST;
        var team = Enumerable.Range(0, TeamSize).Select(slot => isTrial ? knights.GetTempKnightPlayer(slot) : knights.GetGameTeamPlayer(slot)).OfType<KnightPlayer>().ToArray();
        if (isTrial)
            foreach (var knight in team) knight.SetDefaultKnight(TrialGrade, TrialWeapon);
        return Task.WhenAll(CharacterManager.Prepare(team), KnightMotions.Prepare([.. team.Select(knight => KnightMotions.OnStage(knight.GetJobName()))]));
    }

    private void SetStageModeStart()
    {
        float weaponDelay = 1.5f;
        int mission = defMissionType.Explore;
        switch (gameMode)
        {
            case GAMEMODE.TUTORIAL:
                Object.Add<Input_Explore>().SetDelay(6);
                TakeTrialKnights(TeamSize);
                (weaponDelay, mission) = (5, 0);
                break;
            case GAMEMODE.TEST:
                Object.Add<Input_Explore>();
                TakeTrialKnights(1);
                mission = 0;
                if (allyTeamPlayers.Count == 0) return;
                break;
            case GAMEMODE.ESCORT:
                Object.Add<Input_Explore>();
                GameTeamKnightPlayer();
                CallDealer();
                mission = defMissionType.Quest;
                break;
            case GAMEMODE.TRANSPORT:
                Object.Add<Input_Transport>().SetSideLimit(sideLimit);
                GameTeamKnightPlayer();
                CallCart();
                mission = defMissionType.Quest;
                break;
            case GAMEMODE.DUNGEON:
                TakeJobs(StageManager.Instance.m_selectStageAsset);
                Object.Add<Input_Explore>();
                nightTime = true;
                mission = defMissionType.Quest;
                break;
            case GAMEMODE.PVP:
                Object.Add<Input_Explore>();
                TotalKnightPlayer();
                EnemyKnightPlayer();
                mission = defMissionType.Pvp;
                break;
            case GAMEMODE.RIDING:
                Object.Add<Input_Riding>();
                Take(allyTeamPlayers, KnightManager.Instance.GetMainKnight());
                MAXSPEED = FastRun;
                mission = defMissionType.Quest;
                break;
            case GAMEMODE.WEEKLY:
                Object.Add<Input_Explore>();
                for (int slot = 0; slot < TeamSize; slot++) Take(allyTeamPlayers, KnightManager.Instance.GetWeeklyTeamPlayer(slot));
                mission = defMissionType.Weekly;
                break;
            case GAMEMODE.DEFENSE:
                Object.Add<Input_Explore>();
                TotalKnightPlayer();
                (weaponDelay, mission) = (0.3f, defMissionType.Defence);
                break;
            case GAMEMODE.UNDEAD:
                Object.Add<Input_Explore>();
                GameTeamKnightPlayer();
                mission = defMissionType.Undead;
                break;
            case GAMEMODE.PVPCONTROL:
                Object.Add<Input_Explore>();
                GameTeamKnightPlayer();
                EnemyKnightPlayer_3();
                mission = defMissionType.Pvp;
                break;
            case GAMEMODE.RAID_CLAN:
                Object.Add<Input_Raid>();
                TotalKnightPlayer();
                (originCamPos, originCamTargetPos, originLens, sideLimit) = (new(0, 21, -25), new(0, 5, 11), 60, 12);
                mission = defMissionType.Raid;
                break;
            default:
                Object.Add<Input_Explore>();
                GameTeamKnightPlayer();
                if (GuildManager.Instance.GetLevel() <= LastLessonLevel) autoTutorial = Preferences.GetInt("autoTutorial") == 0;
                break;
        }
        if (gameMode is GAMEMODE.PVP or GAMEMODE.DEFENSE or GAMEMODE.PVPCONTROL or GAMEMODE.RAID_CLAN) music?.ChangeBgm(0);
        if (mission != 0) AchiveManager.Instance.UpdateMissionProgress(mission);

        allyChaCount_total = allyTeamPlayers.Count;
        if (totalBattle) script_ui?.TotalBattle(allyChaCount_total, enemyChaCount_total);
        CreateAllies(weaponDelay);
        if (existPvpCha) CreateRivals();
        if (gameMode == GAMEMODE.TRANSPORT) SeatOnCart();
    }

    private void CreateAllies(float weaponDelay)
    {
        foreach (var knight in allyTeamPlayers.Take(TeamSize))
        {
            allyChaCount++;
            int index = Add(knight, isEnemy: false);
            StartRoutine(SummonCha(0, 0.5f * index, weaponDelay, index));
        }
    }

    private void CreateRivals()
    {
        mainEnemyIndex = cha.Count;
        foreach (var (slot, knight) in enemyTeamPlayers.Take(TeamSize).Index())
        {
            enemyChaCount++;
            int index = Add(knight, isEnemy: true);
            StartRoutine(SummonCha(0, 0.5f * slot, 0.5f, index));
        }
        bossAppear = true;
    }

    private int Add(KnightPlayer knight, bool isEnemy)
    {
        var fighter = new stageCharacter();
        cha.Add(fighter);
        SetCharacter(fighter, cha.Count - 1, knight, isEnemy);
        return cha.Count - 1;
    }

    private void GameTeamKnightPlayer()
    {
        for (int slot = 0; slot < TeamSize; slot++) Take(allyTeamPlayers, KnightManager.Instance.GetGameTeamPlayer(slot));
    }

    /// <summary>Everybody fights in turn; those beyond the third wait.</summary>
    private void TotalKnightPlayer()
    {
        totalBattle = true;
        for (int i = 0; i < KnightManager.Instance.GetCount(); i++) Take(allyTeamPlayers, RosterKnight(i), isParked: true);
    }

    /// <summary>The roster in the order that the player gave it for this mode.</summary>
    private KnightPlayer? RosterKnight(int position) => gameMode switch
    {
        GAMEMODE.DEFENSE => KnightManager.Instance.GetDefencePlayer(position),
        GAMEMODE.PVP => KnightManager.Instance.GetPvpPlayer(position),
        GAMEMODE.RAID_CLAN => KnightManager.Instance.GetRaidPlayer(position),
        _ => KnightManager.Instance.FindSlot(position),
    };

    private void EnemyKnightPlayer()
    {
        var rivals = PvpManager.Instance;
        if (rivals.enemyKnight.GetCount() == 0) rivals.NewTeamEnemy(DrawnRivals, DrawnRivalLevel);
        (totalBattle, existPvpCha) = (true, true);
        enemyChaCount_total = rivals.enemyKnight.GetCount();
        for (int i = 0; i < enemyChaCount_total; i++) Take(enemyTeamPlayers, rivals.enemyKnight.GetPvpPlayer(i), isParked: true);
    }

    private void EnemyKnightPlayer_3()
    {
        (totalBattle, existPvpCha) = (false, true);
        if (ArenaManager.Instance.GetArenaPlayer(GuildManager.Instance.GetData().arenaIndex) is not { } rival) return;
        enemyChaCount_total = rival.GetKnightCount();
        for (int i = 0; i < enemyChaCount_total; i++) Take(enemyTeamPlayers, rival.GetPvpPlayer(i), isParked: true);
    }

    private void TakeTrialKnights(int count)
    {
        var knights = KnightManager.Instance;
        for (int slot = 0; slot < count; slot++) Take(allyTeamPlayers, knights.GetTempKnightPlayer(slot));
        knights.ClearTempKnightPlayer();
    }

    private void TakeJobs(AssetStageData? stage)
    {
        if (stage is null) return;
        foreach (int job in (int[])[stage._jobType1, stage._jobType2, stage._jobType3]) Take(allyTeamPlayers, KnightManager.Instance.FindJob(job));
    }

    private static void Take(List<KnightPlayer> team, KnightPlayer? knight, bool isParked = false)
    {
        if (knight is null) return;
        team.Add(knight);
        CharacterManager.Instance.SetCharacterFromDetail(-1, 0, knight);
        if (!isParked) return;
        if (knight.body is { } body) body.Position = parked;
        knight.used = false;
    }

    private void CallDealer()
    {
        npc = Templates.Create("Npc/npc_dealer");
        if (npc is null) return;
        npc.Position = new(0, 0, -20);
        if (nightTime) ToonLook.Night.Apply(npc);
    }

    private void CallCart()
    {
        nightTime = true;
        (originCamPos, originCamTargetPos, originLens) = (new(0, 20, -25), new(0, 15, 0), Camera_Main.ShowLens);
        MAXSPEED = FastRun;
        script_spawn.Rotation_Run(MAXSPEED);
        npc = Templates.Create("Npc/house_cart_in");
        if (npc is null) return;
        npc.Position = Vector3.Zero;
        if (npc.Find("dino_ride")?.GetComponent<ClipPlayer>()?["run"] is { } run) run.Time = 0.14f;
    }

    private void SeatOnCart()
    {
        foreach (var rider in Allies)
        {
            if (npc?.Child(0)?.Child(0) is { } seat) rider._childCollider?.SetParent(seat, keepWorldPose: false);
            rider._sideRange = RidersBand;
            rider._chaTargetPos = default;
        }
    }
}
