/*
 * Fills in the steering steps by calling on the knights, with a tap setting their line before it
 * asks for the next ultimate.
 */
namespace Drumroad.Game.Battle.Team;

/// <summary>Steering in most modes.</summary>
public sealed class Input_Explore : SteeringInput
{
    /// <summary>
    /// Returns itself, so the call can be chained.
    /// </summary>
    public Input_Explore SetDelay(int seconds)
    {
        delay_retarget = seconds;
        return this;
    }

    protected override void Search() => knights.ReTargetting();
    protected override bool Grip() => knights.SetInput_Explore(true);
    protected override void LetGo() => knights.SetInput_Explore(false);

    protected override void Tap()
    {
        knights.SetMainAllyPosX(mainAllyPosX);
        knights.UltimateSkillNext();
    }
}
