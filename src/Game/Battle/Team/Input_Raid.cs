namespace Drumroad.Game.Battle.Team;

/// <summary>Steering around a raid's boss: the arena turns as far as the knight is led aside.</summary>
public sealed class Input_Raid : SteeringInput
{
    protected override void Search() => script_cha.ReTargetting_RaidBoss();
    protected override bool Grip() => script_cha.SetInput_Explore(true);
    protected override void Steer(float x) => script_cha.SetMainAllyPosX_Round(x, x);

    protected override void LetGo()
    {
        script_cha.SetInput_Explore(false);
        script_cha.SetMainAllyPosX_Round(mainAllyPosX, 0);
    }

    protected override void Tap() => script_cha.UltimateSkillNext();
}
