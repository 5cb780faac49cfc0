namespace Drumroad.Game.Art.Monsters;

/// <summary>A monster being put together: pieces, each with its colour and the bones that carry it.</summary>
internal sealed class Figure(float cell, float tolerance)
{
    /// <summary>Keeps texture places positive beyond the picture's edge; the material takes it back.</summary>
    public static readonly Vector2 PictureShift = new(8);

    private readonly Sculpture sculpture = new() { Cell = cell, Tolerance = tolerance, HiddenDepth = .05f, Shade = .8f };
    private (Vector3 Centre, float Half)? face;

    /// <summary>The place of the face: what is added with <c>Skin</c> later shows it where it faces front.</summary>
    public Figure Face(float x, float y, float half)
    {
        face = (new(x, y, 0), half);
        return this;
    }

    /// <summary>The place of the face on a finished mesh, worked out from where its picture lies.</summary>
    public static (Vector3 Centre, float Half) FaceOf(MeshData mesh)
    {
        var (points, uvs) = (mesh.Points, mesh.Uvs!);
        var skin = Enumerable.Range(0, points.Length).Where(i => uvs[i].X > PictureShift.X / 2).ToArray();
        int first = skin.MinBy(i => uvs[i].X), last = skin.MaxBy(i => uvs[i].X);
        float whole = (points[first].X - points[last].X) / (uvs[last].X - uvs[first].X);
        return (points[first] + new Vector3((uvs[first] - PictureShift - new Vector2(.5f)) * whole, 0), whole / 2);
    }

    public Figure Add(Clay clay, Dye paint, Joint joint = Joint.Root, float? cell = null)
    {
        sculpture.Add(clay, paint, Stiff(joint), cell: cell);
        return this;
    }

    public Figure Add(Solid solid, Dye paint, Joint joint = Joint.Root)
    {
        sculpture.Add(solid, paint, Stiff(joint));
        return this;
    }

    /// <summary>A piece at positive x and its mirror image on the other side.</summary>
    public Figure Pair(Clay clay, Dye paint, Joint right = Joint.Root, float? cell = null)
    {
        var left = new Clay(p => clay.At(p with { X = -p.X }), clay.Low with { X = -clay.High.X }, clay.High with { X = -clay.Low.X });
        var leftPaint = new Dye(p => paint.At(p with { X = -p.X }));
        return Add(clay, paint, right, cell).Add(left, leftPaint, right.OtherSide(), cell);
    }

    public Figure Pair(Solid solid, Dye paint, Joint right = Joint.Root) => Add(solid, paint, right).Add(solid.Flip(), paint, right.OtherSide());

    /// <summary>A stiff piece with the face on it.</summary>
    public Figure Skin(Clay clay, Dye paint, Joint joint) => Skin(clay, paint, joint, joint, 0, 1);

    /// <summary>A soft piece with the face on it. It follows one bone below and another above, from one height to the other.</summary>
    public Figure Skin(Clay clay, Dye paint, Joint below, Joint above, float from, float to)
    {
        sculpture.Add(clay, paint, Between(below, above, from, to), OnFace);
        return this;
    }

    public MeshData Make()
    {
        var mesh = sculpture.Make();
        if (face is not var (centre, half)) return mesh;
        // Around the face the light is that of a flat front: no edge of shade may cross the features.
        for (int i = 0; i < mesh.Normals.Length; i++)
        {
            var n = mesh.Normals[i];
            float far = (mesh.Points[i] with { Z = 0 } - centre).Length() / half;
            float front = Math.Clamp((n.Z - .1f) / .5f, 0, 1) * Math.Clamp((1.35f - far) / .6f, 0, 1);
            mesh.Normals[i] = Vector3.Normalize(Vector3.Lerp(n, new(n.X * .5f, .4f, .8f), front * .8f));
        }
        return mesh;
    }

    private Vector2? OnFace(Vector3 p, Vector3 normal)
    {
        if (normal.Z < .05f || face is not var (centre, half)) return null;
        return new Vector2(.5f - (p.X - centre.X) / (2 * half), .5f - (p.Y - centre.Y) / (2 * half)) + PictureShift;
    }

    private static Func<Vector3, Skinning> Stiff(Joint joint)
    {
        var only = new Skinning((byte)joint, (byte)joint, 255);
        return _ => only;
    }

    private static Func<Vector3, Skinning> Between(Joint below, Joint above, float from, float to) => p =>
    {
        float up = Math.Clamp((p.Y - from) / MathF.Max(to - from, .001f), 0, 1);
        return new((byte)above, (byte)below, (byte)(up * up * (3 - 2 * up) * 255));
    };
}
