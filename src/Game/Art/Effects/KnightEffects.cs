/*
 * Builds the effects that surround knights in battle, from hit flashes and healing hearts to dust
 * and the steering mark. Most methods make a new object, to be kept and used again. Those built by
 * Still come back as a particle system that waits to be played, and those built by Hidden come
 * back switched off, and hide again when empty. Wave, Explosion and Dash work on an object the
 * caller gives. The class keeps no state but its palette, and placing, starting and stopping are
 * left to the caller.
 */
using Drumroad.Game.Art.Effects.Behaviours;

namespace Drumroad.Game.Art.Effects;

/// <summary>The light, dust and sparks around the knights of a battle.</summary>
public static class KnightEffects
{
    /// <summary>
    /// Shared palette. Many colour lists below end in one of these faded to 0, so that particles
    /// melt away and do not vanish at a stroke.
    /// </summary>
    private static readonly Colour
        white = Colour.White, cream = Colour.Rgb(0xfff2c8), gold = Colour.Rgb(Paint.Gold), orange = Colour.Rgb(0xff8a2c), red = Colour.Rgb(0xff4a4a),
        sky = Colour.Rgb(0x9ae0ff), violet = Hues.Violet.Main, green = Colour.Rgb(0x8cf07a),
        dust = Colour.Rgb(0xe8dcc8, 200), smoke = Colour.Rgb(Paint.Stone, 190);

