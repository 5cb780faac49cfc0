/*
 * Builds the insides of houses from Room records: flat surfaces for floors, walls and ceilings,
 * and sculpted timber, windows and lanterns. Build makes the flat meshes afresh and gets the
 * sculpted ones from MeshCache by the recipes that Recipes also lists, while PreparePatterns draws
 * in the background the pictures that Painted asks for. Here x grows to the right, y up and z
 * towards the viewer. An array of rooms must run from right to left, each From being the next
 * room's To.
 */
using Drumroad.Game.Art.World;
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town;

/// <summary>The house that the knights share, and the hall of their clan.</summary>
internal static class Rooms
{
    public const float BackZ = -12, Top = 12.6f, DoorHalf = 2.8f, DoorTop = 6.4f;
    /// <summary>
    /// The floor runs on to z = 16, but the ceiling climbs only to its ridge at z = 3, y = 21; from
    /// there forward the room is open.
    /// </summary>
    private const float NearZ = 16, PanelTop = 3.3f, RidgeZ = 3, RidgeTop = 21;
    /// <summary>
    /// Wall cuts its holes and Window sets its wood by the same measures, so the two move together.
    /// SillStone has to divide the floor's 28 units evenly, or the row of stones overshoots its
    /// end.
    /// </summary>
    private const float WindowHalf = 1.9f, WindowLow = 4.7f, WindowTop = 9.4f, WallHalf = 0.35f, SillStone = 2;
    private const int Timber = Paint.Brown, Rafter = 0x9a6a50;

    /// <summary>
    /// From right to left without gaps: the hearth begins at 7.5, where the hall ends. Sides and
    /// Gables take the first To and the last From as the ends of the house.
    /// </summary>
    public static readonly Room[] All =
    [
        new("hearth", 7.5f, 36, Paint.Apricot, Covering.Stripes, Paint.Wood, 0xd79a63, Covering.Boards, Paint.Brick,
            Windows: [26.3f, 16.8f], Posts: [12.2f, 30.9f]),
        new("hall", -11.3f, 7.5f, 0x7fc2bb, Covering.Drums, 0xc98a58, 0xf0dcc0, Covering.Tiles, Paint.Brass,
            Windows: [-1.8f], Posts: [-5.4f, 1.9f]),
        new("works", -42.2f, -11.3f, 0xb9a5d8, Covering.Stars, 0x8a6a86, Paint.Stone, Covering.Flags, 0x4f9fae,
            Windows: [-19, -26.3f, -33.8f], Posts: [-15.4f, -22.6f, -30, -37.6f]),
    ];

    /// <summary>
    /// A single room is both first and last, which is all that Sides and Gables need. Its name must
    /// differ from those in All, because recipes are named after rooms.
    /// </summary>
    public static readonly Room[] ClanHall =
    [
        new("clan", -42, 42, 0xf0d4ac, Covering.Bricks, 0x5470b8, 0xcf9a68, Covering.Boards, 0x3f62c8,
            Windows: [33, 19.6f, 11.2f, -9.6f, -33.5f], Posts: [38, 15.4f, 6.4f, -6.2f, -19, -28, -38.5f]),
    ];

    public static IEnumerable<Recipe> Recipes(Room[] rooms) => rooms.SelectMany(room => new[] { Frame(room), Panes(room) }).Append(Gables(rooms));

    public static Task PreparePatterns()
    {
        // ClanHall is not read here; its boards and bricks are in the list by name, so a new
        // covering there must be added too. Distinct keeps two threads from drawing one pattern at
        // the same time.
        Covering[] patterns = [.. All.SelectMany(room => new[] { room.Ground, room.Paper }), Covering.Boards, Covering.Ceiling, Covering.Bricks];
        return Task.Run(() => Parallel.ForEach(patterns.Distinct(), pattern => Patterns.Picture(pattern)));
    }

    /// <param name="lamps">Drawn brightly at night.</param>
    public static void Build(SceneObject parent, Room[] rooms, Material lamps)
    {
        foreach (var room in rooms)
        {
            var o = new SceneObject(room.Name, parent);
            Show(o, "floor", Floor(room), Painted(room.Ground));
            Show(o, "wall", Wall(room), Painted(room.Paper));
            Show(o, "panelling", Panelling(room), Painted(Covering.Boards));
            Show(o, "ceiling", Ceiling(room), Painted(Covering.Ceiling));
            Show(o, "frame", MeshCache.Get(Frame(room)), new Material { CastsShadow = false });
            Show(o, "panes", MeshCache.Get(Panes(room)), lamps);
        }
        Show(parent, "sides", Sides(rooms), Painted(Covering.Bricks));
        Show(parent, "gables", MeshCache.Get(Gables(rooms)), new Material());
    }

