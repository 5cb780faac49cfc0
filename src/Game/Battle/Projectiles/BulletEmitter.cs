using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Fires a volley of its own shots, one after the other. It hides when the last one is out.</summary>
public sealed class BulletEmitter : Component, IArmed, ICast, IEndsWithKnight
{
    private static readonly Vector3 parking = new(0, 700, 0);

    /// <summary>Makes one of its shots.</summary>
    public Func<SceneObject>? bullet;
    /// <summary>Seconds before each shot.</summary>
    public float delay = 0.5f;
    public int amount = 5;
    /// <summary>How high above the knight the shots start.</summary>
    public int plusPosY = 2;
    /// <summary>Above 0, the shots start in pairs: the first below this height, each next one lower and wider.</summary>
    public int randomRegenY;
    /// <summary>Above 0, the shots start anywhere up to so far aside.</summary>
    public int randomPosX;
    /// <summary>The shots start in an arch that stands where the emitter does.</summary>
    public bool arrange;
    /// <summary>Whither they go: anywhere ahead, to a line on the road, at the target, or by turns to both sides.</summary>
    public bool randomTarget, randomTargetRange, randomTargetInside;
    public int sideShootAngle;
    /// <summary>Above 0, while there is a target, the shots fan out over it instead, so far to either side.</summary>
    public float aimSpread;
    /// <summary>Shown where each shot starts.</summary>
    public SceneObject? summonParticle;

    private readonly List<SceneObject> bullets = [];
    private SceneObject? myParent;
    private Cha_Control? knights;
    private bulletStat myBulletStat = new();

    private bool isEnemy => myBulletStat._isEnemyBullet;

    public void SetBullet(bulletStat record)
    {
        if (!arrange) myParent = knights?.GetKnight(record._chaIndex);
        foreach (var shot in bullets)
        {
            shot.SetBullet(record);
            shot.SetActive(false);
        }
        myBulletStat = record;
        if (isEnemy) Object.Layer = Layers.EnemyKnightShot;
        Object.SetActive(false);
    }

    public void MagicStart()
    {
        Object.Position += new Vector3(0, plusPosY, 0);
        StartRoutine(Volley());
    }

    public void DestroyObj()
    {
        foreach (var shot in bullets) shot.Destroy();
        Object.Destroy();
    }

    /// <summary>Its knight has fallen.</summary>
    public void Dead() => DestroyObj();

    protected override void Wake()
    {
        knights = World.FindTag<Cha_Control>("Player");
        if (bullet is null) return;
        for (int i = 0; i < amount; i++)
        {
            var shot = Templates.Create(bullet)!;
            shot.Position = parking;
            bullets.Add(shot);
        }
    }

    private IEnumerator Volley()
    {
        for (int i = 0; i < bullets.Count; i++)
        {
            var shot = bullets[i];
            if (!shot.IsAlive()) continue;
            shot.SetActive(false);
            yield return Wait.Seconds(delay);

            float lean = 0;
            var from = From(i, ref lean);
            if (Maths.LookRotation(Aimed(i, from) ?? Way(from, lean), Vector3.UnitY) is { } turn) shot.Rotation = turn;
            if (summonParticle.IsAlive())
            {
                summonParticle.SetActive(false);
                summonParticle.Position = from - Object.Forward * 5;
                summonParticle.SetActive(true);
            }
            shot.Position = from;
            shot.SetActive(true);
        }
        Object.SetActive(false);
    }

    private Vector3 From(int i, ref float lean)
    {
        var place = Object.Position;
        if (randomRegenY >= 1)
        {
            lean = (i % 2 == 0 ? 1 : -1) * (i / 2) * 2;
            return place + new Vector3(lean, randomRegenY - 2 * (i / 2 + 1), 0);
        }
        if (randomPosX > 0) return place + new Vector3(Chance.Range((float)-randomPosX, randomPosX), 0, 0);
        if (arrange)
        {
            int aside = 2 * i - amount;
            return place + new Vector3(aside, 8 - 0.5f * Math.Abs(aside), 0);
        }
        // Taken now, so that the shots keep to a knight that moves.
        return (myParent.IsAlive() ? myParent : Object).Position + new Vector3(0, plusPosY, 0);
    }

    private Vector3? Aimed(int i, Vector3 from)
    {
        if (aimSpread <= 0 || Quarry.Of(knights, myBulletStat) is not { } target) return null;
        float aside = aimSpread * (2f * i / Math.Max(amount - 1, 1) - 1);
        return Ahead(target.Front.X + aside - from.X, MathF.Abs(target.Front.Z - from.Z), 5);
    }

    private Vector3 Way(Vector3 from, float lean)
    {
        if (randomTarget) return Ahead(Chance.Range((float)-amount, amount), 15, 5);
        if (randomTargetRange)
        {
            int x = Chance.Range(-9, 9);
            return (isEnemy ? new Vector3(x, 5, 0) : new(x, 0, 30)) - from;
        }
        if (randomTargetInside)
        {
            if (knights?.GetTargetObj(myBulletStat._chaIndex) is not { } target) return Ahead(0, 15, 5);
            return (target.Position - from) with { Y = isEnemy ? 5 : 0 };
        }
        if (sideShootAngle != 0)
        {
            var way = Ahead(sideShootAngle, 15, 5);
            sideShootAngle = -sideShootAngle;
            return way;
        }
        return Ahead(-0.1f * lean, 5, 1.6f);
    }

    /// <summary>The other side's shots come towards the player, and from a little higher.</summary>
    private Vector3 Ahead(float x, float z, float rise) => isEnemy ? new(x, rise, -z) : new(x, 0, z);
}
