using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Thrusts that go through a whole row, and a charge of the horse along the road.</summary>
internal sealed class LanceKnightArts() : JobArts([Hues.Leaf, Hues.Sky, Hues.Gold], ParticleShape.Spark, 3, MostHits)
{
    private const int MostHits = 10, Afterimages = 8, Spears = 4;
    /// <summary>Degrees of drum a second.</summary>
    private const float ChargeSpeed = 24;
    private const float ChargeReach = 6, TrampleEvery = 0.06f, AfterimageEvery = 0.16f;
    private const float StabReach = 16, StabWidth = 6;
    /// <summary>Tiles of the flurry from one hit to the next: it strikes once.</summary>
    private const int StabEvery = 16;
    private const float HorseSize = 1.4f;

    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { penetration = true }, 1, new CapsuleCollider { Radius = 0.8f, Height = 6, Axis = 2 });
        Thrust(shot.AddPart("thrust"), HuesOf(level), Grown(level));
        return level > 2 ? shot.Particles(Motes(level)) : shot;
    }

    public override SceneObject Burst(int level)
    {
        var spears = new BulletEmitter { bullet = () => Spear(level), amount = Spears, delay = 0.08f, randomRegenY = 5, plusPosY = 1 };
        return Medley(new Act(Volley(spears)), new Act(Flurry(HuesOf(level)), Spot.Aimed));
    }

    public override SceneObject Ready() => Medley(new Act(base.Ready()), new Act(Horse.Arriving(new(-2.5f, 0, -2.5f), turn: -55)));

    protected override Act[] Strike()
    {
        var charge = StrikingPart(new Skill_Bullet { speed = ChargeSpeed, startPosY = 0 }, Column(ChargeReach), hits: new() { hitHigh = true });
        charge.Add(new DamagePulse { hitrate = TrampleEvery });
        var horse = Horse.Galloping(charge, HorseSize);
        horse.Solid(Weapons.RecipeOf("spear4")!, 2.6f, new(1.3f, 3.3f, 0.5f));
        charge.Particles(new()
        {
            Rate = 40, Life = 0.45f, Speed = 6, Spread = 70, Size = 1.5f, Area = new(1, 0, 1), Shape = ParticleShape.Smoke,
            Colours = [Hues.Sand.Core, Hues.Sand.Main.Fade(0)],
        });
        var afterimages = Enumerable.Range(1, Afterimages)
            .Select(i => new Act(Afterimage(), Spot.Aimed) { Delay = i * AfterimageEvery, Beyond = (i - 1) * AfterimageEvery * ChargeSpeed });
        return [new(charge, Spot.Aimed), .. afterimages];
    }

    private SceneObject Spear(int level)
    {
        var reach = new CapsuleCollider { Radius = 1.2f, Height = 6, Axis = 2 };
        var shot = Shot(new Bullet_ally_delay { penetration = true, scaleSpeed = 6 }, 1, reach);
        shot.Solid(Weapons.RecipeOf("spear" + level)!, 1.8f);
        Thrust(shot, HuesOf(level), Grown(level));
        shot.Light(Sheen.Tube(1, HuesOf(level).Fade, 8, 0.5f, 0.1f), 0.7f).Add<Bullet_spear_Dash>();
        return shot;
    }

    /// <summary>Quick thrusts at what stands close.</summary>
    private static SceneObject Flurry(Hues colours)
    {
        var flurry = StrikingPart(null, new BoxCollider { Size = new(StabWidth, 8, StabReach), Offset = new(0, 1, StabReach / 2) });
        var card = flurry.Picture(GroundMark.Square, Flipbooks.Thrusts);
        (card.LocalPosition, card.LocalScale) = (new(0, 1.8f, StabReach / 2 + 1), new(StabWidth / 2, 1, StabReach / 2));
        card.GetComponent<MeshRenderer>()!.Material.Tint = colours.Main;
        flurry.Add(new Ef_rapidstab { sheet = card.Add(new Ef_ani_loop_simple { framesPerSecond = 30 }), showtime = 0, damagerate = StabEvery });
        return flurry;
    }

    private static SceneObject Afterimage()
    {
        var image = new SceneObject("afterimage");
        image.Add(new Mirage { startscale = new(HorseSize), bouncescale = new Vector3(1, 1, 1.3f) * HorseSize, speed = 5 });
        Horse.Ghost(image, Hues.Sky.Main.Fade(0.28f), 0.45f);
        return image;
    }

    /// <summary>A spearhead of light with a long tail.</summary>
    private static void Thrust(SceneObject whole, Hues colours, float size) =>
        whole.Light(Sheen.Tube(6 * size, new(colours.Main.Fade(0), colours.Main.Fade(0.7f), colours.Deep, colours.Main, colours.Core, colours.Main), 8, 0.05f, 0.2f, 0.45f, 0.75f, 0), 1, new(0, 0, -3.5f * size));
}