    private static void Show(SceneObject parent, string name, MeshData mesh, Material material) =>
        new SceneObject(name, parent).Add(new MeshRenderer { Mesh = mesh, Material = material });

    private static Material Painted(Covering pattern) => new() { Texture = Patterns.Picture(pattern), HasOutline = false, CastsShadow = false };

    /// <summary>Dimmer in corners and under the ceiling.</summary>
    private static Vector3 Shade(int colour, float light) => Dye.ToVector(colour) * Vector3.Lerp(new(0.6f, 0.48f, 0.62f), Vector3.One, Math.Clamp(light, 0, 1));
    /// <summary>
    /// Light by the distance to the nearer side wall, from 0.45 in the corner to 1 at 3 units away.
    /// In the hall, 18.8 wide, x = 17.8 counts as 1, just like x = 1.
    /// </summary>
    private static float Corner(float x, float width) => 0.45f + 0.55f * Noise.Step(0, 3, MathF.Min(x, width - x));

    private static MeshData Floor(Room room)
    {
        Vector3 Lit(float x, float z) => Shade(room.Floor, Noise.Step(-1.5f, 4, z) * Corner(x, room.Width) + 0.1f);
        return new Surface().Add(new(room.From, 0, BackZ), Vector3.UnitX, Vector3.UnitZ, room.Width, NearZ - BackZ, Lit).Make();
    }

    private static MeshData Wall(Room room)
    {
        // Here y counts from PanelTop, and 9.3 is the height from there to Top, so the wall is
        // darkest just under the ceiling.
        Vector3 Lit(float x, float y) => Shade(room.Wall, Corner(x, room.Width) * (1 - 0.35f * Noise.Step(4, 9.3f, y)));
        // The wall runs from right to left, so windows are measured back from room.To. The hall's
        // window at -1.8 lies at 9.3, which gives a hole from 7.4 to 11.2 across and from 1.4 to
        // 6.1 above the panelling.
        Vector4 Opening(float x) => new(room.To - x - WindowHalf, WindowLow - PanelTop, room.To - x + WindowHalf, WindowTop - PanelTop);
        Vector4[] windows = [.. room.Windows.Select(Opening)];
        // Surface takes its normal from up and across; running leftwards makes the wall face the
        // viewer.
        return new Surface().Add(new(room.To, PanelTop, BackZ), -Vector3.UnitX, Vector3.UnitY, room.Width, Top - PanelTop, Lit, windows).Make();
    }

    private static MeshData Panelling(Room room)
    {
        Vector3 Lit(float x, float y) => Shade(room.Panel, Corner(x, room.Width) * (0.55f + 0.45f * Noise.Step(0, 2, y)));
        return new Surface().Add(new(room.To, 0, BackZ + 0.12f), -Vector3.UnitX, Vector3.UnitY, room.Width, PanelTop, Lit).Make();
    }

    private static MeshData Ceiling(Room room)
    {
        // Surface wants a unit vector, so direction and length are worked out apart: 8.4 up and 15
        // forward make about 17.2 along the slope.
        var slope = Vector3.Normalize(new(0, RidgeTop - Top, RidgeZ - BackZ));
        float length = new Vector2(RidgeTop - Top, RidgeZ - BackZ).Length();
        Vector3 Lit(float x, float y) => Shade(Dye.Mix(Paint.Sand, room.Wall, 0.3f), 0.55f + 0.5f * Noise.Step(0, 9, y));
        return new Surface().Add(new(room.To, Top, BackZ), -Vector3.UnitX, slope, room.Width, length, Lit).Make();
    }

    /// <summary>Both faces of the walls between rooms, each in the colour of the room that it looks into.</summary>
    private static MeshData Sides(Room[] rooms)
    {
        var sides = new Surface();
        foreach (var room in rooms)
        {
            // Each room brings the two faces that look into it. At x = 7.5 the hearth's lies at
            // 7.85 and the hall's at 7.15, which leaves a wall 0.7 thick.
            Face(sides, room.From + WallHalf, 1, room.Wall, room.Panel);
            Face(sides, room.To - WallHalf, -1, room.Wall, room.Panel);
        }
        Face(sides, rooms[0].To + WallHalf, 1, Paint.Stone, Paint.Stone);
        Face(sides, rooms[^1].From - WallHalf, -1, Paint.Stone, Paint.Stone);
        return sides.Make();
    }

