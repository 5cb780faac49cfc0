using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

/// <summary>Looks along its object's z axis at the layers of its mask. Cameras draw in the order of their depth.</summary>
public sealed partial class Camera : Component
{
    private const float LeastAspect = 0.625f;

    public float Depth { get; set; }
    /// <summary>One bit a layer.</summary>
    public uint Mask { get; set; } = uint.MaxValue;
    /// <summary>Layers whose objects it leaves out with all below them, whatever the layers of those.</summary>
    public uint Omitted { get; set; }
    /// <summary>Vertical, in degrees. A picture narrower than the canvas sees more above and below, so that nothing is lost at the sides.</summary>
    public float FieldOfView { get; set; } = 60;
    public bool IsOrthographic { get; set; }
    /// <summary>Half the height of an orthographic view.</summary>
    public float Size { get; set; } = 9;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 200;
    /// <summary>Whether it paints the sky first or draws over what stands.</summary>
    public bool ClearsSky { get; set; } = true;
    /// <summary>Shadows fall within a ball so far ahead; a smaller one gives finer edges.</summary>
    public float ShadowDistance { get; set; } = 26;
    public float ShadowRadius { get; set; } = 28;
    /// <summary>How much further off than usual it stands with a long lens: fog, shadows and fine outlines begin so much later.</summary>
    public float StandOff { get; set; }
    /// <summary>A narrow window sees more above and below: this share of it above.</summary>
    public float Headroom { get; set; } = .5f;
    /// <summary>The part of the picture it fills, from 0 to 1: left, bottom, width, height.</summary>
    public Vector4 Area { get; set; } = new(0, 0, 1, 1);
    /// <summary>Factor of the outlines' width.</summary>
    public float Outline { get; set; } = 1;
    /// <summary>From 0 to 1: how much what it and the cameras before it drew is blurred, behind menus.</summary>
    public float Blur { get; set; }
    /// <summary>From 0 to 1: how much what is bright shines over its edges.</summary>
    public float Bloom { get; set; }
    /// <summary>Shows this object alone, with all below it.</summary>
    public SceneObject? Subject { get; set; }
    /// <summary>The light it sees by, or null for that of the scene.</summary>
    public Atmosphere? Atmosphere { get; set; }

    /// <summary>Nothing that is drawn before it can be seen.</summary>
    internal bool CoversAll => ClearsSky && Area == new Vector4(0, 0, 1, 1);

    public Matrix4x4 View
    {
        get
        {
            var pose = Matrix4x4.CreateFromQuaternion(Object.Rotation);
            pose.Translation = Object.Position;
            Matrix4x4.Invert(pose, out var view);
            return view;
        }
    }

    protected override void Enabled() => DrawList.Of(World).Cameras.Add(this);
    protected override void Disabled() => DrawList.Of(World).Cameras.Remove(this);

    internal bool Sees(SceneObject o)
    {
        if ((Mask >> o.Layer & 1) == 0) return false;
        for (var above = o; Omitted != 0 && above is not null; above = above.Parent)
            if ((Omitted >> above.Layer & 1) != 0) return false;
        for (var above = o; Subject is not null && above != Subject; above = above.Parent)
            if (above is null) return false;
        return true;
    }

    /// <summary>Left-handed: depth grows along +z, from 0 to 1.</summary>
    public Matrix4x4 Projection(float aspect)
    {
        float tall = MathF.Max(1, LeastAspect / aspect);
        var centred = IsOrthographic
            ? Matrix4x4.CreateOrthographicLeftHanded(Size * 2 * tall * aspect, Size * 2 * tall, Near, Far)
            : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(2 * MathF.Atan(MathF.Tan(FieldOfView / 2 * Maths.Degrees) * tall), aspect, Near, Far);
        return centred * Matrix4x4.CreateTranslation(0, (1 - 1 / tall) * (1 - 2 * Headroom), 0);
    }

    /// <summary>Where a point appears: x and y from 0 (left, bottom) to 1, z its distance ahead.</summary>
    public Vector3 WorldToView(Vector3 point, float aspect)
    {
        var seen = Vector3.Transform(point, View);
        var clip = Vector4.Transform(new Vector4(seen, 1), Projection(aspect));
        return new(clip.X / clip.W * .5f + .5f, clip.Y / clip.W * .5f + .5f, seen.Z);
    }

    /// <summary>The ray through a place of the view (0 to 1, from the bottom left).</summary>
    public (Vector3 Origin, Vector3 Direction) Ray(Vector2 place, float aspect)
    {
        Matrix4x4.Invert(View * Projection(aspect), out var back);
        Vector3 At(float depth)
        {
            var p = Vector4.Transform(new Vector4(place * 2 - Vector2.One, depth, 1), back);
            return new Vector3(p.X, p.Y, p.Z) / p.W;
        }
        var near = At(0);
        return (near, Vector3.Normalize(At(1) - near));
    }
}
