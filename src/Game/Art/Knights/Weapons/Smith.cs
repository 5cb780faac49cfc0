using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Weapons;

/// <summary>
/// Makes weapons. Each stands upright here, its grip around the origin; when done it is laid along z, as a fist holds it.
/// Every grade adds size, metal and stones; the third and the sixth change the outline.
/// </summary>
internal sealed partial class Smith
{
    /// <summary>Where a weapon's front, here +z, goes in the hand of an arm that hangs down.</summary>
    private enum Front
    {
        /// <summary>To the figure's right; the edge at -x looks down the arm.</summary>
        Side,
        /// <summary>Between the two, so that neither from ahead nor from the side a blade is only a line.</summary>
        Slant,
        /// <summary>Down the arm: forward once it is raised.</summary>
        Out,
        /// <summary>Up the arm: to the eyes once it is raised.</summary>
        In,
    }

    /// <summary>The highest grade.</summary>
    public const int Finest = 6;

    /// <summary>Sine and cosine of 45 degrees.</summary>
    private const float Half = .70710678f;

    private static readonly Dictionary<string, (Front Front, Action<Smith> Forge)> crafts = new(StringComparer.OrdinalIgnoreCase)
    {
        ["sword"] = (Front.Slant, s => s.Sword()),
        ["shield"] = (Front.Side, s => s.Shield()),
        ["axe"] = (Front.Slant, s => s.Axe()),
        ["spear"] = (Front.Out, s => s.Spear()),
        ["book"] = (Front.In, s => s.Book()),
        ["rifle"] = (Front.Side, s => s.Rifle()),
        ["blade"] = (Front.Slant, s => s.Katana()),
        ["staff"] = (Front.Out, s => s.Staff()),
        ["bow"] = (Front.Side, s => s.Bow()),
        ["handgun"] = (Front.Side, s => s.Handgun()),
        ["knife"] = (Front.Slant, s => s.Kunai()),
        ["dagger"] = (Front.Slant, s => s.Dagger()),
        ["instrument"] = (Front.Out, s => s.Lute()),
    };

    private readonly int grade;
    private readonly int blade, shine, fitting, grip, gem, enamel;
    private readonly float grow;
    private readonly Sculpture weapon = new() { Cell = .025f, Tolerance = .006f, ShadeReach = .3f };

    private Smith(int grade)
    {
        this.grade = grade;
        grow = 1 + (grade - 1) * .05f;
        (blade, shine, fitting, grip, gem, enamel) = grade switch
        {
            1 => (0xd9e2ee, 0xa9bcd6, Paint.Wood, 0x7d4c2e, 0x4aa3ff, Paint.Blue),
            2 => (Paint.Snow, 0x86b4e8, Paint.Brass, Paint.Walnut, 0x35c76a, 0x2f9e6a),
            3 => (Paint.Snow, Paint.Azure, Paint.Gold, 0x3c3f78, 0xff5a6a, 0x3a5ad0),
            4 => (0xe8dcff, 0x9a62ee, 0xffd257, 0x4a2a6a, 0x52e6e0, 0x7a3fd0),
            5 => (0xfff0cc, 0xffb02e, 0xff8f2a, 0x7a2436, 0xff4a5a, 0xc8323c),
            _ => (Paint.White, 0x5fe0f4, Paint.Yellow, 0x28306a, 0xff7ae0, Paint.Navy),
        };
    }

    /// <summary>What makes the mesh of a weapon, or null for an unknown name.</summary>
    public static Func<MeshData>? For(string name, int grade)
    {
        if (!crafts.TryGetValue(name, out var craft)) return null;
        return () =>
        {
            var smith = new Smith(grade);
            craft.Forge(smith);
            return Lay(smith.weapon.Make(), craft.Front);
        };
    }

    /// <summary>How far a laid weapon turns about its length until its broad side shows, in degrees.</summary>
    public static float BroadsideOf(string name) => crafts[name].Front switch
    {
        Front.Side => -90,
        Front.Slant => -45,
        _ => 0,
    };

