/*
 * Dresses a scene object that the caller has made as one kind of monster attack, hanging solids,
 * sheets of light, particles, shadows and road marks on it. Heights are seen from the object's own
 * origin: flying shots reach the road through negative offsets, while Pillar and Stomp lift their
 * marks by 0.2 because their origin is the road itself. Thrown and Stomp hand back inner parts
 * instead, so that the caller can steer these apart from the rest. Mark, Shadow and Shards hold
 * what several looks share.
 */
using Drumroad.Game.Art.Effects.Behaviours;

namespace Drumroad.Game.Art.Effects;

/// <summary>The looks of the monsters' shots. Whatever they are, the sign of <see cref="Danger"/> says that they hurt.</summary>
internal static class MonsterShots
{
    /// <summary>Where the road lies, seen from a shot.</summary>
    private static readonly Vector3 onRoad = new(0, -1.8f, 0);
    private static readonly Hues[] dreams = [Hues.Night, Hues.Violet, Hues.Ice, Hues.Frost, Hues.Gold];

    /// <summary>
    /// Wraps round after the five entries, so kind 7 gives Hues.Ice like kind 2. The kind must not
    /// be negative, since % keeps the sign and the index would fall outside the array.
    /// </summary>
    public static Hues DreamHues(int kind) => dreams[kind % dreams.Length];

    /// <summary>Something solid that flies low over the road.</summary>
    /// <param name="spin">The axis about which it turns; none if it shows its nose.</param>
    public static SceneObject Flying(SceneObject shot, Recipe look, float size, char? spin)
    {
        var figure = shot.Solid(look, size).Named("figure");
        // The turning goes on the figure and not on the shot, so the shadow added below does not
        // swing around with it.
        if (spin is { } axis) figure.Spin(420, axis);
        Shadow(shot, 0.9f * size);
        return shot.Hurting(size);
    }

    /// <summary>
    /// The body and the hurting size are both 0.85 of the size, the shadow a little less. The
    /// particles fade into the danger colour whichever hues come in.
    /// </summary>
    public static SceneObject Flame(SceneObject shot, Hues hues, float size)
    {
        shot.Solid(Missiles.Blob(hues), 0.85f * size, material: EffectKit.Bright);
        Shadow(shot, 0.8f * size);
        return shot.Hurting(0.85f * size).Particles(new()
        {
            Rate = 24, Life = 0.3f, Speed = 1.5f, Size = size, Area = new(0.3f, 0.3f, 0.3f), Shape = ParticleShape.Flame,
            Colours = [hues.Main, Hues.Danger.Main, Hues.Danger.Main.Fade(0)],
        });
    }

    /// <returns>Its mark, which its flight keeps on the road.</returns>
    public static SceneObject Thrown(SceneObject shot, Recipe look, float size, float markRadius)
    {
        shot.Solid(look, size);
        // Left at the shot's own origin, since the flight has to put it on the road. Its radius is
        // independent of the size of the thing thrown.
        var mark = Mark(shot, markRadius);
        shot.Hurting(size);
        return mark;
    }

    /// <summary>Sets a falling <see cref="Props.Crust"/> on fire.</summary>
    public static SceneObject Ablaze(SceneObject meteor, float size)
    {
        // The flames below start one size above the centre, at the upper side of a thing that
        // falls.
        meteor.Glow(size);
        return meteor.Rimmed().Particles(new()
        {
            Rate = 40, Life = 0.35f, Speed = 2, Size = 1.6f, Area = new(0.7f, 0.3f, 0.7f), Shape = ParticleShape.Flame,
            Colours = [Hues.Fire.Main, Hues.Danger.Main, Hues.Danger.Main.Fade(0)],
        }, new(0, size, 0));
    }

    public static SceneObject Explosion(SceneObject blast)
    {
        blast.Impact(Hues.Danger, 5).Particles(new()
        {
            Burst = 9, Life = 0.5f, Speed = 9, Size = 2, Drag = 0.98f, Shape = ParticleShape.Smoke, Sizes = [0.7f, 1, 0.3f],
            Colours = [Hues.Fire.Core, Hues.Ember.Main, Hues.Night.Main.Fade(0.4f)],
        });
        // The 4 given to Ring must equal endScale. Ring bends a sheet of radius 1 for its final
        // size, so at scale 4 a point with z = 4 lies 16 / (2 * Ground.Radius) below the middle,
        // as the drum's curve asks.
        blast.Light(Sheen.Ring(0.7f, 4, Hues.Danger.Edge), new Flare { duration = 0.35f, endScale = new(4) }, 0.9f, new(0, -1.6f, 0));
        return blast;
    }

    public static SceneObject Spike(SceneObject shot, Hues hues, float size)
    {
        shot.AddPart("spike").Solid(Props.Spike(hues, 4), size, new(0, 0.4f, 0));
        Mark(shot, 1.5f * size, onRoad);
        return shot.Rimmed().Particles(Shards(hues), new(0, -1.5f, 0));
    }

    public static SceneObject StandingSpike(SceneObject shot, Hues hues)
    {
        shot.Solid(Props.Spike(hues, 4), 1.1f).Named("spike");
        return shot.Rimmed().Particles(Shards(hues));
    }

