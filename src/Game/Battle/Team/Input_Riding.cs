/*
 * Creates a mount at the start and seats the main knight on it, then in each update hands the
 * steered line to the knights and has the mount turn into curves.
 */
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Team;

/// <summary>Steering a mount. It brings the mount along.</summary>
public sealed class Input_Riding : SteeringInput
{
    /// <summary>Led further aside than this, the mount throws itself into the curve.</summary>
    private const float Swerve = 1;

    private RidePet? mount;
    private int curve;

    protected override bool ScreensTakeTouch => false;

    public void StageFinish() => mount?.MoveStop();

    protected override void Start()
    {
        base.Start();
        mount = Templates.Create("dino_ride")?.GetComponent<RidePet>();
        if (mount is null) return;
        knights.RideTarget(mount.Object, mount.RideOn());
        knights.MarkOn(true);
        mount.Jump();
    }

    protected override void Update()
    {
        base.Update();
        // Steer is empty here, so this is where the line is passed on, with or without a mount.
        knights.SetMainAllyPosX(mainAllyPosX);
        if (mount is not null && knights.GetControlEnable()) Lean(mount);
    }

    protected override void Search() { }
    protected override bool Grip() => true;
    protected override void Steer(float x) { }
    protected override void LetGo() { }

    private void Lean(RidePet animal)
    {
        float aside = mainAllyPosX - animal.Object.Position.X;
        int side = MathF.Abs(aside) > Swerve ? MathF.Sign(aside) : 0;
        // Turns only when a new curve begins: asides of 0.5, 2, 3 and -2 give sides 0, 1, 1 and
        // -1, so it turns at the second and the fourth.
        if (side != 0 && side != curve) animal.TurnAni(isRight: side > 0);
        curve = side;
    }
}