    /// <summary>The wall ends where the door begins; in front of it there is only the frame, so that nothing hides the room.</summary>
    private static void Face(Surface sides, float x, int way, int wall, int panel)
    {
        float depth = -DoorHalf - BackZ;
        // The direction across decides which way a face looks, so one that looks to the left must
        // start at the door and run backwards.
        var (origin, across) = way > 0 ? (new Vector3(x, 0, BackZ), Vector3.UnitZ) : (new Vector3(x, 0, -DoorHalf), -Vector3.UnitZ);
        sides.Add(origin, across, Vector3.UnitY, depth, RidgeTop, (z, y) =>
        {
            // Distance from the back wall, whichever end the face starts from, so that both kinds
            // darken towards the back.
            float back = way > 0 ? z : depth - z;
            return Shade(y < PanelTop ? panel : wall, (0.4f + 0.6f * Noise.Step(0, 5, back)) * (1 - 0.3f * Noise.Step(8, 14, y)));
        });
    }

    /// <summary>The timber of a room, its window frames and curtains.</summary>
    private static Recipe Frame(Room room) => new("town-frame-" + room.Name, () =>
    {
        var frame = new Sculpture { ShadeReach = 1.2f, Shade = 0.7f };
        Solid Rail(float y, float high, float deep) => Box(room.Width, high, deep).Move(room.Middle, y, BackZ + deep / 2);
        var skirting = Rail(0, 0.5f, 0.5f);
        var dado = Rail(PanelTop - 0.1f, 0.36f, 0.55f);
        var cornice = Rail(Top - 0.5f, 0.8f, 0.8f);
        frame.Add(skirting, Tone(room.Panel, -0.25f));
        frame.Add(dado, Tone(room.Panel, 0.1f));
        frame.Add(cornice, Timber);
        foreach (float x in (float[])[room.From, .. room.Posts, room.To])
        {
            // Exact comparison works because the edges are copied into the array unchanged. They
            // get a rafter, but no post or brace.
            bool isPost = x != room.From && x != room.To;
            if (isPost)
            {
                var post = Box(0.75f, Top, 0.55f, 0.92f).Move(x, 0, BackZ + 0.3f);
                frame.Add(post, Upward(Tone(Timber, -0.15f), Timber, 8));
            }

            // Both ends lie about 0.6 below the sloping ceiling, so the rafter follows it and
            // stays visible from the room.
            var low = V(x, Top - 0.4f, BackZ + 0.4f);
            var high = V(x, RidgeTop - 0.6f, RidgeZ);
            var rafter = Box(0.7f, (high - low).Length(), 0.7f).Stand(low, high - low);
            frame.Add(rafter, Rafter);
            if (isPost)
            {
                var brace = Beam(V(x, Top - 2.6f, BackZ + 0.5f), V(x, Top + 0.9f, BackZ + 3), 0.4f, 0.4f);
                frame.Add(brace, Timber);
            }
        }
        foreach (float x in room.Windows) Window(frame, x, room.Cloth);
        return frame.Make();
    });

    private static void Window(Sculpture frame, float x, int cloth)
    {
        const float wood = 0.34f, deep = 0.5f, z = BackZ + 0.1f;
        float high = WindowTop - WindowLow;
        foreach (int side in BothSides)
        {
            // Centred on the edge of the hole, so that the wood covers the cut; the extra height
            // reaches the top of the lintel.
            var jamb = Box(wood, high + wood, deep).Move(x + side * WindowHalf, WindowLow, z);
            frame.Add(jamb, Paint.Cream);
        }

        var lintel = Box(WindowHalf * 2 + wood, wood, deep).Move(x, WindowTop, z);
        var sill = Box(WindowHalf * 2 + 0.9f, 0.24f, 1.1f).Move(x, WindowLow - 0.16f, z + 0.3f);
        var mullion = Box(0.16f, high, 0.2f).Move(x, WindowLow, z);
        var transom = Box(WindowHalf * 2, 0.16f, 0.2f).Move(x, WindowLow + high * 0.6f, z);
        frame.Add(lintel, Paint.Cream);
        frame.Add(sill, Paint.Cream);
        frame.Add(mullion, Paint.Cream);
        frame.Add(transom, Paint.Cream);

        Vector2[] curtainRodProfile = [new(0.1f, 0), new(0.1f, WindowHalf * 2 + 1.8f)];
        var curtainRod = Forms.Lathe(curtainRodProfile, 6).Stand(V(x - WindowHalf - 0.9f, WindowTop + 0.62f, z + 0.55f), Vector3.UnitX);
        frame.Add(curtainRod, Paint.Gold);
        foreach (int side in BothSides)
        {
            // u runs from the outer edge inwards, v from the rod down. The outer edge hangs
            // straight while the width shrinks from 1.5 at the rod to 0.75 at v = 0.62, then grows
            // to about 1.2 at the hem.
            var curtain = Forms.Sheet(8, 5, 0.06f, (u, v) =>
            {
                // Gathered by a cord at half its height.
                float waist = 0.5f + 0.5f * MathF.Abs(v - 0.62f) / 0.62f, wide = 1.5f * waist;
                return V(x + side * (WindowHalf + 0.75f - u * wide), WindowTop + 0.55f - v * (high + 0.9f), z + 0.55f + 0.14f * MathF.Sin(u * 17));
            });
            frame.Add(curtain, Upward(Tone(cloth, -0.2f), Tone(cloth, 0.06f), WindowLow, WindowTop));
        }
    }