    /// <summary>Strength drawn in before the extra attack.</summary>
    public static SceneObject Gather()
    {
        const int Trails = 6;
        var gather = new SceneObject("gather");
        // Switched off before the trails are added, so nothing is drawn until the caller switches
        // it on.
        gather.SetActive(false);
        for (int i = 0; i < Trails; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau * 2 / Trails);
            // Each light has a holder of its own and starts 4 units out from it, so that it can be
            // turned about the middle apart from the others. The depth is -1.5, 0 or 1.5 by turns.
            var light = gather.AddPart("holder").AddPart("light", new(sin * 4, cos * 4, (i % 3 - 1) * 1.5f));
            light.Add(new Trail { Width = 0.5f, Length = 0.16f, Colour = white, EndColour = gold.Fade(0), IsGlow = false });
        }
        gather.Add(new Ef_trailMoveRnd { interval = 0.03f, linger = 0.05f, pace = 16, spin = 420 });
        return gather;
    }

    /// <summary>Arrows that rise around a knight who is stronger than usual; played and stopped.</summary>
    public static SceneObject Rage() => Still("rage", new()
    {
        Rate = 9, Life = 0.6f, Speed = 6, Spread = 0, Area = new(1.7f, 1.2f, 0.8f), Size = 1.5f, Variety = 0.15f, IsTurned = false, IsLocal = true,
        Texture = Flipbooks.Upward, Sizes = [0.4f, 1, 1, 0.7f], Colours = [white, white, white, white.Fade(0)],
    }).Object;

    /// <summary>Hearts that rise from a healed knight.</summary>
    public static MultiMeshParticle_Homming Hearts() => new SceneObject("hearts").Add(new MultiMeshParticle_Homming { particleObj_og = Heart });

    /// <summary>A crest of water across the road.</summary>
    public static void Wave(SceneObject wave, float half, float height, float depth)
    {
        var crest = Sheen.Sheet(16, 12, (u, v) =>
        {
            // Across the road, aside runs from -1 to 1 and full from 0 at the sides to 1 in the
            // middle. As u stays within 0 and 1, full is never negative and the root below is
            // defined.
            float aside = u * 2 - 1, full = 1 - aside * aside;
            // The crest rises with the square of v, so it is flat behind and steep in front. At u
            // = 0.25 full is 0.75: the front edge stands at 0.87 of the height and bulges 2.25
            // forward. The last argument falls to 0 at both sides, which leaves the water without
            // a hard end there.
            return (new(aside * half, height * v * v * MathF.Sqrt(full), depth * (v - 1) + 3 * full), Hues.Sky.Edge.At(v, MathF.Min(0.8f, 3 * full)));
        });
        wave.Light(crest, 0.9f);
        wave.Particles(new() { Rate = 60, Life = 0.4f, Area = new(half, 1, 1), Size = 1.1f, Shape = ParticleShape.Spark, Colours = [white, sky.Fade(0)] });
    }

    /// <summary>The drawn flash of a heavy hit. Its root is placed, and lies another way round whenever it is shown.</summary>
    public static Ef_ani_loop_simple HitFlash()
    {
        // Three nested objects, because each has a rotation of its own: the root has the
        // billboard, the next is turned at random, and the card is stood upright. On one object
        // these would overwrite each other.
        const float Size = 4.2f, Nearer = 4;
        var flash = new SceneObject("hitFlash").SetActive(false);
        flash.Add<Billboard>();
        var turned = flash.AddPart("turned", new(0, 0, Nearer));
        turned.Add<RotationAxis_Random>();
        // The square is made to lie on the ground, so it needs 90 degrees about x to stand up.
        var card = turned.Picture(GroundMark.Square, Flipbooks.Flash, order: 3);
        (card.LocalScale, card.LocalEuler) = (new(Size), new(90, 0, 0));
        // The component sits on the card, two levels below the root. A caller who wants to place
        // or show the flash has to go up to the root, which starts switched off.
        return card.Add(new Ef_ani_loop_simple { framesPerSecond = 60 });
    }

    /// <summary>A puff where a foot pushes off.</summary>
    public static SceneObject StepFog() => Hidden("stepFog", new ParticleSettings
    {
        Burst = 7, Life = 0.5f, Speed = 6, Direction = new(0, 0.5f, -1), Spread = 45, Size = 1.4f, Drag = 0.95f, Shape = ParticleShape.Smoke,
        Sizes = [0.5f, 1, 1.3f], Colours = [dust, dust.Fade(0.6f), dust.Fade(0)],
    });

    /// <summary>A ring of vapour that dissolves.</summary>
    public static SceneObject DissolveFog()
    {
        var vapour = new ParticleSettings
        {
            Burst = 9, Life = 0.5f, Speed = 8, Spread = 180, Size = 1.3f, Drag = 0.97f, Shape = ParticleShape.Smoke,
            Sizes = [0.5f, 1, 0.5f], Colours = [white, cream, cream.Fade(0)],
        };
        // A single ring that stays where it is and grows by its sizes alone, from 6 x 0.2 = 1.2 at
        // birth to 6 at the end. Variety is 0 so that it comes out the same each time.
        var ring = new ParticleSettings
        {
            Burst = 1, Life = 0.3f, Speed = 0, Size = 6, Variety = 0, Shape = ParticleShape.Ring,
            Sizes = [0.2f, 0.9f, 1], Colours = [white, gold, gold.Fade(0)],
        };
        return Hidden("dissolveFog", vapour, ring);
    }

    /// <summary>
    /// One still burst of light, gone after 0.16 seconds. The colour turns from white to red and
    /// stays red, so it ends by its short life and not by fading.
    /// </summary>
    public static ParticleSystem Guard() => Still("guard", new()
    {
        Burst = 1, Life = 0.16f, Speed = 0, Size = 5, Shape = ParticleShape.Burst,
        Sizes = [0.6f, 1, 0.9f], Colours = [white, red, red], Variety = 0.1f, Order = 1,
    });

    public static ParticleSystem CriticalFog() => Still("criticalFog", new()
    {
        Burst = 8, Life = 0.45f, Speed = 9, Size = 1.1f, Drag = 0.97f, Shape = ParticleShape.Smoke,
        Sizes = [0.6f, 1, 0.4f], Colours = [white, cream, cream.Fade(0)],
    });

    /// <summary>
    /// Hardly any drag is meant to show: long streaks at speed 22 are drawn out further by Stretch,
    /// and they glow.
    /// </summary>
    public static ParticleSystem BurstMode() => Still("burstMode", new()
    {
        Burst = 26, Life = 0.6f, Speed = 22, Size = 1.4f, Drag = 0.8f, Stretch = 0.06f, Shape = ParticleShape.Streak, IsGlow = true,
        Colours = [white, gold, orange.Fade(0)],
    });

    /// <summary>The stars fly at once, though time nearly stands still at the last blow.</summary>
    public static ParticleSystem BossDead() => Still("bossDead", new()
    {
        Burst = 70, Most = 140, Life = 1.5f, Speed = 17, Spread = 85, Size = 2.6f, Drag = 0.85f, Gravity = 4, Spin = 300,
        Shape = ParticleShape.Star, IsGlow = true, IsRealTime = true, Colours = [gold, gold, orange, orange.Fade(0)],
    });

    /// <summary>
    /// Gravity bends the streaks down within their 0.3 seconds, which sets this spray apart from
    /// the still flashes of Hit.
    /// </summary>
    public static ParticleSystem HitSpray() => Still("hitSpray", new()
    {
        Burst = 6, Life = 0.3f, Speed = 16, Size = 0.6f, Drag = 0.8f, Gravity = 18, Stretch = 0.05f, Shape = ParticleShape.Streak,
        Colours = [white, gold, orange.Fade(0)],
    });

    /// <summary>
    /// The three kinds of hit share the shape and timing of Hit and differ only in their colours,
    /// so a change to Hit changes all three.
    /// </summary>
    public static ParticleSystem HitMelee() => Still("hitMelee", Hit(gold, orange));
    public static ParticleSystem HitRange() => Still("hitRange", Hit(cream, gold));
    public static ParticleSystem HitMagic() => Still("hitMagic", Hit(sky, violet));

    /// <summary>A hit that counts double.</summary>
    public static ParticleSystem HitCritical() => Still("hitCritical", new()
    {
        Burst = 9, Life = 0.4f, Speed = 18, Size = 1.5f, Drag = 0.85f, Spin = 400, Shape = ParticleShape.Star, Order = 2,
        Sizes = [0.7f, 1, 0.2f], Colours = [white, gold, orange],
    });

    /// <summary>The air that a shot finds where a knight was.</summary>
    public static ParticleSystem Swerve() => Still("swerve", new()
    {
        Burst = 12, Life = 0.4f, Speed = 13, Size = 0.9f, Drag = 0.85f, Stretch = 0.05f, Shape = ParticleShape.Streak, Order = 1,
        Colours = [white, sky, sky.Fade(0)],
    });

    /// <summary>
    /// Neither Burst nor Rate is set, unlike in the other effects here, so this method does not
    /// decide how many shells fly.
    /// </summary>
    public static ParticleSystem Shells() => Still("shells", new()
    {
        Life = 0.6f, Speed = 6, Direction = new(0.7f, 1, 0), Spread = 18, Size = 0.3f, Gravity = 26, Spin = 900, Shape = ParticleShape.Dot,
        Sizes = [1, 1], Colours = [gold, gold],
    });

    /// <summary>
    /// The narrow spread keeps the sparks rising as a column around the knight.
    /// </summary>
    public static ParticleSystem Heal() => Still("heal", new()
    {
        Burst = 14, Life = 0.9f, Speed = 3.5f, Spread = 12, Area = new(1.2f, 0.4f, 1.2f), Size = 0.8f, Shape = ParticleShape.Spark, IsTurned = false,
        Sizes = [0.4f, 1, 0.6f], Colours = [green, green, green.Fade(0)],
    });

    public static ParticleSystem CoinTaken() => Still("coinTaken", new()
    {
        Burst = 6, Life = 0.4f, Speed = 4, Size = 0.8f, Shape = ParticleShape.Spark, IsGlow = true,
        Colours = [white, gold.Fade(0)],
    });

    /// <summary>
    /// Works on the caller's own object and makes no new one. The colours run from cream through
    /// orange to smoke, so that one layer serves as both fire and its smoke.
    /// </summary>
    public static ParticleSystem Explosion(SceneObject o) => o.Waiting(new()
    {
        Burst = 24, Life = 0.6f, Speed = 13, Size = 2.6f, Drag = 0.9f, Shape = ParticleShape.Flame,
        Sizes = [0.6f, 1, 0.4f], Colours = [cream, orange, smoke, smoke.Fade(0)],
    });

    /// <summary>Air that rushes past in a dash: streaks, and dust behind.</summary>
    public static SceneObject[] Dash(SceneObject parent)
    {
        // A streak lives 0.35 seconds at speed 70 and so covers about 24 units. Its box is set 16
        // ahead below, so the wind starts in front of the knight and ends some 8 behind.
        var wind = Around("dashWind", new()
        {
            Rate = 60, Life = 0.35f, Speed = 70, Direction = -Vector3.UnitZ, Spread = 0, Area = new(10, 4, 4), Size = 0.35f, Stretch = 0.08f,
            Shape = ParticleShape.Streak, IsGlow = true, Colours = [white.Fade(0), white, white.Fade(0)],
        });
        wind.LocalPosition = new(0, 4, 16);
        var trail = Around("dashDust", new()
        {
            Rate = 45, Life = 0.5f, Speed = 16, Direction = new(0, 0.25f, -1), Spread = 20, Area = new(4, 0.2f, 2), Size = 1.6f, Shape = ParticleShape.Smoke,
            Sizes = [0.4f, 1.2f], Colours = [dust, dust.Fade(0)],
        });
        // The order is part of the result: wind first, dust second. Both are still switched off.
        return [wind, trail];

        SceneObject Around(string name, ParticleSettings settings)
        {
            // Made as a child of the parent, so it moves along with it. It is switched off before
            // the particle system is added, so that nothing is sent out until the dash begins.
            var o = new SceneObject(name, parent);
            o.SetActive(false);
            o.Add(new ParticleSystem { Settings = settings });
            return o;
        }
    }

    /// <summary>The ring on the ground below the knight that the player steers.</summary>
    [Template("helper_circle")]
    public static SceneObject SteeringMark()
    {
        var mark = new SceneObject("helper_circle");
        // Lifted a little off the ground, so that the two surfaces do not flicker through each
        // other.
        var ring = mark.AddPart("ring", new(0, 0.08f, 0));
        ring.Add<Helper>();
        // Two arcs that brighten towards their heads: the turn shows, and does not flicker.
        var light = Colour.Rgb(0xffe27a);
        ring.Light(Sheen.Sheet(48, 1, (u, v) =>
        {
            // u goes once round the circle and v from the inner radius 1.7 to the outer 2.1.
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // u * 2 % 1 starts afresh at half way round, which makes the two arcs. At u = 0.25 the
            // strength is 0.25 + 0.75 * 0.5 = 0.625, it nears 1 just before u = 0.5, and there it
            // drops back to 0.25.
            return (new Vector3(sin, 0, cos) * (1.7f + 0.4f * v), light.Fade(0.25f + 0.75f * (u * 2 % 1)));
        }), 0.6f);
        return mark;
    }

    /// <summary>
    /// Handed to Hearts as a method and not as an object, so each call has to build a fresh heart.
    /// </summary>
    private static SceneObject Heart()
    {
        var heart = new SceneObject("heart");
        heart.Solid(Props.Heart(Hues.Leaf), 0.7f, material: EffectKit.Bright);
        heart.Add(new Flare { duration = 1, fadeFrom = 1, hides = true, ease = Flare.UpAndDown });
        return heart;
    }

    /// <summary>A jagged flash. Several in one place would only be a blot.</summary>
    private static ParticleSettings Hit(Colour inner, Colour outer) => new()
    {
        Burst = 1, Life = 0.15f, Speed = 0, Size = 4, Variety = 0.15f, Shape = ParticleShape.Burst, Order = 1,
        Sizes = [0.5f, 1, 0.9f], Colours = [white, inner, outer],
    };

    /// <summary>One object that is moved and played; what it has sent out stays in the world.</summary>
    private static ParticleSystem Still(string name, ParticleSettings settings) => new SceneObject(name).Waiting(settings);

    /// <summary>Hidden until it is switched on, and again when it is over.</summary>
    private static SceneObject Hidden(string name, params ParticleSettings[] layers)
    {
        var o = new SceneObject(name);
        // Has to come before the systems are added, or they could start while the object is still
        // switched on.
        o.SetActive(false);
        foreach (var settings in layers) o.Add(new ParticleSystem { Settings = settings, WhenEmpty = WhenEmpty.Hide });
        return o;
    }
}
