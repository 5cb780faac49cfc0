using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Town;
using Drumroad.Game.Tests.Model;

namespace Drumroad.Game.Tests.House;

/// <summary>The town without a window, stepped by hand.</summary>
public abstract class TownFixture : NewPlayer
{
    private static readonly int[] jobs = [defKnightJob.Knight, defKnightJob.Sorceress, defKnightJob.Archer];

    protected Cha_Control_House Town { get; private set; } = null!;
    protected Camera_Main_House Camera { get; private set; } = null!;

    protected static List<KnightPlayer> Knights => KnightManager.Instance.ltKnightPlayer;

    /// <summary>Enters a town of so many knights whose buildings are all built.</summary>
    protected void Enter(int knights = 3)
    {
        foreach (int job in jobs.Take(knights)) KnightOf(job);
        BuildManager.Instance.FollowPlayerLevel(20);
        Tutorial.Instance.FinishedSteps = -1;
        // The day's present would open over the town.
        GuildManager.Instance.SetAttendReward(1);
        World.LoadScene("House");
        World.Step();
        Town = World.FindTag<Cha_Control_House>("Player")!;
        Camera = World.FindComponent<Camera_Main_House>()!;
        Run(0.1f);
    }

    /// <summary>Nobody lines up and nobody is steered: everybody does as it likes.</summary>
    protected void LeaveAlone()
    {
        Camera.SetPosX_Direct(0, true);
        Run(1);
        Town.ReleaseMainCha(true);
    }

    protected static Cha_AI_House MindOf(KnightPlayer knight) => knight.body!.GetComponent<Cha_AI_House>()!;
}
