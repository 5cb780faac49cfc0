using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Hovers over the knights with a set of swords, and sends one at each monster that comes into its reach.</summary>
/// <param name="count">Of its swords.</param>
public abstract class SpiritSword(int count) : Component, IArmed
{
    private const float PlaceEvery = 0.2f, TurnPace = 3;

    /// <summary>Makes one sword; it bears a <see cref="SpiritBlade"/> and a <see cref="Skill_stat"/>.</summary>
    public required Func<SceneObject> sword;
    public float height;
    /// <summary>How often it sends a sword before it goes.</summary>
    public int launches;
    /// <summary>Seconds after a launch until it looks out again, and how long it then waits for another monster before the same will do.</summary>
    public float pause, patience = 1;

    private readonly List<SpiritBlade> swords = [];
    private bulletStat myBulletStat = new();
    private Cha_Control? knights;
    private Collider? mycollider;
    private SceneObject? cha1, oldtarget;
    private int creatindex, hitcount;
    private float start_delay;
    private bool homing;

    public void SetBullet(bulletStat record)
    {
        myBulletStat = record;
        if (!record._isEnemyBullet) return;
        Object.Layer = Layers.EnemyKnightShot;
        cha1 = knights?.GetKnight(record._chaIndex);
    }

    /// <summary>Puts a sword where it begins.</summary>
    protected abstract void Place(SpiritBlade blade, int index);

    protected override void Wake()
    {
        (cha1, mycollider) = (World.FindTag("Player"), GetComponent<Collider>());
        knights = cha1?.GetComponent<Cha_Control>();
    }

    protected override void Enabled()
    {
        (start_delay, creatindex, hitcount, homing, oldtarget) = (0, 0, 0, false, null);
        if (mycollider is not null) mycollider.IsOn = false;
    }

    protected override void Disabled()
    {
        foreach (var blade in swords) blade.FinishSword();
    }

    protected override void Destroyed()
    {
        foreach (var blade in swords) blade.Object.Destroy();
    }

    protected override void Update()
    {
        if (!cha1.IsAlive() || knights?.stageFinish == true)
        {
            Object.SetActive(false);
            return;
        }
        Object.Place(cha1.Position + new Vector3(0, height, 0), Maths.Lerp(Object.Rotation, cha1.Rotation, TurnPace * Time.Delta));
        start_delay += Time.Delta;
        if (creatindex < count) PlaceNext();
        else Hunt();
    }

    protected override void TriggerEnter(Collider own, Collider other)
    {
        if (homing || other.Object.Layer == Layers.Hurdle || other.Object == oldtarget) return;
        swords[hitcount++ % count].FireSword(oldtarget = other.Object);
        (start_delay, homing, own.IsOn) = (0, true, false);
    }

    private void PlaceNext()
    {
        if (start_delay <= PlaceEvery) return;
        start_delay = 0;
        if (creatindex == swords.Count)
        {
            var made = Templates.Create(sword)!;
            made.GetComponent<Skill_stat>()!.SetBullet(myBulletStat);
            swords.Add(made.GetComponent<SpiritBlade>()!);
        }
        var blade = swords[creatindex];
        blade.Object.SetActive(false);
        blade.myparent = Object;
        Place(blade, creatindex++);
        blade.Object.SetActive(true);
    }

    private void Hunt()
    {
        if (start_delay <= pause) return;
        if (hitcount >= launches)
        {
            Object.SetActive(false);
            return;
        }
        if (start_delay > pause + patience) oldtarget = null;
        homing = false;
        Skill_stat.Pulse(mycollider);
    }
}
