using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Effects;

/// <summary>The shared effects of a battle, shown by number, and the splashes. Of each effect there is one: a new call takes it away from the last.</summary>
public sealed class EffectManager : Component
{
    private static readonly string?[] templates = [null, "explode", "lightning", "fog_explode", null, "groundBreak", null, null, "dustUp", null, "pt_dead"];

    private readonly List<SceneObject> splashes = [];
    private SceneObject?[] effects = [];
    private SceneObject? ef_spawn_ally;
    private bool summonEfOn_ally;

    /// <summary>1 explosion, 2 lightning, 3 burst of fog, 5 broken ground, 8 dust, 10 a death. Others show nothing.</summary>
    public void EffectOn(int index, Vector3 pos)
    {
        if ((uint)index >= effects.Length || effects[index] is not { } effect) return;
        effect.SetActive(false);
        effect.Position = index switch
        {
            1 => pos + new Vector3(0, 2, -1),
            5 => Drum.Surface(pos),
            10 => pos + new Vector3(0, 2, 0),
            _ => pos,
        };
        if (index == 5) effect.SetParent(World.FindTag("Respawn")).Up = Drum.Up(pos);
        effect.SetActive(true);
    }

    /// <summary>For a second, whatever comes near a place is struck.</summary>
    public void SplashOn(bulletStat bullet, Vector3 pos)
    {
        var splash = splashes.Find(s => !s.IsActive);
        if (splash is null)
        {
            if (Templates.Create("Ef/empty_splash") is not { } made) return;
            splashes.Add(splash = made);
        }
        splash.GetComponent<Bullet_ally_plant>()!.SetBullet(bullet);
        splash.Position = pos;
        splash.SetActive(true);
    }

    /// <summary>Where an ally appears. Several in one frame take turns.</summary>
    public void EfOnSummon_Ally(Vector3 pos) => StartRoutine(SummonAlly(pos));

    protected override void Wake()
    {
        effects = [.. templates.Select(name => name is null ? null : Templates.Create("Ef/" + name)?.SetActive(false))];
        foreach (var effect in effects.OfType<SceneObject>()) effect.Layer = Layers.ShotFigure;
    }

    private IEnumerator SummonAlly(Vector3 pos)
    {
        while (summonEfOn_ally) yield return null;
        summonEfOn_ally = true;
        ef_spawn_ally ??= Templates.Create("Ef/pt_spawn_ally");
        if (ef_spawn_ally is not null)
        {
            ef_spawn_ally.Position = pos;
            ef_spawn_ally.GetComponent<ParticleSystem>()?.Play();
        }
        yield return null;
        summonEfOn_ally = false;
    }
}
