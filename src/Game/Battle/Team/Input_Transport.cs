namespace Drumroad.Game.Battle.Team;

/// <summary>Steering on the cart.</summary>
public sealed class Input_Transport : SteeringInput
{
    public Input_Transport() => delay_retarget = 1;

    protected override bool ScreensTakeTouch => false;

    protected override void Search() => script_cha.ReTargettingArea();

    protected override bool Grip()
    {
        script_cha.SetInput_Transport(true);
        script_cha.SetMainAllyPosX(mainAllyPosX);
        return true;
    }

    protected override void LetGo() => script_cha.SetInput_Transport(false);
}
