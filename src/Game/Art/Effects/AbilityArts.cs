/*
 * Dresses scene objects with meshes, light and particles for things such as a shield bubble, a log
 * or an eagle. Most methods take an object that the caller owns, add parts to it and hand the same
 * object back for chaining; StandingLog makes its own, and Eagle returns trails instead. Solid and
 * Light give back the new part, so a turn or spin set on their result moves that part alone, while
 * particles added to the object itself stay unturned. The two recipes are the eagle's body and one
 * wing, which Eagle puts together.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Effects;

/// <summary>The looks of what knights of some abilities keep beside them.</summary>
internal static class AbilityArts
{
    /// <summary>
    /// The beak points along +z and the tail along -z, so the bird flies towards +z.
    /// </summary>
    private static readonly Recipe eagleBody = new("prop-eagle-body", () =>
    {
        const int Plumage = 0x7a4a2c, Horn = 0xffb02e;
        var body = Clay.Melt(.3f, Ball(V(0, 0, 0), V(.42f, .4f, .8f)), Ball(V(0, .28f, .72f), .36f));
        var beak = Forms.Strand([V(0, .28f, 1), V(0, .24f, 1.3f), V(0, .06f, 1.34f)], [.14f, .1f, 0], 1, V(0, 5, 0));
        // The tail fans out: as v goes from 0 to 1 its width grows from .5 to 1.3 while it runs
        // back from z = -.6 to -1.5.
        var tail = Forms.Sheet(3, 3, .08f, (u, v) => V((u - .5f) * (.5f + v * .8f), .05f, -.6f - v * .9f));
        Clay Eye(int side) => Ball(V(.24f * side, .4f, .92f), .08f);
        return new Sculpture { Cell = .06f }
            .Add(body, Dye.Fade(Plumage, Paint.Blank, V(0, 0, .35f), V(0, .2f, .6f)))
            .Add(beak, Horn).Add(Eye(1), Paint.Pitch).Add(Eye(-1), Paint.Pitch).Add(tail, Paint.Cream).Make();
    });

    /// <summary>
    /// One wing serves both sides. Its root lies at x = 0, so that it beats about the shoulder and
    /// Eagle can mirror it by a negative x scale.
    /// </summary>
    private static readonly Recipe eagleWing = new("prop-eagle-wing", () =>
    {
        const int Tips = 0xe8b070;
        // The depth shrinks from 1.25 at the root to .7 at the tip, and the front edge sweeps back
        // from z = .45 to .1. The sine arches the middle and leaves both ends almost level.
        var wing = Forms.Sheet(7, 3, .1f, (u, v) => V(u * 2.3f, .18f * MathF.Sin(u * 3.1f), .45f - v * (1.25f - .55f * u) - .35f * u * u));
        return new Sculpture().Add(wing, Dye.Fade(Paint.Leather, Tips, V(.8f, 0, 0), V(2.2f, 0, 0))).Make();
    });

    public static SceneObject Bubble(SceneObject shield)
    {
        // Rate and Life are both 1, so a new bubble follows as the old one ends. With no speed, no
        // variety and a single size and colour, the two look alike and the shield seems to keep
        // one bubble.
        var bubble = new ParticleSettings
        {
            Burst = 1, Rate = 1, Life = 1, Speed = 0, Size = 5.4f, Variety = 0, IsLocal = true, IsTurned = false, Shape = ParticleShape.Bubble,
            Sizes = [1], Colours = [Hues.Sky.Main.Fade(0.28f)],
        };
        shield.AddPart("bubble", new(0, 2.4f, 0)).Add(new ParticleSystem { Settings = bubble });
        return shield;
    }

    public static SceneObject IceCrystal(SceneObject ice)
    {
        ice.Solid(Props.Crystal(Hues.Ice, 5), 2.4f).Spin(500, 'z');
        return ice.Trail(Hues.Ice.Main, 2.4f, 0.25f)
            .Particles(new() { Rate = 40, Life = 0.6f, Speed = 4, Size = 1, Gravity = 6, Spin = 200, Shape = ParticleShape.Flake, Colours = Hues.Ice.Puffs });
    }

    public static SceneObject Wave(SceneObject wave)
    {
        // Three sickles, each 0.5 smaller, 0.2 higher and 1.3 further back than the one before:
        // the last has a radius of 2.8 at y = -1.2 and z = -2.6.
        for (int i = 0; i < 3; i++)
            wave.Light(Sheen.Sickle(3.8f - 0.5f * i, 1.8f, 170, Hues.Sky.Edge, 1.8f), 0.95f, new(0, -1.6f + 0.2f * i, -1.3f * i));
        return wave.Particles(new()
        {
            Rate = 110, Life = 0.5f, Speed = 8, Spread = 50, Area = new(3, 0.3f, 0.8f), Size = 0.9f, Gravity = 20, Shape = ParticleShape.Drop,
            Colours = Hues.Sky.Sparks,
        });
    }

    /// <summary>A log that stands upright in a puff of smoke.</summary>
    public static SceneObject StandingLog()
    {
        var log = new SceneObject("log");
        // The log's mesh lies along x, so a quarter turn about z sets it upright.
        log.Solid(Props.Log, 1, new(0, 2, 0)).LocalEuler = new(0, 0, 90);
        return log.Particles(new()
        {
            Burst = 14, Life = 0.6f, Speed = 6, Size = 2, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f],
            Colours = [Colour.White, Hues.Sand.Core.Fade(0)],
        }, new(0, 2, 0));
    }

    public static SceneObject RollingLog(SceneObject log)
    {
        // Only the mesh spins; the smoke hangs on the log object and so stays below it instead of
        // circling with the mesh.
        log.Solid(Props.Log).Spin(540);
        return log.Particles(new() { Rate = 20, Life = 0.5f, Speed = 2, Size = 1, Shape = ParticleShape.Smoke, Colours = Hues.Sand.Puffs }, new(0, -0.6f, 0));
    }

    /// <summary>Pale and slender, so that nobody takes it for a danger.</summary>
    public static SceneObject FirePillar(SceneObject pillar)
    {
        // Only z starts from 0, and the part is tipped by -90 degrees about x below, so z is its
        // height: the pillar shoots up while it narrows from 1.3 to 0.9. Flare's default fadeFrom
        // lets it fade from 0.4 seconds on.
        var leap = new Flare { duration = 1, startScale = new(1.3f, 1.3f, 0), endScale = new(0.9f, 0.9f, 1.1f) };
        var glow = new Ramp(Hues.Gold.Core.Fade(0.8f), Hues.Gold.Core.Fade(0.6f), Hues.Gold.Main.Fade(0.3f), Hues.Gold.Main.Fade(0));
        pillar.Light(Sheen.Tube(8, glow, 14, 0.75f, 0.55f, 0.65f, 0.35f), leap, 0.7f).LocalEuler = new(-90, 0, 0);
        return pillar.Particles(new()
        {
            Rate = 30, Duration = 0.8f, Life = 0.5f, Speed = 9, Spread = 8, Area = new(0.5f, 0.2f, 0.5f), Size = 0.9f, Shape = ParticleShape.Flame,
            IsTurned = false, Sizes = [0.6f, 1, 0.2f], Colours = [Hues.Gold.Core, Hues.Gold.Core.Fade(0.7f), Hues.Gold.Main.Fade(0)],
        });
    }

    /// <returns>The trails of its wing tips.</returns>
    public static Trail[] Eagle(SceneObject eagle)
    {
        var figure = eagle.Solid(eagleBody, 0.6f).Named("figure");
        foreach (int side in BothSides)
        {
            var wing = figure.Solid(eagleWing, 1, new(0.25f * side, 0.15f, 0.1f));
            // The clip below finds the wings by these names, so they must change together.
            wing.Name = side < 0 ? "left" : "right";
            wing.LocalScale = new(side, 1, 1);
        }
        // The angles are mirrored because the wings lie on opposite sides of the body: both begin
        // raised by 42 degrees and are 30 degrees down at 0.28.
        figure.Playing(new ClipDraft("flap", 0.5f, loops: true) { PlayedAt = 0.6f }
            .Turn("left", (0, 0, 0, -42), (0.28f, 0, 0, 30))
            .Turn("right", (0, 0, 0, 42), (0.28f, 0, 0, -30)));
        return [Tip(-1), Tip(1)];

        // The tips hang on the eagle and not on the wings, so the trails run smoothly while the
        // wings beat.
        Trail Tip(int side) => eagle.AddPart("tip", new(1.35f * side, 0.2f, 0))
            .Add(new Trail { Width = 0.12f, Colour = Hues.Gold.Core.Fade(0.6f), EndColour = Hues.Gold.Main.Fade(0), IsGlow = false });
    }
}
