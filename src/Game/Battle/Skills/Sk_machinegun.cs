/*
 * Turns a gun to its knight's target and strikes in pulses through the base class, whose age also
 * times the clips. By default it shows "shoot" after 0.6 seconds, pulses from 0.8, folds after 4
 * and goes out after 4.5. SetBullet's record serves to find the target.
 */
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Skills;

/// <summary>A gun that builds itself up, keeps firing at its knight's target and folds away. Its clips are "creat", "shoot" and "destroy".</summary>
public sealed class Sk_machinegun : DamagePulse, IArmed
{
    private const float BuiltAt = 0.6f, Folds = 0.5f, TurnPace = 8;

    /// <summary>Its muzzles.</summary>
    public required ParticleSystem beam1, beam2;
    /// <summary>Seconds from its showing to its last shot.</summary>
    public float firesUntil = 4;

    private Cha_Control? knights;
    private ClipPlayer? clips;
    private bulletStat myBulletStat = new();
    private bool shooton;

    public Sk_machinegun() => (startdelay, hitrate) = (0.8f, 0.2f);

    public void SetBullet(bulletStat record) => myBulletStat = record;

    protected override void Wake()
    {
        base.Wake();
        (knights, clips) = (World.FindTag<Cha_Control>("Player"), GetComponent<ClipPlayer>());
    }

    protected override void Enabled()
    {
        base.Enabled();
        Fire(false, "creat");
    }

    protected override void Update()
    {
        base.Update();
        FollowTarget();
        if (age > firesUntil + Folds) Object.SetActive(false);
        else if (age > firesUntil && isPulsing)
        {
            StopPulses();
            Fire(false, "destroy");
        }
        else if (age > BuiltAt && isPulsing && !shooton) Fire(true, "shoot");
    }

    private void FollowTarget()
    {
        // Without a target it keeps its last facing.
        if (Quarry.Of(knights, myBulletStat) is not { } target) return;
        // The first turn tilts it to the drum's slope where it stands, the second swings it
        // towards the target on that slope.
        var facing = Maths.Euler(Drum.AngleOf(Object.Position), 0, 0) * Maths.Euler(0, Drum.Bearing(Object.Position, target.Front), 0);
        Object.Rotation = Maths.Lerp(Object.Rotation, facing, TurnPace * Time.Delta);
    }

    private void Fire(bool on, string clip)
    {
        // Update reads shooton so as not to start the "shoot" clip anew in each frame.
        shooton = beam1.IsEmitting = beam2.IsEmitting = on;
        clips?.Stop();
        clips?.Play(clip);
    }
}
