/*
 * Sets up a player with three knights and opens battle scenes for the tests built on it. The
 * constructor creates the knights and gives them their slots; Open hands mode and stage to
 * StageManager, loads the scene and fetches Knights, and Enter goes on from there until the
 * knights can fight. Knights is null until one of the two has run.
 */
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Tests.Model;

namespace Drumroad.Game.Tests.Battle;

/// <summary>A battle without a window, stepped by hand.</summary>
public abstract class StageFixture : NewPlayer
{
    /// <summary>
    /// The order is that of the slots, so Knights.cha[1] is the Sorceress.
    /// </summary>
    private static readonly int[] team = [defKnightJob.Knight, defKnightJob.Sorceress, defKnightJob.Archer];

    protected Cha_Control Knights { get; private set; } = null!;

    protected StageFixture()
    {
        foreach (int job in team) KnightOf(job);
        // Needs the knights created in the line above, since FindJob has to find each of them.
        for (int slot = 0; slot < team.Length; slot++) KnightManager.Instance.SetGameTeamId(slot, KnightManager.Instance.FindJob(team[slot])!.id, false);
    }

    /// <summary>Enters the stage and lets the knights draw their weapons.</summary>
    protected void Enter(int mode = GAMEMODE.EXPLORE)
    {
        Open(mode, AssetManager.Instance.StageList[0]);
        Run(3);
        // Set by hand, so that each knight counts as ready after the three seconds, however far
        // his entry has come.
        foreach (var knight in Knights.cha) knight._ready = true;
    }

    /// <summary>Enters a stage as it is in its first moment.</summary>
    protected void Open(int mode, AssetStageData? stage)
    {
        // Mode, stage and team have to be in place before LoadScene, because the scene is built
        // from them.
        StageManager.Instance.m_gameMode = mode;
        StageManager.Instance.m_selectStageAsset = stage;
        for (int slot = 0; slot < team.Length; slot++)
            KnightManager.Instance.SetTempKnightPlayer(slot, AssetManager.Instance.KnightList.FindJob(team[slot])!._code);
        World.LoadScene("Stage");
        // A first short run lets the loaded scene come up before its player object is looked for.
        Run(0.02f);
        Knights = World.FindTag<Cha_Control>("Player")!;
    }

    protected static bulletStat Blow(int power = 100) => new() { _initPower = power, _damage = 1 };
}
