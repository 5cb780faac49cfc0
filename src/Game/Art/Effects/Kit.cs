using System.Numerics;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Art.Effects;

/// <summary>Puts effects together: each call adds a part and answers it, or the whole where nothing more is said about the part.</summary>
internal static class Kit
{
    public static SceneObject Part(this SceneObject whole, string name = "part", Vector3 at = default) => new(name, whole) { LocalPosition = at };

    /// <summary>A part of light.</summary>
    public static SceneObject Light(this SceneObject whole, MeshData mesh, float cover = 0.75f, Vector3 at = default)
    {
        var part = whole.Part("light", at);
        part.Add(new MeshRenderer { Mesh = mesh, Material = Sheen.Material(cover) });
        return part;
    }

    /// <summary>A solid part, cast once.</summary>
    public static SceneObject Solid(this SceneObject whole, Recipe recipe, Material? material = null, Vector3 at = default)
    {
        var part = whole.Part("solid", at);
        part.Add(new MeshRenderer { Mesh = MeshCache.Get(recipe), Material = material ?? Figures });
        return part;
    }

    public static SceneObject Particles(this SceneObject whole, ParticleSettings settings, Vector3 at = default)
    {
        whole.Part("particles", at).Add(new ParticleSystem { Settings = settings });
        return whole;
    }

    public static SceneObject Trail(this SceneObject whole, Colour colour, float width, float seconds, Vector3 at = default, bool glows = false)
    {
        whole.Part("trail", at).Add(new Trail { Width = width, Length = seconds, Colour = colour, EndColour = colour.Fade(0), IsGlow = glows });
        return whole;
    }

    /// <summary>What solid shots and summons are made of.</summary>
    public static Material Figures { get; } = new() { Shadow = 0.5f, CastsShadow = false };
}
