/*
 * Makes the meshes of the tools and the potion flask and assembles them into scene objects. The
 * tools dictionary drives it: its keys name the objects and recipes, and its values sculpt the
 * shapes. Recipes lists everything for preparing ahead, while Build, Potion and Single fetch
 * meshes from MeshCache by the same recipes. Build hides each tool on its shelf and Potion comes
 * back hidden, so the caller switches on what is needed; Single returns one tool that is not
 * hidden.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town;

/// <summary>What hands hold at work. As with weapons, the grip is the origin, the length runs along z, and edges look down.</summary>
internal static class Tools
{
    private const string Rod = "tool_fishingrod";
    /// <summary>
    /// Shared by the rod's mesh and the line hung from it, so moving the tip keeps the two joined.
    /// </summary>
    private static readonly Vector3 rodTip = V(0, 0.12f, 2.8f);

    private static readonly Recipe bobber = new("town-bobber", () =>
    {
        var s = new Sculpture();
        var top = Forms.Dome(0.16f, 0.18f, 10);
        var bottom = Forms.Dome(0.16f, 0.18f, 10).Turn(default, 180, 0, 0);
        s.Add(top, Paint.Red);
        s.Add(bottom, Paint.Cream);
        return s.Make();
    });

    /// <summary>
    /// A new tool needs only an entry here to appear in Recipes, Build and Single. The methods run
    /// when a recipe is made, not when this table is filled.
    /// </summary>
    private static readonly Dictionary<string, Action<Sculpture>> tools = new()
    {
        ["tool_pickaxe"] = Pickaxe,
        ["tool_axe"] = Axe,
        [Rod] = FishingRod,
        ["tool_wateringcan"] = WateringCan,
        ["tool_medicine"] = Spoon,
        ["tool_hammer"] = Hammer,
        ["tool_paper"] = Newspaper,
        ["tool_cook"] = RollingPin,
    };

    private static readonly Recipe flask = new("town-flask", () =>
    {
        var s = new Sculpture { ShadeReach = 0.3f };
        Vector2[] bulb = [new(0.2f, -0.5f), new(0.46f, -0.35f), new(0.5f, 0), new(0.34f, 0.34f)];
        Vector2[] neck = [new(0.15f, 0.5f), new(0.15f, 0.8f), new(0.21f, 0.86f), new(0.12f, 0.88f)];
        // The profile's heights become distances along z, so the bulb, from -0.5 to 0.34,
        // surrounds the grip and the neck points forward.
        var glass = Forms.Lathe([.. bulb, .. neck], 16).Stand(default, V(0, 0, 1));
        s.Add(glass, Paint.Snow);
        return s.Make();
    });

    private static readonly Recipe drink = new("town-flask-drink", () =>
    {
        var s = new Sculpture { ShadeReach = 0.3f };
        // The glass is a closed, opaque shape, so the drink is a band just outside it: 0.47
        // against about 0.46 at its lower end, and 0.53 against 0.5 at z = 0. Widening the bulb
        // without the band would hide the drink.
        var juice = Forms.Tube(0.47f, 0.53f, 0.34f, 0.1f, 16).Stand(V(0, 0, -0.34f), V(0, 0, 1));
        s.Add(juice, 0xee4f6b);
        return s.Make();
    });

    public static IEnumerable<Recipe> Recipes => [.. tools.Keys.Select(RecipeOf), bobber, flask, drink];

    /// <summary>The shelf with one of each, put away.</summary>
    public static SceneObject Build()
    {
        var shelf = new SceneObject("tools");
        foreach (string name in tools.Keys)
        {
            var tool = new SceneObject(name, shelf);
            // The mesh sits on a child called "figure", which leaves the named parent free to be
            // shown and hidden as a whole. HangLine needs this child to exist first.
            new SceneObject("figure", tool).Add(new MeshRenderer { Mesh = MeshCache.Get(RecipeOf(name)) });
            if (name == Rod) HangLine(tool.Part("figure"));
            tool.SetActive(false);
        }
        return shelf;
    }

    /// <summary>A flask with its "drink".</summary>
    public static SceneObject Potion()
    {
        var potion = new SceneObject("potion");
        potion.Add(new MeshRenderer { Mesh = MeshCache.Get(flask) });
        // The drink is an object of its own, so it can be hidden while the flask stays.
        new SceneObject("drink", potion).Add(new MeshRenderer { Mesh = MeshCache.Get(drink) });
        return potion.SetActive(false);
    }

    [TemplateFamily("TownTool/")]
    private static SceneObject? Single(string name)
    {
        // An unknown name must stop here, as the recipe's own lookup in tools would throw. Unlike
        // Build, this puts the mesh on the tool itself and hangs no line on the rod.
        if (!tools.ContainsKey(name)) return null;
        var tool = new SceneObject(name);
        tool.Add(new MeshRenderer { Mesh = MeshCache.Get(RecipeOf(name)) });
        return tool;
    }

    private static void HangLine(SceneObject rod)
    {
        // The rod is the object that carries the mesh, so rodTip means the same point in both. The
        // bobber is in turn a child of the line.
        var line = new SceneObject("line", rod) { LocalPosition = rodTip };
        line.Add(new Line { Width = 0.07f });
        line.Add(new Ef_fishingLine { length = 2.6f });
        new SceneObject("bobber", line).Add(new MeshRenderer { Mesh = MeshCache.Get(bobber) });
    }

    /// <summary>
    /// Makes a new Recipe at each call, but always under "town-" and the tool's name, so preparing
    /// and fetching refer to the same model.
    /// </summary>
    private static Recipe RecipeOf(string name) => new("town-" + name, () =>
    {
        // Spoon adds its clay bowl without a cell or tolerance of its own, so it depends on the
        // fine values set here.
        var s = new Sculpture { Cell = 0.08f, Tolerance = 0.012f, ShadeReach = 0.3f };
        tools[name](s);
        return s.Make();
    });

    private static void Pickaxe(Sculpture s)
    {
        var haft = Beam(V(0, 0, -0.35f), V(0, 0, 1.45f), 0.13f, 0.13f);
        Vector3[] pickPath = [V(0, -0.95f, 1.15f), V(0, -0.4f, 1.38f), V(0, 0.3f, 1.42f), V(0, 0.8f, 1.22f)];
        // One thickness goes with each point of the path; the zeros at both ends draw the pick out
        // to points.
        var pick = Forms.Strand(pickPath, [0, 0.13f, 0.14f, 0], 0.8f, V(9, 0, 0), steps: 9);
        var socket = Box(0.22f, 0.3f, 0.26f).Move(0, -0.15f, 1.38f);
        s.Add(haft, Paint.Wood);
        s.Add(pick, Paint.Steel);
        s.Add(socket, Paint.Iron);
    }

    private static void Axe(Sculpture s)
    {
        var haft = Beam(V(0, 0, -0.35f), V(0, 0, 1.4f), 0.13f, 0.13f);
        Vector2[] bladeOutline = [new(-0.1f, 0.16f), new(0.34f, 0.36f), new(0.34f, -0.36f), new(-0.1f, -0.16f)];
        // The outline is drawn in x and y with its thickness along z. The two quarter turns bring
        // the thickness to x and lay the blade in the plane of haft and swing; their order
        // matters.
        var blade = Forms.Loft(bladeOutline, (1, 0.05f), (1, -0.05f)).Turn(default, 0, 90, 0).Turn(default, 90, 0, 0).Move(0, -0.3f, 1.15f);
        var socket = Box(0.2f, 0.3f, 0.36f).Move(0, -0.12f, 1.15f);
        s.Add(haft, Paint.Wood);
        s.Add(blade, Paint.Steel);
        s.Add(socket, 0xd8403c);
    }

    private static void FishingRod(Sculpture s)
    {
        var rod = Forms.Strand([V(0, 0, -0.4f), V(0, 0, 1.4f), rodTip], [0.075f, 0.05f, 0.02f], 1, V(9, 0, 0), 6, 6);
        var reel = Pole(0.15f, 0.14f, 1, 10).Turn(default, 0, 0, 90).Move(0.1f, -0.16f, 0.25f);
        s.Add(rod, Paint.Wood);
        s.Add(reel, Paint.Iron);
    }

    private static void WateringCan(Sculpture s)
    {
        const int enamel = 0x5ab0e0;
        var can = Forms.Lathe([new(0.34f, 0), new(0.38f, 0.1f), new(0.32f, 0.6f)], 12).Move(0, -0.9f, 0.1f);
        var spout = Beam(V(0, -0.75f, 0.4f), V(0, -0.15f, 1.05f), 0.13f, 0.13f);
        var rose = Forms.Lathe([new(0.08f, 0), new(0.2f, 0.12f)], 9).Stand(V(0, -0.2f, 1), V(0, 0.6f, 1));
        // The two middle points pass just above the origin, so the hand closes on the handle and
        // the can hangs below it.
        Vector3[] handlePath = [V(0, -0.35f, 0.35f), V(0, 0.02f, 0.2f), V(0, 0.02f, -0.15f), V(0, -0.6f, -0.28f)];
        var handle = Forms.Strand(handlePath, [0.05f, 0.06f, 0.06f, 0.05f], 1, V(9, 0, 0));
        s.Add(can, enamel);
        s.Add(spout, enamel);
        s.Add(rose, Paint.Gold);
        s.Add(handle, Paint.Gold);
    }

    private static void Spoon(Sculpture s)
    {
        var handle = Beam(V(0, 0, -0.6f), V(0, 0, 1.5f), 0.1f, 0.1f);
        var bowl = Shapes.Ball(V(0, 0, 1.6f), V(0.26f, 0.12f, 0.34f));
        s.Add(handle, Paint.Wood);
        s.Add(bowl, Paint.Wood);
    }

    private static void Hammer(Sculpture s)
    {
        var haft = Beam(V(0, 0, -0.3f), V(0, 0, 0.95f), 0.12f, 0.12f);
        var head = Pole(0.2f, 0.7f, 1, 10).Move(0, -0.4f, 0.95f);
        // Starts just below the head's lower end at -0.4 and is 0.02 wider, so it rings the
        // striking end without merging with it.
        var band = Forms.Tube(0.22f, 0.22f, 0.12f, 0.06f, 10).Move(0, -0.42f, 0.95f);
        s.Add(haft, Paint.Wood);
        s.Add(head, Paint.Steel);
        s.Add(band, Paint.Gold);
    }

    private static void Newspaper(Sculpture s)
    {
        foreach (int side in BothSides)
        {
            // Here u runs from the fold outwards and side mirrors it, so both pages meet at x = 0
            // and bend back by 0.12 at their outer edges.
            var page = Forms.Sheet(3, 3, 0.04f, (u, v) => V(side * u * 0.9f, 0.75f - v * 1.15f, 0.25f - u * 0.12f));
            s.Add(page, side > 0 ? Paint.Cream : Paint.Parchment);
        }
        for (int i = 0; i < 4; i++)
        {
            // The remainder picks the page and the whole-number division the row: i = 3 gives the
            // left page at height 0.4 - 0.28 = 0.12.
            var print = Box(0.62f, 0.07f, 0.03f).Move(i % 2 == 0 ? 0.44f : -0.44f, 0.4f - i / 2 * 0.28f, 0.24f);
            s.Add(print, 0x9a8aa8);
        }
    }

    private static void RollingPin(Sculpture s)
    {
        var handles = Beam(V(0, 0, -0.35f), V(0, 0, 1.8f), 0.11f, 0.11f);
        // The quarter turn lays the roller along z, from 0.17 to 1.27. The single beam reaches
        // from -0.35 to 1.8, so it shows at both ends as two handles.
        var roller = Pole(0.17f, 1.1f, 1, 10).Turn(default, 90, 0, 0).Move(0, 0, 0.17f);
        s.Add(handles, Paint.Wood);
        s.Add(roller, 0xe8b880);
    }
}
