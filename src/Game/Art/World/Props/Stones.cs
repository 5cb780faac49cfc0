/*
 * Builds boulders, pebbles, banded pillars and crystals as Props keyed by their colours and, for
 * some, a size. Rock carves Clay balls with cutting planes, while the others turn a profile on
 * Forms.Lathe and then stretch, warp or tilt it. All of them take their variation from r in
 * sequence, so a new draw shifts the values after it. Where several stones form one prop, the loop
 * index places them and, in Rock and Crystal, also makes later ones smaller.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World.Props;

internal static class Stones
{
    /// <summary>A boulder with broken faces, or two.</summary>
    public static Prop Rock(int stone, int? cover = null) => new($"rock-{stone:x}-{cover:x}", 4, r =>
    {
        var rock = new Sculpture { Cell = 0.34f, Tolerance = 0.05f, ShadeReach = 1.2f };
        int count = r.Next(1, 3);
        for (int i = 0; i < count; i++)
        {
            // A second boulder is divided by 1.6, so it measures 0.5 to 0.75.
            float size = r.Between(0.8f, 1.2f) / (1 + i * 0.6f);
            var centre = V(i * 1.3f, size * 0.35f, i * 0.3f);
            var boulder = Shapes.Ball(centre, V(size * 1.25f, size, size));
            for (int cut = 0; cut < 6; cut++)
            {
                // Six directions about 60 degrees apart, each shifted at random and tilted
                // upwards, so the flat faces go around the sides and shoulders.
                var face = OnCircle(cut * 1.05f + r.Between(-0.4f, 0.4f), 1, r.Between(0.1f, 0.9f));
                // The plane lies at 72 to 92 percent of size from the centre, near enough to take
                // a slice off the ball and too far to cut away its core.
                boulder = boulder.Below(centre + Vector3.Normalize(face) * size * r.Between(0.72f, 0.92f), face, 0.08f);
            }

            // The centre is at 0.35 of size, so an uncut top would be at 1.35. Moss fades in from
            // 0.75 to 1.05, which leaves the lower part bare stone.
            var paint = cover is { } moss ? Upward(stone, moss, size * 0.75f, size * 1.05f) : Upward(Tone(stone, -0.15f), Tone(stone, 0.12f), size * 1.3f);
            // A downward normal turns the cut around: what lies under -0.3 is removed, as it would
            // be underground.
            rock.Add(boulder.Below(V(0, -0.3f, 0), -Vector3.UnitY), paint);
        }
        return rock;
    });

    /// <summary>A few small stones.</summary>
    public static Prop Pebbles(int stone) => new($"pebbles-{stone:x}", 3, r =>
    {
        var pebbles = new Sculpture { ShadeReach = 0.3f, Shade = 0.5f };
        for (int i = 0; i < 3; i++)
        {
            float size = r.Between(0.1f, 0.26f);
            var pebble = Forms.Lathe([new(size, -0.05f), new(size * 0.85f, size * 0.5f), new(0, size * 0.8f)], 5).Stretch(1.2f, 1, 0.9f);
            // Steps of 2.2 radians, about 126 degrees, spread the three stones around the middle.
            pebbles.Add(pebble.Move(MathF.Cos(i * 2.2f) * 0.32f, 0, MathF.Sin(i * 2.2f) * 0.3f), Tone(stone, r.Between(-0.1f, 0.15f)));
        }
        return pebbles;
    });

    /// <summary>A tall rock with level bands of colour.</summary>
    public static Prop Pillar(int stone, int band, float high = 7) => new($"pillar-{stone:x}-{band:x}-{high}", 4, r =>
    {
        float top = high * r.Between(0.7f, 1.15f), wide = r.Between(1.7f, 2.4f);
        var ledges = new List<Vector2>();
        // Heights rise by 0.9 to 1.5 and stay below top, as the profile must climb in order. The
        // radius loses up to a quarter on the way and varies at random, which makes the ledges.
        for (float y = 0.5f; y < top; y += r.Between(0.9f, 1.5f)) ledges.Add(new(wide * r.Between(0.82f, 1.12f) * (1 - 0.25f * y / top), y));

        // Shifts the waves of both the warp and the bands, so pillars of the same colours still
        // differ.
        float bend = r.Between(0, 6);
        var pillar = Forms.Lathe([new(wide * 1.25f, -0.6f), .. ledges, new(wide * 0.85f, top), new(wide * 0.3f, top + 0.35f)], 9, crease: 0.85f)
            .Warp(p => V(p.X * (1 + 0.14f * MathF.Sin(p.Z * 1.3f + bend)), p.Y, p.Z * 0.9f));
        // Depends on height alone, which keeps the bands level. The sine repeats about every 3
        // units.
        var bands = new Dye(p => Vector3.Lerp(Dye.ToVector(stone), Dye.ToVector(band), 0.5f + 0.5f * MathF.Sin(p.Y * 2.1f + bend)));
        return new Sculpture { Cell = 0.7f, Tolerance = 0.08f, ShadeReach = 2.4f }.Add(pillar, bands);
    });

    /// <summary>Crystals that grow out of the ground, seen to glow from below.</summary>
    public static Prop Crystal(int colour, float size = 1) => new($"crystal-{colour:x}-{size}", 4, r =>
    {
        var cluster = new Sculpture { Cell = 0.3f, ShadeReach = 0.8f, Shade = 0.6f };
        int count = r.Next(3, 6);
        for (int i = 0; i < count; i++)
        {
            // Only the first crystal stands nearly upright, at about 6 degrees; the others lean by
            // about 27.
            float turn = i * Maths.GoldenAngle, high = size * r.Between(1.3f, 3) / (1 + i * 0.22f), wide = high * 0.17f + 0.08f, lean = i == 0 ? 0.1f : 0.5f;
            Vector3 foot = OnCircle(turn, 0.4f, 0) * i * 0.4f, up = OnCircle(turn, lean, 1);
            var crystal = Forms.Lathe([new(wide * 0.7f, -0.3f), new(wide, high * 0.62f), new(0, high)], 6, crease: 0.95f).Stand(foot, up);
            // The fade follows the crystal's own lean instead of the height, so a tilted one is
            // also dark at the foot and pale at the tip.
            cluster.Add(crystal, Dye.Fade(Tone(colour, -0.3f), Tone(colour, 0.45f), default, up * high));
        }
        return cluster;
    });
}
