/*
 * Builds the renderer's shader programs from a table of recipes and keeps them by name and by
 * whether they bend with bones. Drawing code asks Shader, which builds a missing one on the spot,
 * while CompileAhead fills the same store step by step.
 */
using Drumroad.Engine.Graphics.Gpu;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    /// <summary>
    /// Names asked of Shader must stand here, or the lookup throws.
    /// </summary>
    private static readonly Dictionary<string, (string Vertex, string Fragment, string[] Switches)> recipes = new()
    {
        ["toon"] = ("surface.vert", "toon.frag", ["TOON", "SHADOWS"]),
        ["plain"] = ("surface.vert", "toon.frag", ["TOON"]),
        ["flat"] = ("surface.vert", "toon.frag", []),
        ["glass"] = ("surface.vert", "toon.frag", ["TOON", "CLEAR"]),
        ["glow"] = ("surface.vert", "toon.frag", ["CLEAR", "GLOW"]),
        ["outline"] = ("surface.vert", "outline.frag", ["OUTLINE"]),
        ["depth"] = ("surface.vert", "depth.frag", ["DEPTH"]),
        ["effect"] = ("effect.vert", "effect.frag", []),
        ["sky"] = ("screen.vert", "sky.frag", []),
        ["blur"] = ("screen.vert", "blur.frag", []),
    };

    private readonly Dictionary<(string Name, bool IsSkinned), GpuProgram> shaders = [];
    /// <summary>
    /// True once CompileAhead has gone through the table and found nothing missing.
    /// </summary>
    private bool isCompiled;

    private GpuProgram Shader(string name, bool skinned = false)
    {
        if (shaders.TryGetValue((name, skinned), out var shader)) return shader;
        var (vertex, fragment, switches) = recipes[name];
        return shaders[(name, skinned)] = new(vertex, fragment, skinned ? [.. switches, "SKINNED"] : switches);
    }

    /// <summary>Compiles one shader a frame until all stand, so that none holds up a battle when it is first needed.</summary>
    private void CompileAhead()
    {
        foreach (var (name, recipe) in recipes)
            foreach (bool skinned in new[] { false, true })
            {
                // Only surface.vert has a form for bones: seven recipes twice and three once make
                // 17 programs.
                if (shaders.ContainsKey((name, skinned)) || skinned && recipe.Vertex != "surface.vert") continue;
                Shader(name, skinned);
                return;
            }
        isCompiled = true;
    }
}
