/*
 * Carries the main knight up onto the mount dino and back to the ground. RideOn(true) only starts
 * the coroutine TargetLocalPos, which turns rideOn true after 0.3 seconds, hangs the knight on the
 * saddle and moves it there; RideOn(false) undoes this at once and sends the mount home. While
 * rideOn holds, Mover is the mount's object and Stride calls Spur.
 */
namespace Drumroad.Game.House.Town;

/// <summary>Up onto the mount, and down again.</summary>
public sealed partial class Cha_Control_House
{
    private const float RidingPace = 3, ClimbPace = 20, SaddleHeight = 2;
    /// <summary>A mount that waits shows itself half from the side.</summary>
    private const int SideView = 35;

    public RidePet_House? dino;

    private bool rideOn;
    private int moveSpeedInt, lastDir = SideView;

    /// <summary>Mounts the main knight on a saddle, or lets it get off. Without a knight to carry, the mount goes home.</summary>
    public void RideOn(bool _on, SceneObject? _target = null)
    {
        // Asking for the state already held does nothing, so SelectMainKnight and ReleaseMainCha
        // can call RideOn(false) without asking first.
        if (_on == rideOn || dino is null) return;
        if (_on)
        {
            if (!mainCha.IsAlive() || _target is null || mainKnightPlayer is null)
            {
                dino.ReturnJump();
                return;
            }
            KnightManager.Instance.SetRideKnightCode(mainKnightPlayer.code);
            script_ui?.RideOn(true);
            speedFactor = RidingPace;
            StartRoutine(TargetLocalPos(_target, new(0, SaddleHeight, 0)));
            return;
        }
        rideOn = false;
        KnightManager.Instance.SetRideKnightCode(0);
        script_ui?.RideOn(false);
        speedFactor = UsualPace;
        if (mainCha.IsAlive())
        {
            mainAnim?.Play("idle1");
            // Unparented first, so that scale and place no longer count from the saddle.
            mainCha.SetParent(null);
            mainCha.LocalScale = Vector3.One;
            mainCha.Place(mainCha.Position with { Y = 0 }, Quaternion.Identity);
            mainChaPos = mainCha.Position;
        }
        dino.ReturnJump();
    }

    private void Spur()
    {
        // Only a change of the whole number reaches the mount: from 3.2 to 3.7 nothing is sent, at
        // 4.1 the exact speed is.
        if ((int)moveSpeed == moveSpeedInt) return;
        moveSpeedInt = (int)moveSpeed;
        dino!.RunControl(moveSpeed);
    }

    /// <summary>A leap onto the saddle.</summary>
    private IEnumerator TargetLocalPos(SceneObject saddle, Vector3 localPos)
    {
        if (!mainCha.IsAlive()) yield break;
        disableControl = true;
        var rider = mainCha;
        yield return Wait.Seconds(0.3f);
        // Set before the check below, because RideOn(false) returns at once while rideOn is false.
        rideOn = true;
        if (!rider.IsAlive() || mainCha != rider || dino is null)
        {
            // Sent away, or another one leads by now.
            disableControl = false;
            RideOn(false);
            yield break;
        }
        mainAnim?.Play("ride_jump");
        mainChaPos = dino.Object.Position;
        rider.SetParent(saddle);
        for (float climbed = 0; climbed < 0.6f && rider.IsAlive(); climbed += Time.Delta)
        {
            rider.LocalPosition = Maths.MoveTowards(rider.LocalPosition, localPos, ClimbPace * Time.Delta);
            rider.LocalRotation = Quaternion.Slerp(rider.LocalRotation, Quaternion.Identity, MathF.Min(1, 5 * Time.Delta));
            yield return null;
        }
        // Slerp only nears its goal, so the exact seat is set at the end.
        if (rider.IsAlive()) (rider.LocalPosition, rider.LocalRotation) = (localPos, Quaternion.Identity);
        disableControl = false;
    }
}
