using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>Up onto the mount, along the town, and down again.</summary>
internal sealed class Riding(Cha_Control_House town, MainWalker walker)
{
    private const float RidingPace = 3, ClimbPace = 20, SaddleHeight = 2, CrouchSeconds = 0.3f, ClimbSeconds = 0.6f;
    /// <summary>A mount that waits shows itself half from the side.</summary>
    private const int SideView = 35;

    private static readonly Vector3 besideKnight = new(0, 0, 1.8f);

    private int moveSpeedInt, lastDir = SideView;

    public bool rideOn { get; private set; }

    /// <summary>Which way the mount turns when it stands.</summary>
    public Quaternion Facing => Maths.Euler(0, lastDir, 0);

    public void CallMount()
    {
        if (walker.Body.IsAlive() && !rideOn) town.dino.Jump(town.Centre - besideKnight, true);
    }

    /// <summary>Without a knight to carry, the mount goes home.</summary>
    public void Mount(SceneObject? saddle)
    {
        if (rideOn) return;
        if (!walker.Body.IsAlive() || saddle is null || town.mainKnightPlayer is not { } knight)
        {
            town.dino.ReturnJump();
            return;
        }
        KnightManager.Instance.SetRideKnightCode(knight.code);
        town.script_ui?.RideOn(true);
        walker.speedFactor = RidingPace;
        town.StartRoutine(TargetLocalPos(walker.Body, saddle, new(0, SaddleHeight, 0)));
    }

    public void Dismount()
    {
        if (!rideOn) return;
        rideOn = false;
        KnightManager.Instance.SetRideKnightCode(0);
        town.script_ui?.RideOn(false);
        walker.speedFactor = MainWalker.UsualPace;
        if (walker.Body is { } rider && rider.IsAlive())
        {
            walker.Animator?.Play("idle1");
            rider.SetParent(null);
            rider.LocalScale = Vector3.One;
            rider.Place(rider.Position with { Y = 0 }, Quaternion.Identity);
            walker.mainChaPos = rider.Position;
        }
        town.dino.ReturnJump();
    }

    /// <summary>Each frame, on foot too: notes the way that the knight goes, and keeps the mount's gait to its speed.</summary>
    public void KeepPace(float speed)
    {
        float way = walker.targetPos.X - walker.mainChaPos.X;
        if (speed > 0 && way != 0) lastDir = MathF.Sign(way) * SideView;
        if (!rideOn || (int)walker.moveSpeed == moveSpeedInt) return;
        moveSpeedInt = (int)walker.moveSpeed;
        town.dino.RunControl(walker.moveSpeed);
    }

    /// <summary>A leap onto the saddle.</summary>
    private IEnumerator TargetLocalPos(SceneObject rider, SceneObject saddle, Vector3 localPos)
    {
        town.SetStopControl(true);
        yield return Wait.Seconds(CrouchSeconds);
        rideOn = true;
        if (!rider.IsAlive() || walker.Body != rider)
        {
            // Sent away, or another one leads by now.
            town.SetStopControl(false);
            Dismount();
            yield break;
        }
        walker.Animator?.Play("ride_jump");
        walker.mainChaPos = town.dino.Object.Position;
        rider.SetParent(saddle);
        for (float climbed = 0; climbed < ClimbSeconds && rider.IsAlive(); climbed += Time.Delta)
        {
            rider.LocalPosition = Maths.MoveTowards(rider.LocalPosition, localPos, ClimbPace * Time.Delta);
            rider.LocalRotation = Quaternion.Slerp(rider.LocalRotation, Quaternion.Identity, MathF.Min(1, 5 * Time.Delta));
            yield return null;
        }
        if (rider.IsAlive()) (rider.LocalPosition, rider.LocalRotation) = (localPos, Quaternion.Identity);
        town.SetStopControl(false);
    }
}
