/*
 * Carries the held shield out along the drum and back to the hand. SetBullet must come first,
 * since it records the hand and the normal size; MagicStart then takes the shield, and Update runs
 * FlyOut until the speed is spent and FlyBack until the hand is reached. For the flight the shield
 * is a child of this object, so that it moves, spins and grows with it.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Throws the shield out of the knight's left hand; it grows, mows everything down and comes back.</summary>
public sealed class Boomerang : Striker, ICast, IEndsWithKnight
{
    private const float Pace = 60, Spin = -2000, Caught = 2;

    private enum Throw { None, Out, Back }

    public bool explode;

    private Throw throwOn;
    private float speedShoot;
    private Vector3 rotAxis, originScale = Vector3.One;
    private SceneObject? shield, myParent;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        record._explode = explode;
        myParent = knights?.GetLeftHandDummy(record._chaIndex);
        originScale = Object.LocalScale;
        Object.SetActive(false);
    }

    public void MagicStart()
    {
        // Nothing happens while a throw is under way, or when the hand is gone or empty. The
        // hand's first child is taken for the shield.
        if (throwOn != Throw.None || !myParent.IsAlive() || myParent.Children is not [var held, ..]) return;
        throwOn = Throw.Out;
        shield = held;
        Object.Position += new Vector3(0, 2, 0);
        Take(shield, Object);
        Object.SetParent(null);
        speedShoot = Pace;
        // Worked out before Up is changed below, which turns the object and its Forward with it.
        // For a throw along +Z the axis is +X.
        rotAxis = Vector3.Cross(Vector3.UnitY, Object.Forward);
        Object.Up = new(5, 1, 0);
    }

    /// <summary>Its knight has fallen, and the shield with it.</summary>
    public void Dead() => Object.Destroy();

    protected override void Update()
    {
        if (throwOn == Throw.None) return;
        if (throwOn == Throw.Out) FlyOut();
        else if (!FlyBack()) return;
        Object.Rotate(Spin * Time.Delta, 0, 0);
    }

    private void FlyOut()
    {
        if (speedShoot < 0)
        {
            (throwOn, speedShoot) = (Throw.Back, 0);
            return;
        }
        // Speed falls from 60 to 0 in about one second; once it is below 0, the next frame turns
        // the throw round.
        speedShoot -= Pace * Time.Delta;
        Drum.Carry(Object, rotAxis, Time.Delta * speedShoot);
        Object.LocalScale = Maths.Lerp(Object.LocalScale, 2 * originScale, 5 * Time.Delta);
    }

    /// <summary>False once the shield is back in the hand.</summary>
    private bool FlyBack()
    {
        if (myParent.IsAlive())
        {
            speedShoot += Pace * Time.Delta;
            // The axis is taken anew each frame, so the shield follows a knight that moves.
            Drum.Carry(Object, Vector3.Cross(Vector3.UnitY, myParent.Position - Object.Position), Time.Delta * speedShoot);
            Object.LocalScale = Maths.Lerp(Object.LocalScale, originScale, Time.Delta);
            // Only the distance along Z counts, so a gap to the side does not delay the catch.
            if (MathF.Abs(Object.Position.Z - myParent.Position.Z) >= Caught) return true;
            // Set outright, because the gradual shrinking above may not have finished.
            Object.LocalScale = originScale;
            if (shield.IsAlive()) Take(shield, myParent);
        }
        // Also reached when the hand is gone; the shield then stays under this object.
        throwOn = Throw.None;
        Object.SetActive(false);
        return false;
    }

    private static void Take(SceneObject shield, SceneObject holder)
    {
        var scale = shield.LocalScale;
        shield.SetParent(holder, keepWorldPose: false);
        shield.LocalScale = scale;
    }
}