    /// <summary>A fin that leaps through the road as through water.</summary>
    public static SceneObject Fin(SceneObject shot)
    {
        shot.AddPart("spike").Solid(Missiles.Fin, 1.4f);
        shot.AddPart("spray", onRoad).Waiting(new()
        {
            Burst = 16, Life = 0.6f, Speed = 12, Spread = 50, Size = 1.2f, Gravity = 28, Shape = ParticleShape.Drop,
            Colours = [Hues.Sky.Core, Hues.Sky.Main, Hues.Sky.Deep.Fade(0)],
        });
        Mark(shot, 2.6f, onRoad);
        return shot.Rimmed();
    }

    public static SceneObject Blow(SceneObject blow, Hues hues)
    {
        // Lumps are pulled down by gravity, while the dust has drag and none. Both keep the sand
        // colours, so the hues given show only in the impact.
        var lumps = new ParticleSettings
        {
            Burst = 16, Life = 0.9f, Speed = 16, Spread = 55, Size = 1.6f, Gravity = 32, Spin = 400, Shape = ParticleShape.Shard,
            Colours = [Hues.Sand.Main, Hues.Sand.Deep, Hues.Sand.Deep],
        };
        var dust = new ParticleSettings
        {
            Burst = 12, Life = 0.8f, Speed = 11, Spread = 85, Size = 2.8f, Drag = 0.97f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f],
            Colours = Hues.Sand.Puffs,
        };
        return blow.RoadRing(Hues.Danger.Edge, 8, 0.5f).Impact(hues, 9, new(0, 2, 0)).Particles(lumps).Particles(dust);
    }

    /// <returns>What warns, and the spikes that then burst out.</returns>
    public static (SceneObject Mark, SceneObject Blow) Stomp(SceneObject stomp, Hues hues, float radius)
    {
        var mark = stomp.AddPart("mark");
        // The lift holds the height, so that the mark part can be moved without losing the 0.2,
        // and the radius scales only what lies inside.
        GroundMark.Make(mark.AddPart("lift", new(0, 0.2f, 0))).LocalScale = new(radius);
        var blow = stomp.AddPart("blow").Particles(Shards(hues));
        var spikes = blow.AddPart("spikes");
        // Starts with height 0 and full width, so the spikes shoot up out of the road. It sits on
        // a part of its own, which keeps the shards on the blow from being flattened too.
        spikes.Add(new Flare { duration = 0.3f, startScale = new(1, 0, 1) });
        spikes.Solid(Props.Spike(hues, 7), 1.1f);
        stomp.Rimmed();
        return (mark, blow);
    }

    public static SceneObject Pillar(SceneObject pillar)
    {
        // The tube runs along z from 0 to 14, and the turn by -90 about x stands it upright with
        // its wide end, 1.8, at the foot.
        pillar.Light(Sheen.Tube(14, Hues.Danger.Fade, 16, 1.8f, 1.6f, 1.6f), 0.9f).LocalEuler = new(-90, 0, 0);
        Mark(pillar, 2.2f, new(0, 0.2f, 0));
        return pillar;
    }

    public static SceneObject Beam(SceneObject beam)
    {
        beam.AddPart("line").Add(new Line { Width = 3, Colour = Hues.Danger.Main, EndColour = Hues.Danger.Main });
        // The tube is 1 long, so its scale along z is its length. The same colour is given twice
        // because Ramp.At blends between neighbours and needs a pair.
        var pulses = beam.Picture(Sheen.Tube(1, new(Hues.Danger.Core, Hues.Danger.Core), 10, 0.7f, 0.7f), Flipbooks.Streaks, order: 1).Named("tube");
        pulses.Add(new Ef_ani_UV_tiling { isVertical = true, aniSpeed = 2, tiles = 5 });
        return beam.Particles(new()
        {
            Rate = 40, Life = 0.4f, Speed = 12, Spread = 70, Size = 1, Gravity = 20, Stretch = 0.04f, Shape = ParticleShape.Streak,
            Colours = [Hues.Fire.Core, Hues.Fire.Main, Hues.Ember.Deep.Fade(0)],
        });
    }

    /// <summary>
    /// Lies 0.1 lower than onRoad, so a mark on the road is above it.
    /// </summary>
    private static void Shadow(SceneObject shot, float radius) => shot.AddPart("shadow", new(0, -1.9f, 0)).Add(new BlobShadow { Radius = radius });

    /// <summary>
    /// The radius scales the inner ground mark and not the returned part, which the caller may thus
    /// move or scale from 1.
    /// </summary>
    private static SceneObject Mark(SceneObject shot, float radius, Vector3 at = default)
    {
        var mark = shot.AddPart("mark", at);
        GroundMark.Make(mark).LocalScale = new(radius);
        return mark;
    }

    private static ParticleSettings Shards(Hues hues) => new()
    {
        Burst = 7, Life = 0.5f, Speed = 9, Spread = 60, Size = 0.9f, Gravity = 24, Spin = 300,
        Shape = ParticleShape.Shard, Colours = [hues.Main, hues.Deep, hues.Deep],
    };
}
