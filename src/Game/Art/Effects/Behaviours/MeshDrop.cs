/*
 * Moves its object by hand from the call of DropOn until a bounce is too weak, and then hides it.
 * Update works on mypos and writes it back each frame, so other changes of position are lost
 * meanwhile.
 */
namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Lets go of something: it hops up, falls, bounces and is gone.</summary>
public sealed class MeshDrop : Component
{
    private const float Hop = 20, Pull = 70, Bounce = -0.4f, WeakestBounce = 4;

    /// <summary>The height of the ground.</summary>
    public int groundPosY;

    private Vector3 mypos;
    /// <summary>
    /// Holds x and z; its Y is the world's z.
    /// </summary>
    private Vector2 targetPos;
    private float dy;
    private int rot;
    private bool dropOn;

    public void DropOn()
    {
        (dropOn, dy, mypos) = (true, Hop, Object.Position);
        rot = Chance.Range(-500, 500);
        targetPos = new(mypos.X + Chance.Range(1f, 1.5f), mypos.Z);
        Object.Rotation = Maths.Euler(Chance.Range(0f, 360f), Chance.Range(0f, 360f), Chance.Range(0f, 360f));
    }

    protected override void Update()
    {
        if (!dropOn) return;
        if (mypos.Y < groundPosY)
        {
            dy *= Bounce;
            mypos.Y = groundPosY;
            // A landing at speed 20 rebounds with 8 and goes on; one below 10 gives less than 4
            // and ends the drop.
            if (dy < WeakestBounce)
            {
                dropOn = false;
                Object.SetActive(false);
            }
        }
        else
        {
            dy -= Pull * Time.Delta;
            mypos.Y += dy * Time.Delta;
            // Covers a share of the remaining way each frame, so the drift slows down near its
            // goal; the cap at 1 keeps a long frame from overshooting.
            var aside = Vector2.Lerp(new(mypos.X, mypos.Z), targetPos, MathF.Min(2 * Time.Delta, 1));
            (mypos.X, mypos.Z) = (aside.X, aside.Y);
        }
        Object.Position = mypos;
        Object.Rotate(0, rot * Time.Delta, 0);
    }
}
