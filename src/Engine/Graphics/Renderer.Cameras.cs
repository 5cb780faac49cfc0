/*
 * Draws what one camera sees into a target, from the first shadow to the last see-through thing.
 * Draw measures the view and the sun's shadows, lets Gather sort the visible drawables into solids
 * and see-through ones, and then lays down sky, solids, outlines and see-through things in that
 * order. The lists and the row buffer are reused from draw to draw, so one draw must end before
 * the next begins. Programs get their shared values once per pass, which the pass number keeps
 * track of.
 */
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Graphics.Gpu;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    // Outlines: their width as a share of half the picture's height, and the distance from which they get thinner.
    private const float OutlineWidth = 0.003f, OutlineReach = 26, OutlinePush = 0.0004f;
    /// <summary>
    /// Replaces the outline's width where a material has a rim, and is not scaled by the camera's
    /// own outline setting.
    /// </summary>
    private const float RimWidth = 0.0125f;

    /// <summary>
    /// Nearest first after Gather. DrawOutlines walks the same list again, so whoever fills it by
    /// hand must clear it first.
    /// </summary>
    private readonly List<(MeshRenderer Mesh, float Distance)> solids = [];
    /// <summary>
    /// A set, because several renderers may share one mesh that should go to the card once.
    /// </summary>
    private readonly HashSet<MeshData> unsent = [];
    /// <summary>
    /// Three rows a bone, 144 in all; a 49th bone would run past the end.
    /// </summary>
    private readonly Vector4[] rows = new Vector4[MeshRenderer.MostBones * 3];
    /// <summary>Has no vertices: its shader makes them up.</summary>
    private readonly VertexArray<Vector2> screen = new();
    /// <summary>
    /// Goes up whenever the shared values may have changed, for instance between the sun's view and
    /// the camera's.
    /// </summary>
    private int pass;

    /// <summary>
    /// Shadows come before the target begins, since they make the shadow map the place that is
    /// drawn into. Depth is cleared after the sky, so solids start from an empty depth whether or
    /// not a sky was drawn.
    /// </summary>
    private void Draw(Camera camera, Target target, bool isClear = false)
    {
        var (view, air, aspect) = Look(camera, target);
        MeasureShadows(camera, view, air);
        target.Begin(camera.Area);
        Gather(camera, view, camera.Projection(aspect).M22 * target.Height * camera.Area.W);
        if (camera.ClearsSky && !isClear) DrawSky(view, air);
        Gl.ClearDepth();
        BeginSolids();
        pass++;
        foreach (var (mesh, _) in solids) DrawSolid(mesh, camera, view, air);
        DrawOutlines(camera, view, air, aspect);
        DrawClear(camera, view, air);
    }

    /// <summary>
    /// The camera's area holds shares of the target: half the width of 1920 by 1080 gives 960 /
    /// 1080, about 0.89. The stand-off moves both ends of the fog, so its length stays the same.
    /// </summary>
    private static (Viewpoint View, Atmosphere Air, float Aspect) Look(Camera camera, Target target)
    {
        float aspect = target.Width * camera.Area.Z / (target.Height * camera.Area.W);
        var air = camera.Atmosphere ?? Atmosphere.Current;
        var fog = new Vector2(air.FogStart, air.FogEnd) + new Vector2(camera.StandOff);
        return (new(camera.View, camera.Projection(aspect)) { Fog = fog }, air, aspect);
    }

    /// <param name="lens">The pixels across a ball that is as far away as its radius.</param>
    private void Gather(Camera camera, in Viewpoint view, float lens)
    {
        solids.Clear();
        clear.Clear();
        foreach (var drawable in DrawList.Of(World.Current).Drawables.Members)
        {
            if (!camera.Sees(drawable.Object) || CastsShadows && drawable is BlobShadow { IsStandIn: true }) continue;
            var mesh = drawable as MeshRenderer;
            // A mesh that has not come yet compares as null and is skipped too. This must stand
            // before Ball, which needs the mesh.
            if (mesh is not null && !(mesh.Mesh?.Triangles.Length > 0)) continue;
            var (centre, radius) = mesh?.Ball() ?? ((Effect)drawable).Ball();
            if (radius <= 0 || !view.Sees(centre, radius)) continue;
            if (mesh is not null && !GpuMesh.IsSent(mesh.Mesh!)) unsent.Add(mesh.Mesh!);
            float distance = Vector3.Dot(centre - view.Eye, view.Forward);
            // The distance counts as at least the radius, so a ball around or behind the eye gives
            // the full lens and never divides by zero. With a lens of 1440, a radius of 1 at
            // distance 10 makes 144 pixels.
            mesh?.MostPixels = MathF.Max(mesh.MostPixels, lens * radius / MathF.Max(distance, radius));
            if (mesh is { Material.Shade: Shade.Toon or Shade.Flat }) solids.Add((mesh, distance));
            else clear.Add(new(drawable, distance, mesh?.Material.Order ?? ((Effect)drawable).Order));
        }
        // Near solids first, so that the depth test can spare the card what they hide.
        solids.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        // Several new meshes go together; a single one is left to GpuMesh.Of when it is drawn.
        if (unsent.Count > 1) GpuMesh.Send([.. unsent]);
        unsent.Clear();
    }

    /// <summary>
    /// Covers the whole area without testing depth, so it has to come before everything else.
    /// </summary>
    private void DrawSky(in Viewpoint view, Atmosphere air)
    {
        Matrix4x4.Invert(view.Matrix, out var back);
        Gl.TestDepth(false);
        Gl.Blend(false);
        Gl.Hide(Cull.None);
        var shader = Shader("sky");
        shader.Use();
        shader.Set("back", back);
        shader.Set("eye", view.Eye);
        shader.Set("zenith", air.SkyColour);
        shader.Set("horizon", air.FogColour);
        shader.Set("span", air.SkySpan);
        shader.Set("width", air.SkyWidth);
        shader.Set("blend", air.SkyBlend);
        shader.Set("turn", air.CloudTurn);
        shader.Set("hasSky", Given(air.Skies));
        shader.Set("hasClouds", Given(air.Clouds));
        // A texture on its first way to the card passes through slot 0, so that one is set last.
        for (int i = 1; i >= 0; i--)
        {
            // Skies take slots 0 and 1, clouds 2 and 3.
            shader.Set(i == 0 ? "clouds0" : "clouds1", i + 2, GpuTexture.Of(air.Clouds[i]));
            shader.Set(i == 0 ? "sky0" : "sky1", i, GpuTexture.Of(air.Skies[i]));
        }
        DrawScreen();
    }

    /// <summary>
    /// One number for each of two textures, 1 if it is there: with only the first given, (1, 0).
    /// The array needs two places, even if they are null.
    /// </summary>
    private static Vector2 Given(Texture?[] textures) => new(textures[0] is null ? 0 : 1, textures[1] is null ? 0 : 1);

    /// <summary>
    /// Toon falls back to the same shader without shadows at low quality, where no shadow map is
    /// made.
    /// </summary>
    private void DrawSolid(MeshRenderer mesh, Camera camera, in Viewpoint view, Atmosphere air) =>
        DrawSurface(mesh, Shader(mesh.Material.Shade == Shade.Flat ? "flat" : CastsShadows ? "toon" : "plain", mesh.IsSkinned), camera, view, air);

    /// <summary>
    /// Serves solids, glass and glow alike. Values of the view and the light are set once a pass,
    /// those of the material for each mesh, since the next one may differ.
    /// </summary>
    private void DrawSurface(MeshRenderer mesh, GpuProgram shader, Camera camera, in Viewpoint view, Atmosphere air)
    {
        var material = mesh.Material;
        shader.Use();
        if (IsNew(shader))
        {
            SetView(shader, view, air);
            shader.Set("sun", Vector3.Normalize(air.Sun));
            shader.Set("sunColour", air.SunColour);
            shader.Set("ambient", air.Ambient);
            shader.Set("lamplight", air.Lamplight);
            if (CastsShadows)
            {
                shader.Set("shadowMap", 1, shadows!.Texture);
                shader.Set("shadowView", sunView.Matrix);
                // The size of one point of the map, first as a share of the map, then in the
                // world: a radius of 20 on 2048 points gives about 0.02.
                shader.Set("shadowGrain", new Vector2(1f / shadows.Size, camera.ShadowRadius * 2 / shadows.Size));
            }
        }
        shader.Set("tint", material.Tint.ToVector());
        shader.Set("flash", material.Flash);
        shader.Set("backlight", material.IsBacklit ? air.Backlight : default);
        shader.Set("shadowShare", material.Shadow);
        shader.Set("textureArea", new Vector4(material.TextureOffset, material.TextureScale.X, material.TextureScale.Y));
        shader.Set("picture", 0, GpuTexture.Of(material.Texture));
        DrawMesh(mesh, shader, Cull.Front);
    }

    /// <summary>
    /// Draws the solids once more with only their far sides. A rim shows at every quality and on
    /// flat things, while a plain outline needs toon shade and more than low quality. Glass and
    /// glow are not in the list and get neither.
    /// </summary>
    private void DrawOutlines(Camera camera, in Viewpoint view, Atmosphere air, float aspect)
    {
        foreach (var (mesh, _) in solids)
        {
            var rim = mesh.Material.Rim;
            if (rim is null && (Quality == Quality.Low || !mesh.Material.HasOutline || mesh.Material.Shade != Shade.Toon)) continue;
            var shader = Shader("outline", mesh.IsSkinned);
            shader.Use();
            if (IsNew(shader)) SetView(shader, view, air);
            shader.Set("outline", new Vector4(rim is null ? OutlineWidth * camera.Outline : RimWidth, OutlineReach + camera.StandOff, aspect, OutlinePush));
            shader.Set("rim", rim?.ToVector() ?? default);
            shader.Set("tint", mesh.Material.Tint.ToVector());
            DrawMesh(mesh, shader, Cull.Back);
        }
    }

    /// <summary>Draws one mesh in its pose without the faces of one side, as seen in the game's space.</summary>
    private void DrawMesh(MeshRenderer mesh, GpuProgram shader, Cull hidden)
    {
        int count = mesh.Pose(rows);
        shader.Set("bones", rows.AsSpan(0, count));
        // The game counts triangles clockwise, the card the other way round; mirrored objects turn them once more.
        bool mirrored = Vector3.Dot(Vector3.Cross(Xyz(rows[0]), Xyz(rows[1])), Xyz(rows[2])) < 0;
        // The sign is that of the first bone's axes: a scale of (-1, 1, 1) gives -1, so mirrored.
        // Two-sided meshes show both sides except in the outline pass, where showing near sides
        // would cover the mesh.
        shader.Set("twoSided", !mesh.Material.IsTwoSided ? 0 : mirrored ? -1 : 1);
        if (mesh.Material.IsTwoSided && hidden == Cull.Front) Gl.Hide(Cull.None);
        else Gl.Hide(mirrored == (hidden == Cull.Front) ? Cull.Back : Cull.Front);
        GpuMesh.Of(mesh.Mesh!).Draw();
    }

    /// <summary>Whether a program has its first turn in this pass, and needs the values that all meshes share.</summary>
    private bool IsNew(GpuProgram shader)
    {
        // Asking also marks the program, so the caller must set the shared values straight after a
        // yes.
        if (shader.Pass == pass) return false;
        shader.Pass = pass;
        return true;
    }

    private static void SetView(GpuProgram shader, in Viewpoint view, Atmosphere air)
    {
        shader.Set("view", view.Matrix);
        shader.Set("eye", view.Eye);
        shader.Set("fog", view.Fog);
        shader.Set("fogColour", air.FogColour);
    }

    /// <summary>
    /// Needed before solids and shadows, because the sky turns the depth test off and see-through
    /// things leave blending on.
    /// </summary>
    private static void BeginSolids()
    {
        Gl.TestDepth(true);
        Gl.Blend(false);
    }

    private void DrawScreen() => screen.Draw(0, 3);

    /// <summary>
    /// Leaves out W, which holds the shift in the rows that Pose writes.
    /// </summary>
    private static Vector3 Xyz(Vector4 v) => new(v.X, v.Y, v.Z);
}
