using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Team;

/// <summary>Steering a mount. It brings the mount along.</summary>
public sealed class Input_Riding : SteeringInput
{
    private RidePet? mount;

    protected override bool ScreensTakeTouch => false;

    public void StageFinish() => mount?.MoveStop();

    protected override void Start()
    {
        base.Start();
        mount = Templates.Create("dino_ride")?.GetComponent<RidePet>();
        if (mount is null) return;
        script_cha.RideTarget(mount.Object, mount.RideOn());
        script_cha.MarkOn(true);
        mount.Jump();
    }

    protected override void Update()
    {
        base.Update();
        script_cha.SetMainAllyPosX(mainAllyPosX);
    }

    protected override void Search() { }
    protected override bool Grip() => true;
    protected override void Steer(float x) { }
    protected override void LetGo() { }
}
