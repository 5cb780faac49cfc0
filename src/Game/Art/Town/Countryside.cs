using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.World;
using Drumroad.Game.Art.World.Props;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town;

/// <summary>The land before and behind the town, in pieces along the strip.</summary>
internal static class Countryside
{
    private const float From = -112, To = 140, Piece = 28;
    private const float NearZ = 16, FarZ = -84, YardZ = -13.5f;
    private const float PathHalf = 3.1f;
    /// <summary>Nobody looks behind the house but through its windows.</summary>
    private static readonly (float From, float To) behindHouse = (-41, 35);

    /// <param name="yard">Dyes all that grows, at night.</param>
    public static void Build(SceneObject parent, Season season, Material soil, Material plants, Material small)
    {
        soil.Texture = Patterns.Picture(Pattern.Lawn);
        (soil.HasOutline, soil.CastsShadow, small.HasOutline, small.CastsShadow) = (false, false, false, false);
        int count = (int)((To - From) / Piece);
        var pieces = new (MeshData Ground, MeshData? Plants, MeshData? Small)[count];
        Parallel.For(0, count, i => pieces[i] = Grow(season, From + i * Piece, i));
        foreach (var (ground, tall, low) in pieces)
        {
            var o = new SceneObject("land", parent);
            new SceneObject("ground", o).Add(new MeshRenderer { Mesh = ground, Material = soil });
            if (tall is not null) new SceneObject("plants", o).Add(new MeshRenderer { Mesh = tall, Material = plants });
            if (low is not null) new SceneObject("small", o).Add(new MeshRenderer { Mesh = low, Material = small });
        }
    }

    /// <summary>Level where knights walk, hills beyond.</summary>
    public static float Height(float x, float z)
    {
        float away = YardZ - 3 - z;
        if (away <= 0) return 0;
        return Noise.Step(0, 30, away) * (1.5f + 5 * Hills(x, z, 21, 3)) + MathF.Max(0, away - 22) * 0.07f;
    }

    private static float Hills(float x, float z, float size, int seed) => Noise.At(z, (x - From) / 246 * 180, size, seed);

    private static (MeshData, MeshData?, MeshData?) Grow(Season season, float from, int index)
    {
        var random = new Random(index * 7 + 3);
        MeshPile tall = new(), low = new();
        var shades = new List<Vector3>();

        void Plant(MeshPile pile, Prop prop, float x, float z, float size, float room)
        {
            var pose = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(random.NextSingle() * MathF.Tau) * Matrix4x4.CreateTranslation(x, Height(x, z) - 0.05f, z);
            float tone = 1 + (random.NextSingle() - 0.5f) * 0.14f;
            pile.Add(prop.Mesh(random.Next(prop.Variants)), pose, new(tone, tone, tone));
            if (room > 0) shades.Add(new(x, z, room * size));
        }

        bool IsHidden(float x) => x > behindHouse.From && x < behindHouse.To;
        Prop round = Trees.Round(season.Tree), fir = Trees.Fir(season.Fir, season.Snow), bush = Plants.Bush(season.Hedge);
        for (int i = 0; i < 26; i++)
        {
            float x = from + random.NextSingle() * Piece, z = -17 - MathF.Pow(random.NextSingle(), 1.4f) * 52;
            if (IsHidden(x) && i % 3 > 0) continue;
            Plant(tall, i % 5 < 2 ? fir : round, x, z, random.Between(0.85f, 1.35f), 2.6f);
        }
        if (!IsHidden(from + Piece / 2))
            for (int i = 0; i < 9; i++) Plant(tall, bush, from + random.NextSingle() * Piece, random.Between(-15.5f, -14.2f), random.Between(0.8f, 1.3f), 1.2f);
        for (int i = 0; i < 60; i++)
        {
            float x = from + random.NextSingle() * Piece, z = random.Next(3) > 0 ? random.Between(3.6f, 9) : random.Between(-12.5f, -3.6f);
            if (x > behindHouse.From - 2 && x < behindHouse.To + 2) continue;
            var prop = season.Snow is not null ? Plants.Tuft(0xc4d6ee) : (i % 4) switch { 0 => Plants.Flower(0xfffaf0, 0xffcf3d), 1 => Plants.Flower(0xff8fb0, 0xffe27a), _ => Plants.Tuft(Tone(season.Grass, -0.08f)) };
            Plant(low, prop, x, z, random.Between(0.6f, 0.95f), 0);
        }
        return (Ground(season, from, shades), tall.Merge(), low.Merge());
    }

    private static MeshData Ground(Season season, float from, List<Vector3> shades)
    {
        const int columns = 28;
        float[] rows = [NearZ, 12, 9, 7, 5.5f, 4.4f, 3.8f, 3.3f, 2.8f, 2.2f, 1, 0, -1, -2.2f, -2.8f, -3.3f, -3.8f, -4.4f, -5.5f, -7, -9, -11, -13, -15, -17, -20, -24, -29, -35, -43, -53, -66, FarZ];
        int wide = columns + 1;
        var (points, normals, colours, uvs) = (new Vector3[rows.Length * wide], new Vector3[rows.Length * wide], new Colour[rows.Length * wide], new Vector2[rows.Length * wide]);
        var triangles = new List<int>();
        for (int j = 0; j < rows.Length; j++)
            for (int i = 0; i <= columns; i++)
            {
                float x = from + Piece * i / columns, z = rows[j];
                int at = j * wide + i;
                points[at] = new(x, Height(x, z), z);
                normals[at] = Vector3.Normalize(new(Height(x - 1, z) - Height(x + 1, z), 2, Height(x, z - 1) - Height(x, z + 1)));
                float light = 1;
                foreach (var shade in shades)
                {
                    float far = ((shade.X - x) * (shade.X - x) + (shade.Y - z) * (shade.Y - z)) / (shade.Z * shade.Z * 1.6f);
                    if (far < 1) light *= 1 - 0.3f * (1 - far);
                }
                colours[at] = Colour.From(Soil(season, x, z) * MathF.Max(light, 0.6f));
                uvs[at] = new((x - From) / Patterns.Span, (NearZ - z) / Patterns.Span);
                if (i == columns || j == rows.Length - 1) continue;
                triangles.AddRange([at, at + 1, at + wide, at + 1, at + wide + 1, at + wide]);
            }
        return new() { Points = points, Normals = normals, Colours = colours, Uvs = uvs, Triangles = [.. triangles] };
    }

    private static Vector3 Soil(Season season, float x, float z)
    {
        var grass = Vector3.Lerp(Dye.ToVector(season.Grass), Dye.ToVector(season.Meadow), Noise.Step(0.4f, 0.62f, Hills(x, z, 9, 5)));
        float off = MathF.Abs(z) - PathHalf + (Hills(x, 0, 6, 6) - 0.5f) * 1.2f;
        return Vector3.Lerp(Dye.ToVector(season.Path), grass, Noise.Step(-0.5f, 0.5f, off));
    }
}
