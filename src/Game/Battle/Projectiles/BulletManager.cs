using Drumroad.Game.Art.Effects;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Owns all shots of monsters. They are hidden and flown again, never destroyed.</summary>
public sealed partial class BulletManager : Component
{
    private const string Folder = "BulletEnemy/";
    private const int Explosion = -1, Meteor = -10, Finish = 999;
    private const float FinishWidth = 9;
    private static readonly Vector3 unused = new(0, 400, 0);

    private readonly List<bulletStat> bullets = [];
    private bool isMapChild;
    private SceneObject? spawn, pt_ground;
    private AimingArm? raidArm;

    /// <summary>Whether the places where shots will land show an aiming mark, or only a shadow.</summary>
    public void BulletShadowOn(bool on) => GroundMark.Show(on);

    /// <summary>From now on, new shots ride on the drum.</summary>
    public void SetMapChild() => isMapChild = true;

    /// <summary>Makes the first shot of a model before the fight needs it.</summary>
    public void BulletResourceLoader(int meshIndex)
    {
        if (!bullets.Exists(b => b._meshIndex == meshIndex)) Make(meshIndex);
    }

    /// <summary>A free shot of a model, hidden and reserved for the caller, who fills, places and shows it.</summary>
    public bulletStat SelectEnemyBullet(int meshIndex)
    {
        foreach (var entry in bullets)
        {
            if (entry._meshIndex != meshIndex || entry._fire) continue;
            entry._fire = true;
            return entry;
        }
        var made = Make(meshIndex);
        made._fire = true;
        return made;
    }

    public void EnemyBulletExplode(Vector3 pos, int bulletIndex) => Explode(pos, bullets[bulletIndex], 1);
    public void EnemyBulletExplodeBig(Vector3 pos, int bulletIndex) => Explode(pos, bullets[bulletIndex], 2);

    public void RegenMeteo(Vector3 start, int power, short attribute) => Release(Meteor, start, Quaternion.Identity, power, attribute);

    /// <summary>A shot that nobody survives, when the time is up.</summary>
    public void RegenFinishBullet(int power, short attribute) =>
        Release(Finish, new(Chance.Range(-FinishWidth, FinishWidth), -9, 40), Maths.Euler(0, 180, 0), power, attribute);

    public void SetDummyRaidBullet(AimingArm arm) => raidArm = arm;

    public void ShowGroundEffect(Vector3 pos)
    {
        if (!pt_ground.IsAlive()) pt_ground = Templates.Create(Folder + "pt_ground", spawn);
        if (pt_ground is null) return;
        pt_ground.SetActive(false);
        pt_ground.Place(pos, Quaternion.Identity);
        pt_ground.SetActive(true);
    }

    /// <summary>Wipes all shots off the road, each in its own way. What a pattern still fires comes none the less.</summary>
    public void EraseAllBullet()
    {
        for (int i = 0; i < bullets.Count; i++)
            if (bullets[i]._trans is { IsActive: true } shot) shot.GetComponent<EnemyBullet>()?.Erase();
    }

    /// <summary>A shot has touched something; true when that ends it.</summary>
    public bool BulletHit(int bulletIndex, SceneObject target)
    {
        var entry = bullets[bulletIndex];
        return target.Layer switch
        {
            Layers.DodgeSensor => target.GetComponent<ColliderTrigger>()?.BulletHit(entry) == true,
            Layers.Knight when target.GetComponent<Cha_Animator_Receiver>()?.BulletHit(entry) != true => false,
            _ => !entry._explode && !entry._penetration,
        };
    }

    public void BulletFireOff(int index) => bullets[index]._fire = false;

    protected override void Wake()
    {
        spawn = World.FindTag("Respawn");
        BulletShadowOn(Preferences.GetInt("crossHair", 1) > 0);
    }

    private void Explode(Vector3 pos, bulletStat source, float scale)
    {
        var blast = SelectEnemyBullet(Explosion);
        blast._trans!.LocalScale = new(scale);
        Release(blast, pos, Quaternion.Identity, source._damage, source._attribute);
    }

    private void Release(int meshIndex, Vector3 pos, Quaternion turn, int power, short attribute) =>
        Release(SelectEnemyBullet(meshIndex), pos, turn, power, attribute);

    private static void Release(bulletStat shot, Vector3 pos, Quaternion turn, int power, short attribute)
    {
        (shot._damage, shot._attribute) = (power, attribute);
        shot._trans!.Place(pos, turn);
        shot._trans.SetActive(true);
    }

    private bulletStat Make(int meshIndex)
    {
        string name = meshIndex switch { Explosion => "explode", Meteor => "meteo", Finish => "finishBullet", _ => "bulletEnemy" + meshIndex };
        var shot = Templates.TryCreate(Folder + name) ?? Templates.Create(Folder + "bulletEnemy0")!;
        shot.SetActive(false);
        shot.Position = unused;
        if (meshIndex == Explosion || meshIndex != Meteor && meshIndex != Finish && isMapChild) shot.SetParent(spawn);
        var relay = shot.GetComponent<Bullet_Stat>()!;
        relay.SetIndex(bullets.Count, this);
        var entry = new bulletStat
        {
            _meshIndex = meshIndex, _trans = shot, _explode = meshIndex == Explosion, _isFatal = meshIndex == Finish, _penetration = relay.penetration,
        };
        bullets.Add(entry);
        return entry;
    }
}
