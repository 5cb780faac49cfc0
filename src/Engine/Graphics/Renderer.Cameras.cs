using System.Numerics;
using Drumroad.Engine.Graphics.Gpu;
using Drumroad.Engine.Scenes;
using Raylib_cs;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    private const int Front = 0, Back = 1;
    // Outlines: their width as a share of half the picture's height, and the distance from which they get thinner.
    private const float OutlineWidth = 0.0024f, OutlineReach = 26;

    private readonly Dictionary<string, GpuProgram> shaders = [];
    private readonly List<(MeshRenderer Mesh, float Distance)> solids = [];
    private readonly Vector4[] rows = new Vector4[MeshRenderer.MostBones * 3];

    private void Draw(Camera camera, Target target)
    {
        float aspect = (float)target.Width / target.Height;
        var view = new Viewpoint(camera.View, camera.Projection(aspect));
        var air = camera.Atmosphere ?? Atmosphere.Current;
        Gather(camera, view);

        if (camera.ClearsSky) DrawSky(view, air);
        Gl.Clear(Gl.DepthBit);
        Rlgl.EnableDepthTest();
        Rlgl.DisableColorBlend();
        foreach (var (mesh, _) in solids) DrawSolid(mesh, view, air);
        if (Quality != Quality.Low) DrawOutlines(view, air, aspect);
        RestoreFlat();
    }

    private void Gather(Camera camera, in Viewpoint view)
    {
        solids.Clear();
        foreach (var drawable in Stage.Of(World.Current).Drawables.Members)
        {
            if ((camera.Mask >> drawable.Object.Layer & 1) == 0) continue;
            if (drawable is not MeshRenderer { Mesh.Triangles.Length: > 0 } mesh) continue;
            var (centre, radius) = mesh.Ball();
            if (view.Sees(centre, radius)) solids.Add((mesh, Vector3.Dot(centre - view.Eye, view.Forward)));
        }
        solids.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
    }

    private void DrawSky(in Viewpoint view, Atmosphere air)
    {
        Matrix4x4.Invert(view.Matrix, out var back);
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        Rlgl.DisableBackfaceCulling();
        var shader = Shader("sky", () => new("screen.vert", "sky.frag"));
        shader.Use();
        shader.Set("back", back);
        shader.Set("eye", view.Eye);
        shader.Set("top", air.SkyColour);
        shader.Set("horizon", air.FogColour);
        DrawScreen();
        Rlgl.EnableBackfaceCulling();
    }

    private void DrawSolid(MeshRenderer mesh, in Viewpoint view, Atmosphere air)
    {
        var material = mesh.Material;
        bool toon = material.Shade == Shade.Toon;
        var shader = (toon, mesh.IsSkinned) switch
        {
            (true, true) => Shader("toon skinned", () => new("surface.vert", "toon.frag", "TOON", "SKINNED")),
            (true, false) => Shader("toon", () => new("surface.vert", "toon.frag", "TOON")),
            (false, true) => Shader("flat skinned", () => new("surface.vert", "toon.frag", "SKINNED")),
            (false, false) => Shader("flat", () => new("surface.vert", "toon.frag")),
        };
        shader.Use();
        shader.Set("view", view.Matrix);
        shader.Set("eye", view.Eye);
        shader.Set("sun", Vector3.Normalize(air.Sun));
        shader.Set("sunColour", air.SunColour);
        shader.Set("ambient", air.Ambient);
        shader.Set("fog", new Vector2(air.FogStart, air.FogEnd));
        shader.Set("fogColour", air.FogColour);
        shader.Set("tint", material.Tint.ToVector());
        shader.Set("flash", material.Flash);
        shader.Set("textureArea", new Vector4(material.TextureOffset, material.TextureScale.X, material.TextureScale.Y));
        shader.Set("picture", 0, material.Texture is { } t ? GpuTexture.Of(t) : GpuTexture.White);
        DrawMesh(mesh, shader, Front);
    }

    private void DrawOutlines(in Viewpoint view, Atmosphere air, float aspect)
    {
        foreach (var (mesh, _) in solids)
        {
            if (!mesh.Material.HasOutline || mesh.Material.Shade != Shade.Toon) continue;
            var shader = mesh.IsSkinned
                ? Shader("outline skinned", () => new("surface.vert", "outline.frag", "OUTLINE", "SKINNED"))
                : Shader("outline", () => new("surface.vert", "outline.frag", "OUTLINE"));
            shader.Use();
            shader.Set("view", view.Matrix);
            shader.Set("eye", view.Eye);
            shader.Set("fog", new Vector2(air.FogStart, air.FogEnd));
            shader.Set("fogColour", air.FogColour);
            shader.Set("tint", mesh.Material.Tint.ToVector());
            shader.Set("outline", new Vector4(OutlineWidth, OutlineReach, aspect, 0));
            DrawMesh(mesh, shader, Back);
        }
    }

    /// <summary>Draws one mesh in its pose without the faces of one side, as seen in the game's space.</summary>
    private void DrawMesh(MeshRenderer mesh, GpuProgram shader, int hidden)
    {
        int count = mesh.Pose(rows);
        shader.Set("bones", rows.AsSpan(0, count));
        // The game counts triangles clockwise, the card the other way round; mirrored objects turn them once more.
        bool mirrored = Vector3.Dot(Vector3.Cross(Xyz(rows[0]), Xyz(rows[1])), Xyz(rows[2])) < 0;
        if (mesh.Material.IsTwoSided && hidden == Front) Rlgl.DisableBackfaceCulling();
        else Rlgl.SetCullFace(mirrored ? 1 - hidden : hidden);
        GpuMesh.Of(mesh.Mesh!).Draw();
        if (mesh.Material.IsTwoSided) Rlgl.EnableBackfaceCulling();
    }

    private GpuProgram Shader(string name, Func<GpuProgram> make) => shaders.TryGetValue(name, out var shader) ? shader : shaders[name] = make();

    private uint screen;

    private void DrawScreen()
    {
        if (screen == 0) screen = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(screen);
        Rlgl.DrawVertexArray(0, 3);
    }

    /// <summary>Leaves the card as flat drawing expects it.</summary>
    private static void RestoreFlat()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableTexture();
        Rlgl.SetCullFace(Back);
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
    }

    private static Vector3 Xyz(Vector4 v) => new(v.X, v.Y, v.Z);
}
