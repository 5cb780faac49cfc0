namespace Drumroad.Game.Battle.Team;

/// <summary>Steering in most modes.</summary>
public sealed class Input_Explore : SteeringInput
{
    public Input_Explore SetDelay(int seconds)
    {
        delay_retarget = seconds;
        return this;
    }

    protected override void Search() => script_cha.ReTargetting();
    protected override bool Grip() => script_cha.SetInput_Explore(true);
    protected override void LetGo() => script_cha.SetInput_Explore(false);

    protected override void Tap()
    {
        script_cha.SetMainAllyPosX(mainAllyPosX);
        script_cha.UltimateSkillNext();
    }
}