    private static MeshData Lay(MeshData mesh, Front front)
    {
        foreach (var list in new[] { mesh.Points, mesh.Normals })
            for (int i = 0; i < list.Length; i++)
            {
                var (x, y, z) = (list[i].X, list[i].Y, list[i].Z);
                list[i] = front switch
                {
                    Front.Out => new(x, -z, y),
                    Front.In => new(-x, z, y),
                    Front.Slant => new((x + z) * Half, (x - z) * Half, y),
                    _ => new(z, x, y),
                };
            }
        return mesh;
    }

    private void Handle(float from, float to, float radius)
    {
        var core = Forms.Lathe([new(radius * .9f, from), new(radius, (from + to) / 2), new(radius * .9f, to)], 8);
        var wrap = Hoop(radius * 1.14f, .035f, .03f, 6);
        weapon.Add(core, grip);
        for (float y = from + .05f; y < to - .03f; y += .085f) weapon.Add(wrap.Move(0, y, 0), Lighter(grip, .18f));
    }

    private void Stone(Vector3 at, float size, int? colour = null)
    {
        var stone = Forms.Lathe([new(0, -size), new(size * .8f, -size * .3f), new(size * .8f, size * .3f), new(0, size)], 6, crease: .95f);
        weapon.Add(stone.Move(at), Sparkling(colour ?? gem, at, size));
    }

    /// <summary>A weapon's first stone has a colour of its own; from the second grade on it has the grade's.</summary>
    private int GemAfter(int first) => grade == 1 ? first : gem;

    /// <summary>A horn to each side. The places are those of the right one.</summary>
    private void Horns(Vector3 root, Vector3 middle, Vector3 tip, float width, int colour)
    {
        foreach (int s in BothSides)
        {
            var side = V(s, 1, 1);
            weapon.Add(Horn(root * side, middle * side, tip * side, width), colour);
        }
    }

    /// <summary>A wing to each side. The place is that of the right one.</summary>
    private void Wings(Vector3 root, float span)
    {
        foreach (int s in BothSides) Wing(root * V(s, 1, 1), span, s > 0 ? 0 : 180, 42, 30);
    }

    /// <summary>A gun's wings spread from both flanks of its barrel and sweep back. The place is that of the near one.</summary>
    private void FlankWings(Vector3 root, float span)
    {
        foreach (int s in BothSides) Wing(root * V(1, 1, s), span, -25 * s, 80, 30);
    }

    /// <summary>The finest weapons alone have wings: three feathers that lean ever further from upright toward +x, all turned by a yaw.</summary>
    private void Wing(Vector3 root, float span, float yaw, float lean, float more)
    {
        if (grade < Finest) return;
        for (int i = 0; i < 3; i++)
        {
            var feather = Forms.Blade(span * (1 - i * .18f), .25f, span * .07f, span * .16f, 0).Turn(default, 0, yaw, -lean - i * more);
            weapon.Add(feather.Move(root), i == 1 ? shine : blade);
        }
    }

    /// <summary>A small wing or horn that sweeps outward from a place.</summary>
    private static Solid Horn(Vector3 root, Vector3 middle, Vector3 tip, float width) =>
        Forms.Strand([root, middle, tip], [width, width * .75f, 0], .5f, V(root.X, root.Y, -9), 6, 5);

    /// <summary>A flat blade or arm that bends through the given points.</summary>
    private static Solid Curve(Vector3[] path, float[] widths) => Forms.Strand(path, widths, .4f, V(0, path[1].Y, -9), 4, path.Length * 3);

    /// <summary>A ring around the weapon's length.</summary>
    private static Solid Hoop(float radius, float height, float thickness, int sides) => Forms.Tube(radius, radius, height, thickness, sides);

    /// <summary>A ring to look through from the front.</summary>
    private static Solid Eyelet(float radius, float depth, float thickness, int sides) => Hoop(radius, depth, thickness, sides).Turn(default, 90, 0, 0);
}
