/*
 * Turns the battle plan into the state the stage runs on. SetStageModeStart copies the mode's
 * limits, speed and view into shared fields, parks the knights of both lists, then lets
 * CreateAllies and CreateRivals enter them in cha through Add. Allies go in before rivals, and the
 * index Add returns is how a fighter is known from then on. A SummonCha routine per fighter brings
 * them in one after another.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Battle.Modes;

namespace Drumroad.Game.Battle.Team;

/// <summary>Takes up the plan of the battle: who fights, and how it is steered and seen.</summary>
public sealed partial class Cha_Control
{
    private const int TeamSize = KnightManager.TeamSize;
    private const int LastLessonLevel = 19;
    private static readonly Vector3 parked = new(0, 1000, 0);

    private bool autoTutorial;

    public required BattlePlan Plan { private get; init; }

    private BattleMode Mode => Plan.Mode;

    private void SetStageModeStart()
    {
        Object.Add(Mode.Steering());
        sideLimit = Mode.SideLimit;
        if (Mode.IsFast) MAXSPEED = FastRun;
        if (Mode.View is { } view) (originCamPos, originCamTargetPos, originLens) = view;
        if (Mode.IsDire) music?.ChangeBgm(0);
        if (Mode.Mission != 0) AchiveManager.Instance.UpdateMissionProgress(Mode.Mission);
        // Needs a teaching mode, a guild level of 19 or less and a saved value of 0; level 20
        // already rules it out.
        autoTutorial = Mode.Teaches && GuildManager.Instance.GetLevel() <= LastLessonLevel && Preferences.GetInt("autoTutorial") == 0;
        if (gameMode == GAMEMODE.ESCORT) CallDealer();
        if (IsOnCart) CallCart();

        foreach (var knight in allyTeamPlayers.Concat(enemyTeamPlayers)) Park(knight);
        if (totalBattle) script_ui?.TotalBattle(allyChaCount_total, enemyChaCount_total);
        CreateAllies(Mode.WeaponDelay);
        if (existPvpCha) CreateRivals();
        if (IsOnCart) SeatOnCart();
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
        // Read before the first rival is added: with three allies in cha it becomes 3, the first
        // rival's index.
        mainEnemyIndex = cha.Count;
        foreach (var (slot, knight) in enemyTeamPlayers.Take(TeamSize).Index())
        {
            enemyChaCount++;
            int index = Add(knight, isEnemy: true);
            // The delay counts by slot, not index, so the first rival also starts at 0 seconds,
            // the second at 0.5.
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

    /// <summary>Gives a knight its figure and lets it wait out of sight.</summary>
    private static void Park(KnightPlayer knight)
    {
        CharacterManager.Instance.SetCharacterFromDetail(-1, 0, knight);
        if (knight.body is { } body) body.Position = parked;
        knight.used = false;
    }
}
