namespace Drumroad.Game.House.Town;

/// <summary>A friend's knight on a visit: it only strolls, and stops to face the main knight when they meet.</summary>
public sealed class Cha_AI_House_Friend : Cha_AI_House
{
    private const float TurnPace = 15;

    private bool moveStop;

    protected override void Start() => SetAIOn(true);

    protected override void Update()
    {
        if (!moveStop) base.Update();
        else if (Maths.LookRotation((strip.Centre - myTransform.Position) with { Y = 0 }, Vector3.UnitY) is { } facing) Turn(facing, TurnPace);
    }

    public void MeetFriend(bool on)
    {
        moveStop = on;
        MoveModeOn(!on && !objImpact);
    }

    protected override void Choose(KnightPlayer knight) => RandomWalk();
}
