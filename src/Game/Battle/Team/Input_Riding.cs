using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Battle.Team;

/// <summary>Steering a mount. It brings the mount along.</summary>
public sealed class Input_Riding : SteeringInput
{
    private SceneObject? mount;

    protected override bool ScreensTakeTouch => false;

    public void StageFinish() => mount?.SendMessage("MoveStop");

    protected override void Start()
    {
        base.Start();
        mount = Templates.Create("dino_ride");
        if (mount is null) return;
        script_cha.RideTarget(mount, mount.Find("seat") ?? mount);
        script_cha.MarkOn(true);
        mount.SendMessage("Jump");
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
