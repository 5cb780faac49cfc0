/*
 * Steers in transport mode: a grip switches that input on and passes the current line at once,
 * letting go switches it off, and searching retargets by area.
 */
namespace Drumroad.Game.Battle.Team;

/// <summary>Steering on the cart.</summary>
public sealed class Input_Transport : SteeringInput
{
    public Input_Transport() => delay_retarget = 1;

    protected override bool ScreensTakeTouch => false;

    protected override void Search() => knights.ReTargettingArea();

    protected override bool Grip()
    {
        knights.SetInput_Transport(true);
        knights.SetMainAllyPosX(mainAllyPosX);
        return true;
    }

    protected override void LetGo() => knights.SetInput_Transport(false);
}
