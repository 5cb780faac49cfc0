namespace Drumroad.Game.Battle.Team;

/// <summary>Steering around a raid's boss: the arena turns as far as the knight is led aside.</summary>
public sealed class Input_Raid : SteeringInput
{
    protected override void Search() => knights.ReTargetting_RaidBoss();
    protected override bool Grip() => knights.SetInput_Explore(true);
    protected override void Steer(float x) => knights.SetMainAllyPosX_Round(x, x);

    protected override void LetGo()
    {
        knights.SetInput_Explore(false);
        // Also when a screen has taken the reins.
        knights.Formation.SteerRound(mainAllyPosX, 0);
    }

    protected override void Tap() => knights.UltimateSkillNext();
}