    /// <summary>Lanterns on the posts, whose glass burns at night.</summary>
    private static Recipe Panes(Room room) => new("town-panes-" + room.Name, () =>
    {
        var panes = new Sculpture { Shade = 0 };
        foreach (var lamp in Lamps(room))
        {
            var glass = Forms.Lathe([new(0.2f, -0.42f), new(0.34f, -0.1f), new(0.26f, 0.3f), new(0, 0.34f)], 8).Move(lamp);
            panes.Add(glass, Paint.Lamplight);
        }
        return panes.Make();
    });

    /// <summary>Where the lanterns of a room hang.</summary>
    public static IEnumerable<Vector3> Lamps(Room room)
    {
        // Panes puts its glass and Gables its iron at these points, so a change here moves both.
        foreach (float x in room.Posts) yield return new(x, 8.6f, BackZ + 1.3f);
    }

    /// <summary>What frames the doors, their sills, and the lanterns' iron.</summary>
    private static Recipe Gables(Room[] rooms) => new("town-gables-" + rooms[0].Name, () =>
    {
        var gables = new Sculpture { ShadeReach = 1, Shade = 0.8f };
        // One place for each boundary, with shared walls counted once: 36, 7.5, -11.3 and -42.2
        // for All.
        foreach (float x in (float[])[.. rooms.Select(r => r.To), rooms[^1].From])
        {
            var cornerPost = Box(0.95f, RidgeTop, 0.6f).Move(x, 0, -DoorHalf - 0.1f);
            gables.Add(cornerPost, Upward(Tone(Timber, -0.2f), Timber, 8));

            // The bell hangs from a bracket: a post before the path would hide whoever stands in the door.
            var doorPost = Box(0.5f, DoorTop, 0.5f, 0.9f).Move(x, 0, -DoorHalf);
            var footing = Box(0.8f, 0.5f, 0.8f).Move(x, 0, -DoorHalf);
            var brace = Beam(V(x, DoorTop - 1.7f, -DoorHalf), V(x, DoorTop + 0.1f, 1.5f - DoorHalf), 0.5f, 0.4f);
            // It is 4 long around z = -1.4, so it reaches from the wall's end past the middle of
            // the doorway, to z = 0.6.
            var bracket = Box(0.6f, 0.5f, DoorHalf + 1.2f).Move(x, DoorTop - 0.1f, -DoorHalf / 2);
            var rosette = FlatStar(8, 0.5f, 0.4f, 0.14f).Turn(default, 0, 90, 0).Move(x + 0.45f, DoorTop + 0.2f, 0);
            gables.Add(doorPost, Timber);
            gables.Add(footing, Tone(Paint.Stone, -0.1f));
            gables.Add(brace, Timber);
            gables.Add(bracket, Tone(Timber, 0.08f));
            gables.Add(rosette, Paint.Gold);
        }
        // Floor and land lie at one height; a row of stones covers the seam.
        foreach (float x in (float[])[rooms[0].To, rooms[^1].From])
            for (int i = 0; i < (NearZ - BackZ) / SillStone; i++)
            {
                // 28 units give 14 stones, their middles from z = -11 to 15.
                var sillStone = Box(1, 0.07f, SillStone).Move(x, 0, BackZ + (i + 0.5f) * SillStone);
                gables.Add(sillStone, Tone(Paint.Stone, i % 2 * -0.1f));
            }
        foreach (var lamp in rooms.SelectMany(Lamps))
        {
            // Starts over the middle of the post, 1 behind the lamp, and ends just past it.
            var arm = Beam(lamp + V(0, 0.9f, -1), lamp + V(0, 0.75f, 0.1f), 0.12f, 0.12f);
            var cap = Cone(0.42f, 0.42f, 8).Move(lamp.X, lamp.Y + 0.3f, lamp.Z);
            var foot = Pole(0.24f, 0.14f, 1, 8).Move(lamp.X, lamp.Y - 0.55f, lamp.Z);
            gables.Add(arm, Paint.Ink);
            gables.Add(cap, Paint.Ink);
            gables.Add(foot, Paint.Ink);
        }
        return gables.Make();
    });
}
