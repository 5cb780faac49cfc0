/*
 * Builds the gunner's tracer, rocket, gun and beam. Shot, Rocket and Gun take their colours from
 * the rank, while Beam is gold throughout. Gun carries its own clips for appearing, firing and
 * vanishing, and hands back two muzzle systems that stay silent until the caller plays them. Beam
 * and the muzzles tilt by the same Dip, so that light and bullets keep to the curved road.
 */
using Drumroad.Game.Art.Effects.Behaviours;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class GunnerArts
{
    /// <summary>Degrees by which a straight line dips to follow the curve of the road.</summary>
    private const float Dip = 9;

    public static JobStyle Style { get; } = new([Hues.Fire, Hues.Sky, Hues.Violet], ParticleShape.Bolt, 6);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        var heat = new Ramp(colours.Main.Fade(0), colours.Main.Fade(0.7f), colours.Main, colours.Core, colours.Core);
        // The widths run from the thin, clear tail to the closed nose. At size 1 the tube is 7
        // long and starts 5.5 behind the origin, so 1.5 of it leads.
        var tracer = Sheen.Tube(7 * rank.Size, heat, 8, 0.04f, 0.16f, 0.32f, 0.36f, 0);
        shot.AddPart("figure").Light(tracer, 1, new(0, 0, -5.5f * rank.Size));
        return shot.Impact(colours, 2.4f * rank.Size);
    }

    public static SceneObject Rocket(SceneObject rocket, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        rocket.AddPart("figure").Spin(500, 'z').Solid(Props.Rocket(colours), 1.25f);
        // The exhaust leaves backwards from behind the rocket and stays gold at any rank; only the
        // body and trail change colour.
        return rocket.Trail(colours.Main, 0.8f, 0.2f).Particles(new()
        {
            Rate = 30, Life = 0.25f, Speed = 5, Direction = -Vector3.UnitZ, Spread = 25, Size = 0.8f, Shape = ParticleShape.Spark, Colours = Hues.Gold.Sparks,
        }, new(0, 0, -1.5f));
    }

    /// <returns>The fire of its two muzzles.</returns>
    public static (ParticleSystem Left, ParticleSystem Right) Gun(SceneObject gun, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        // The names given here and on the next part are the paths that the clips below address,
        // "figure" and "figure/barrels"; rename them together.
        var figure = gun.Solid(Props.Carriage).Named("figure");
        figure.Solid(Props.Barrels(colours), 1, new(0, 1.8f, 0)).Named("barrels");
        var appear = new ClipDraft("creat", 0.5f).Size("figure", (0, 0, 0, 0), (0.35f, 1, 1, 1, Ease.OutBack));
        // One round of 0.2 seconds turns the barrels by 120 degrees, so the loop looks smooth only
        // if they repeat at that angle.
        var shoot = new ClipDraft("shoot", 0.2f, loops: true)
            .Turn("figure/barrels", t => new Vector3(0, 0, 600 * t))
            .Move("figure", (0, 0, 0, 0), (0.04f, 0, 0, -0.25f));
        var vanish = new ClipDraft("destroy", 0.6f).Size("figure", (0, 1, 1, 1), (0.35f, 0, 0, 0, Ease.InBack));
        gun.Add(new ClipPlayer(appear.Make(), shoot.Make(), vanish.Make()));
        // The muzzles hang on the gun, not on "figure", so neither the recoil nor the change of
        // size moves them.
        return (Muzzle(gun, -1, colours), Muzzle(gun, 1, Hues.Gold));
    }

    public static SceneObject Beam(SceneObject beam, float length)
    {
        var colours = Hues.Gold;
        var light = beam.AddPart("light", new(0, 0.4f, 2));
        light.LocalEuler = new(Dip, 0, 0);
        // The wide, half-clear glow is drawn first and the narrow core over it. The rushing
        // streaks follow with order 2, at a width of 1.7 between the two, and the particles come
        // last with order 3.
        foreach (var (colour, wide, order) in new[] { (colours.Main.Fade(0.55f), 2, 0), (colours.Core, 1.1f, 1) })
            light.Light(Sheen.Tube(length, new(colour, colour, colour, colour.Fade(0)), 18, 0.3f * wide, wide, wide, wide), 0.9f, order: order);
        var rush = Sheen.Tube(length, new(colours.Core, colours.Core, colours.Core.Fade(0)), 18, 0.6f, 1.7f, 1.7f, 1.7f);
        light.Picture(rush, Flipbooks.Streaks, order: 2).Add(new Ef_ani_UV { isVertical = true, aniSpeed = -3 });
        // Speed 50 for 0.4 seconds carries a streak about 20 units, whatever the length of the
        // beam.
        light.Particles(new()
        {
            Rate = 70, Duration = 1.5f, Life = 0.4f, Speed = 50, Direction = Vector3.UnitZ, Spread = 5, Area = new(2, 2, 1), Size = 0.7f, Stretch = 0.06f,
            Shape = ParticleShape.Streak, Order = 3, Colours = colours.Puffs,
        });
        light.Particles(new()
        {
            Rate = 14, Duration = 1.5f, Life = 0.12f, Speed = 0, Size = 4, Shape = ParticleShape.Burst, Order = 3, Colours = [colours.Core, colours.Main],
        });
        return beam;
    }

    /// <summary>
    /// side is -1 for left and 1 for right. At speed 75 for half a second a bullet covers about 37
    /// units, and it keeps its size and full colour to the end.
    /// </summary>
    private static ParticleSystem Muzzle(SceneObject gun, int side, Hues sparks)
    {
        var muzzle = gun.AddPart("muzzle", new(0.4f * side, 1.9f, 2));
        muzzle.LocalEuler = new(Dip, 0, 0);
        return muzzle.Waiting(new()
        {
            Rate = 9, Life = 0.5f, Speed = 75, Variety = 0.1f, Direction = Vector3.UnitZ, Spread = 1.5f, Size = 1.3f, Stretch = 0.05f,
            Shape = ParticleShape.Spark, Sizes = [1, 1], Colours = [sparks.Core, sparks.Main, sparks.Main],
        });
    }
}
