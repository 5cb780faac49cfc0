using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.Art.Effects;

/// <summary>Puts effects together: each call adds a part and answers it, or the whole where nothing more is said about the part.</summary>
internal static class EffectKit
{
    /// <summary>What solid shots and summons are made of.</summary>
    public static Material Figures { get; } = new() { Shadow = 0.5f, CastsShadow = false };
    /// <summary>What shines by itself, but has an outline.</summary>
    public static Material Bright { get; } = new() { Flash = 0.18f, Shadow = 0, CastsShadow = false };

    /// <summary>What glows and takes no shade.</summary>
    private static readonly Material glowing = new() { Shade = Shade.Flat, HasOutline = false, CastsShadow = false };

    public static SceneObject AddPart(this SceneObject whole, string name = "part", Vector3 at = default) => new(name, whole) { LocalPosition = at };

    /// <summary>A solid part, cast once.</summary>
    public static SceneObject Solid(this SceneObject whole, Recipe recipe, float scale = 1, Vector3 at = default, Material? material = null)
    {
        var part = whole.AddPart(recipe.Name, at);
        part.LocalScale = new(scale);
        part.Add(new MeshRenderer { Mesh = MeshCache.Get(recipe), Material = material ?? Figures });
        return part;
    }

    /// <summary>A part of light.</summary>
    public static SceneObject Light(this SceneObject whole, MeshData mesh, float cover = 0.8f, Vector3 at = default, int order = 0)
    {
        var part = whole.AddPart("light", at);
        part.Add(new MeshRenderer { Mesh = mesh, Material = Sheen.Material(cover, order) });
        return part;
    }

    /// <summary>A part of light that goes out by itself.</summary>
    public static SceneObject Light(this SceneObject whole, MeshData mesh, Flare flare, float cover = 0.8f, Vector3 at = default)
    {
        var part = whole.Light(mesh, cover, at);
        part.Add(flare);
        return part;
    }

    /// <summary>A ring that spreads over the road below the whole, and goes out.</summary>
    public static SceneObject RoadRing(this SceneObject whole, Ramp colours, float radius, float seconds, float delay = 0, float inner = 0.7f)
    {
        var flare = new Flare { delay = delay, duration = seconds, endScale = new(radius), hugsDrum = true };
        whole.OnRoad(radius).Light(Sheen.Ring(inner, radius, colours), flare, 0.9f);
        return whole;
    }

    /// <summary>A part that stays flat on the road below the whole.</summary>
    public static SceneObject OnRoad(this SceneObject whole, float radius)
    {
        var part = whole.AddPart("road");
        part.Add(new OnRoad { radius = radius });
        return part;
    }

    /// <summary>Cracks in the road below the whole. They only darken it, so that they are of any map's ground.</summary>
    public static SceneObject Cracks(this SceneObject whole, float radius, float seconds)
    {
        var decal = whole.OnRoad(radius).Picture(GroundMark.Square, Flipbooks.Cracks);
        decal.Add(new RotationAxis_Random { axisY = true });
        decal.Add(new Flare { duration = seconds, startScale = new(radius * 0.9f), endScale = new(radius), fadeFrom = 0.7f });
        return whole;
    }

    /// <summary>A part that shows a see-through picture, with a material of its own.</summary>
    public static SceneObject Picture(this SceneObject whole, MeshData mesh, Texture picture, int order = 0)
    {
        var part = whole.Light(mesh, 1, order: order);
        var surface = part.GetComponent<MeshRenderer>()!;
        surface.Material = surface.Material.Copy();
        surface.Material.Texture = picture;
        return part;
    }

    /// <summary>The heart of a meteor: it glows through the cracks of a <see cref="Props.Crust"/> of that size.</summary>
    public static SceneObject Glow(this SceneObject whole, float size) => whole.Solid(Props.Orb(Hues.Fire), 0.86f * size, material: glowing);

    public static SceneObject Particles(this SceneObject whole, ParticleSettings settings, Vector3 at = default)
    {
        whole.AddPart("particles", at).Add(new ParticleSystem { Settings = settings });
        return whole;
    }

    /// <summary>Particles on the object itself that wait until they are played.</summary>
    public static ParticleSystem Waiting(this SceneObject part, ParticleSettings settings) =>
        part.Add(new ParticleSystem { PlaysWhenShown = false, Settings = settings });

    /// <summary>A clip that starts whenever the part is shown.</summary>
    public static void Playing(this SceneObject part, ClipDraft draft)
    {
        var clip = draft.Make();
        part.Add(new ClipPlayer(clip) { Default = clip.Name });
    }

    public static SceneObject Trail(this SceneObject whole, Colour colour, float width, float seconds, Vector3 at = default)
    {
        whole.AddPart("trail", at).Add(new Trail { Width = width, Length = seconds, Colour = colour, EndColour = colour.Fade(0), IsGlow = false });
        return whole;
    }

    public static SceneObject Spin(this SceneObject part, int speed, char axis = 'x')
    {
        part.Add(new RotationAxis { speed = speed, axisX = axis == 'x', axisY = axis == 'y', axisZ = axis == 'z' });
        return part;
    }

    /// <summary>A sound that is heard whenever the whole is shown.</summary>
    public static SceneObject Sound(this SceneObject whole, string clip)
    {
        var sound = whole.AddPart("sound");
        sound.Add(new AudioSource { Clip = Sounds.Sounds.Find(clip), PlaysWhenShown = true });
        sound.Add<GetVolmue_sfx>();
        return whole;
    }

    /// <summary>The jagged star of a blow on its dark twin, so that it stands out on any ground.</summary>
    public static SceneObject Impact(this SceneObject whole, Hues hues, float size, Vector3 at = default)
    {
        var star = new ParticleSettings
        {
            Burst = 1, Life = 0.16f, Speed = 0, Size = size, Variety = 0.1f, Shape = ParticleShape.Burst, Sizes = [0.5f, 1, 0.9f], Order = 1,
            Colours = [hues.Core, hues.Core, hues.Main],
        };
        return whole
            .Particles(star with { Size = size * 1.35f, Order = 0, Colours = [hues.Main, hues.Deep, hues.Deep.Fade(0)] }, at)
            .Particles(star, at);
    }

    /// <summary>Lumps of road that fly up and fall.</summary>
    public static SceneObject Rubble(this SceneObject whole, int count, float speed)
    {
        whole.Particles(new()
        {
            Burst = count, Life = 0.7f, Speed = speed, Spread = 55, Size = 1, Gravity = 34, Spin = 400, Shape = ParticleShape.Shard,
            Colours = [Hues.Sand.Main, Hues.Sand.Deep, Hues.Sand.Deep],
        });
        whole.Children[^1].Add<Clods>();
        return whole;
    }

    /// <summary>A tail that shrinks away after so many seconds, or when it is told.</summary>
    public static TrailManager Tail(this SceneObject whole, Colour colour, float width, float length, float seconds = float.MaxValue) =>
        whole.Trail(colour, width, length).Children[^1].Add(new TrailManager { startTime = length, duration = seconds });

    public static int Hex(this Colour colour) => colour.R << 16 | colour.G << 8 | colour.B;
}
