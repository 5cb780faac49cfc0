/*
 * MagicStart lifts the object, fixes its axis and sets it startPosZ degrees ahead. Update then
 * waits out startDelay and carries it about that axis until 50 more degrees are flown, 1.25
 * seconds at speed 40. After that it hides and stays at rest until the next MagicStart.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>Sweeps along the road.</summary>
public sealed class Skill_Bullet : SkillObject
{
    private const int range = 50;
    private static readonly Vector3 parking = new(0, 60, 0);

    /// <summary>Degrees of drum a second.</summary>
    public float speed = 40;
    public float startDelay;
    /// <summary>Degrees of drum ahead of the caster, and how high above it, it starts.</summary>
    public int startPosZ, startPosY = 2;
    public int startRotationZ;
    /// <summary>Rides on the drum.</summary>
    public bool plant;

    private float flown, wait;
    private bool fire;
    private Vector3 axis;

    public override void MagicStart()
    {
        (flown, wait, fire) = (0, startDelay, true);
        Object.Position += Object.Up * startPosY;
        // Taken once, and before startRotationZ replaces the rotation: TravelAxis follows the
        // facing, so a later reading could change the course.
        axis = TravelAxis;
        Drum.Carry(Object, axis, startPosZ);
        if (startRotationZ >= 1) Object.Rotation = Maths.Euler(0, 0, startRotationZ);
    }

    protected override void Wake()
    {
        base.Wake();
        if (plant && World.FindTag("Respawn") is { } world) Object.SetParent(world);
    }

    protected override void Update()
    {
        if (!fire) return;
        if (wait > 0)
        {
            wait -= Time.Delta;
            return;
        }
        if (flown >= range)
        {
            fire = false;
            Object.Position = parking;
            Object.SetActive(false);
            return;
        }
        flown += speed * Time.Delta;
        Drum.Carry(Object, axis, speed * Time.Delta);
    }
}
