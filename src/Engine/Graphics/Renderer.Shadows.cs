using System.Runtime.InteropServices;
using Drumroad.Engine.Graphics.Gpu;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    // How far outside the lit ball something may stand and still cast a shadow into it.
    private const float CasterReach = 60;
    private const int FineShadows = 2048;

    private DepthMap? shadows;
    private Viewpoint sunView;

    private bool CastsShadows => Quality != Quality.Low;
    private int ShadowSize => Quality == Quality.High ? FineShadows : FineShadows / 2;

    /// <summary>Measures from the sun how far the light comes around the place that the camera looks at.</summary>
    private void MeasureShadows(Camera camera, in Viewpoint view, Atmosphere air)
    {
        if (!CastsShadows) return;
        if (shadows?.Size != ShadowSize)
        {
            shadows?.Dispose();
            shadows = new(ShadowSize);
        }
        sunView = SunView(camera, view, air);
        shadows.Clear();
        CastShadows(camera, CollectionsMarshal.AsSpan(DrawList.Of(World.Current).Drawables.Members));
    }

    private void CastShadows(Camera camera, ReadOnlySpan<Drawable> drawables)
    {
        pass++;
        shadows!.Begin();
        BeginSolids();
        Gl.DepthOffset(1.5f, 4);
        foreach (var drawable in drawables)
        {
            if (drawable is not MeshRenderer { Mesh.Triangles.Length: > 0, Material: { CastsShadow: true, Shade: Shade.Toon or Shade.Flat } } mesh) continue;
            if (!camera.Sees(drawable.Object)) continue;
            var (centre, radius) = mesh.Ball();
            if (!sunView.Sees(centre, radius)) continue;
            var shader = Shader("depth", mesh.IsSkinned);
            shader.Use();
            if (IsNew(shader)) shader.Set("view", sunView.Matrix);
            DrawMesh(mesh, shader, Cull.Front);
        }
        Gl.DepthOffset(0, 0);
    }

    /// <summary>The sun's view of a ball. It moves in whole points of the map, so that edges stand still while the camera glides.</summary>
    private Viewpoint SunView(Camera camera, in Viewpoint view, Atmosphere air)
    {
        var (centre, radius) = (view.Eye + view.Forward * (camera.ShadowDistance + camera.StandOff), camera.ShadowRadius);
        var turn = Maths.LookRotation(-air.Sun, Vector3.UnitY)!.Value;
        float grain = radius * 2 / ShadowSize;
        var place = Vector3.Transform(centre, Quaternion.Inverse(turn));
        place = new(MathF.Round(place.X / grain) * grain, MathF.Round(place.Y / grain) * grain, place.Z - radius - CasterReach);
        var pose = Matrix4x4.CreateFromQuaternion(turn);
        pose.Translation = Vector3.Transform(place, turn);
        Matrix4x4.Invert(pose, out var seen);
        return new(seen, Matrix4x4.CreateOrthographicLeftHanded(radius * 2, radius * 2, 0, radius * 2 + CasterReach));
    }
}
