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
    private SceneObject? rider;
    private Routine? climb;

    public bool rideOn => rider is not null;

    /// <summary>Which way the mount turns when it stands.</summary>
    public Quaternion Facing => Maths.Euler(0, lastDir, 0);

    /// <summary>Nobody rides out of a film, from an errand or off a stage.</summary>
    private bool HasTime => walker.Body.IsAlive() && walker.targetObj is null && !town.IsCinemaOn();

    public void CallMount()
    {
        if (HasTime && !rideOn) town.dino.Jump(town.Centre - besideKnight, true);
    }

    /// <summary>The mount has come. Without a knight that has time for it, it goes home.</summary>
    public void Mount(SceneObject? saddle)
    {
        if (rideOn) return;
        if (!HasTime || saddle is null || town.mainKnightPlayer is not { } knight)
        {
            town.dino.ReturnJump();
            return;
        }
        rider = walker.Body!;
        KnightManager.Instance.SetRideKnightCode(knight.code);
        town.hub?.RideOn(true);
        (walker.speedFactor, walker.mainChaPos) = (RidingPace, town.dino.Object.Position);
        walker.Animator!.SetFloat("Move_speed", 0);
        town.Locks |= StripLock.Saddle;
        climb = town.StartRoutine(TargetLocalPos(rider, saddle, new(0, SaddleHeight, 0)));
    }

    public void Dismount()
    {
        if (rider is not { } knight) return;
        rider = null;
        climb?.Stop();
        town.Locks &= ~StripLock.Saddle;
        KnightManager.Instance.SetRideKnightCode(0);
        town.hub?.RideOn(false);
        walker.speedFactor = MainWalker.UsualPace;
        if (knight.IsAlive())
        {
            knight.GetComponent<Animator>()!.Play("idle1");
            knight.SetParent(null);
            knight.LocalScale = Vector3.One;
            knight.Place(knight.Position with { Y = 0 }, Quaternion.Identity);
            walker.mainChaPos = knight.Position;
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
        yield return Wait.Seconds(CrouchSeconds);
        walker.Animator?.Play("ride_jump");
        rider.SetParent(saddle);
        for (float climbed = 0; climbed < ClimbSeconds; climbed += Time.Delta)
        {
            rider.LocalPosition = Maths.MoveTowards(rider.LocalPosition, localPos, ClimbPace * Time.Delta);
            rider.LocalRotation = Quaternion.Slerp(rider.LocalRotation, Quaternion.Identity, MathF.Min(1, 5 * Time.Delta));
            yield return null;
        }
        (rider.LocalPosition, rider.LocalRotation) = (localPos, Quaternion.Identity);
        town.Locks &= ~StripLock.Saddle;
    }
}
