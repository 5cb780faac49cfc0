using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Art.World;

/// <summary>A dome of dusk: what happens inside it stands out, the land beyond sinks into the dark.</summary>
internal static class DarkSky
{
    private const float Radius = 36;
    private static readonly Recipe dome = new("dark-sky", () => new Sculpture { Shade = 0 }.Add(Forms.Dome(Radius, Radius, 28).Move(0, -14, 0), 0x1c0f38).Make());

    [Template("darkSky")]
    private static SceneObject Build()
    {
        var sky = new SceneObject("darkSky");
        sky.Add(new MeshRenderer { Mesh = MeshCache.Get(dome), Material = new() { Shade = Shade.Glass, Tint = Colour.White.Fade(0.62f), IsTwoSided = true, HasOutline = false, CastsShadow = false, Order = -200 } });
        return sky;
    }
}
