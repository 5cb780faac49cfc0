using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Art.Pets;
using Drumroad.Game.Art.Story;
using Drumroad.Game.Art.World;

namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>
/// Icons of equipment, rendered from the models of the same name: "hair_Knight3", "weapon_Archer2". Until one has come it draws nothing.
/// <see cref="SpriteBook"/> calls <see cref="Make"/> when a name is first drawn. A worker finds the picture that an earlier game has kept, or else
/// makes the meshes. At the end of each frame <see cref="Serve"/> hands finished pictures to the book, and takes a few of those that have their meshes.
/// </summary>
internal static class ModelIcons
{
    private const int Pixels = 256, MostAhead = 4, MostWorkers = 3;
    private const float WingRaise = 12;
    /// <summary>A hat's picture begins so far above the chin, and holds at least this share of its width.</summary>
    private const float HatFrom = .3f, HatWidth = .94f;
    /// <summary>The picture of a pet with a hat reaches so far below and above the middle of its face, counted in half faces.</summary>
    private const float BelowFace = 1.35f, AboveFace = 2.45f;
    private const string Kind = "icons";
    /// <summary>What pictures may take of a frame. One is always taken.</summary>
    private static readonly TimeSpan share = TimeSpan.FromMilliseconds(6);
    /// <summary>A page full of new things must leave the game its time.</summary>
    private static readonly TaskFactory workers = new(new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, MostWorkers).ConcurrentScheduler);

    /// <summary>How a family stands before the camera, in degrees.</summary>
    private readonly record struct Pose(string Folder, float Turn, float Lift, bool IsHeld = false, int Size = Pixels);

    private static readonly Pose hat = new("CharacterHead/", -18, 16), bust = hat with { Lift = 6 }, portrait = new("Pet/", -12, 6);

    private static readonly (string Start, Pose Pose)[] families =
    [
        ("hair_", hat), ("body_", new("CharacterBody/", -22, 6)), ("glass_", new("CharacterGlass/", -14, 10)),
        ("wing_", new("CharacterWing/", 0, 0)), ("pet", new("Pet/", -28, 12)), ("enemy", new("Enemy/", -20, 10)), ("boss", new("Enemy/", -20, 10)),
        ("castle_", new("Castle/", 172, 9, Size: 3 * Pixels)),
    ];

    private static readonly Pose held = new("Weapon/wp_", 0, 0, IsHeld: true);
    /// <summary>Lays a weapon from corner to corner, its broad side half toward the camera.</summary>
    private static readonly Quaternion diagonal = Maths.Euler(0, 0, -45) * Maths.Euler(0, -90, 50);

    /// <summary>Who keeps the player company while a scene loads.</summary>
    private static readonly string[] companions = ["Knight2", "Sorceress5", "Berserker4", "Archer4", "Ninja5"];
    private static readonly Pose companion = new("Hero/", -20, 4, Size: 2 * Pixels);

    /// <summary>What the jobs hold, in their order.</summary>
    private static readonly string[] weapons = ["sword", "axe", "spear", "book", "rifle", "blade", "staff", "bow", "handgun", "knife", "dagger", "instrument"];

    /// <summary>Portraits of a job, by its number: its first headgear.</summary>
    private static readonly string[] portraits = ["cha_thumbnail", "img_renderKnight", "chaList_"];

    private readonly record struct Order(string Name, string Path, Pose Pose);

    private static readonly ConcurrentQueue<(string Name, ImageArt Picture)> finished = new();
    /// <summary>What can be taken. The cache might drop the meshes if nobody held them.</summary>
    private static readonly ConcurrentQueue<(Order Order, MeshData[] Meshes)> modelled = new();
    private static World? served;
    private static int preparing;

    /// <summary>Whether so many icons are under way that one asked for now would have to wait.</summary>
    public static bool IsBusy => preparing + modelled.Count >= MostAhead;

    public static FlatArt? Make(string name)
    {
        if (Renderer.Current is null || Find(name) is not var (path, pose)) return null;
        var order = new Order(name, path, pose);
        Interlocked.Increment(ref preparing);
        workers.StartNew(() => Prepare(order)).Logged($"The icon \"{name}\"").ContinueWith(_ => Interlocked.Decrement(ref preparing), TaskScheduler.Default);
        if (served != World.Current) (served = World.Current).At(Phase.Capture, Serve);
        return null;
    }

    /// <summary>Whether a picture of that name will come.</summary>
    public static bool Promises(string name) => Find(name) is not null;

    private static (string Path, Pose Pose)? Find(string name)
    {
        if (name.EndsWith("_ol", StringComparison.OrdinalIgnoreCase)) return null;
        if (Pets.WearsHat(name)) return (portrait.Folder + name, portrait);
        foreach (var (start, pose) in families)
            if (name.StartsWith(start, StringComparison.OrdinalIgnoreCase)) return (pose.Folder + name, pose);
        if (DrawingBook.Number(name, "tutorialImg/character") is { } one and > 0 && one <= companions.Length)
            return (companion.Folder + companions[one - 1], companion);
        var jobs = AssetManager.Instance.KnightList.GetList();
        for (int job = 0; job < weapons.Length; job++)
            if (DrawingBook.Number(name, "weapon_" + jobs[job]._resName) is { } grade) return ($"{held.Folder}{weapons[job]}{grade}", held);
        foreach (string start in portraits)
            if (DrawingBook.Number(name, start) is { } number and > 0 && number <= weapons.Length)
                return ($"CharacterHead/hair_{jobs[number - 1]._resName}1", bust);
        return null;
    }

    private static Module Maker => typeof(ModelIcons).Module;

    private static void Prepare(Order order)
    {
        if (BuildCache.Find(Kind, order.Name, Maker, png => ImageArt.Read(png, Palette.Plum)) is { } kept) finished.Enqueue((order.Name, kept));
        else modelled.Enqueue((order, [.. RecipesOf(order).Select(MeshCache.Get)]));
    }

    private static IEnumerable<Recipe> RecipesOf(Order order) => order.Pose.Folder switch
    {
        "Pet/" => Pets.RecipeOf(order.Name) is { } pet ? [pet] : [],
        "Castle/" => [Castle.Recipe],
        "Hero/" => Hero.Models(order.Path[5..^1], order.Path[^1] - '0').SelectMany(KnightModels.RecipesOf),
        "Enemy/" => Monsters.Recipe(order.Name) is { } monster ? [monster] : [],
        _ => KnightModels.RecipesOf(order.Path),
    };

    private static void Serve()
    {
        while (finished.TryDequeue(out var icon)) SpriteBook.Add(icon.Name, icon.Picture);
        var begun = Stopwatch.StartNew();
        while (begun.Elapsed < share && modelled.TryDequeue(out var next)) Take(next.Order);
    }

    private static void Take(Order order)
    {
        if (Templates.Create(order.Path) is not { } model) return;
        if (order.Pose.Folder == "CharacterHead/") Templates.Create(FaceOf(order.Path), model);
        var stand = new SceneObject("icon") { LocalPosition = new(0, -500, 0) };
        model.SetParent(stand, keepWorldPose: false);
        if (order.Pose.IsHeld) model.LocalRotation = diagonal;
        if (order.Pose.Folder == "CharacterWing/") Spread(model);
        var part = order.Pose == hat ? AroundHat(model, hat) : order.Pose == portrait ? AroundFace(model, portrait) : null;
        if (Capture.Take(stand, order.Pose.Size, order.Pose.Size, order.Pose.Turn, order.Pose.Lift, part) is { } taken)
            Task.Run(() => Keep(order, taken.ToPng())).Logged("Keeping an icon");
        stand.SetActive(false);
        stand.Destroy();
    }

    /// <summary>An icon stays packed in memory too: there are hundreds.</summary>
    private static void Keep(Order order, byte[] png)
    {
        BuildCache.Keep(Kind, order.Name, Maker, png);
        if (ImageArt.Read(png, Palette.Plum) is { } packed) finished.Enqueue((order.Name, packed));
    }

    /// <summary>Wings are modelled lying down. Upright and raised to a V they fill a square.</summary>
    private static void Spread(SceneObject wings)
    {
        wings.LocalRotation = Maths.Euler(0, 0, -90) * Maths.Euler(0, -90, 0);
        wings.Part("L").LocalEuler = new(WingRaise, 0, 0);
        wings.Part("R").LocalEuler = new(-WingRaise, 0, 0);
    }

    /// <summary>A square that the hat fills: the face is there to show how it is worn, and long hair is not needed.</summary>
    private static (Vector3 Low, Vector3 High)? AroundHat(SceneObject head, Pose pose)
    {
        var facing = Camera.Facing(pose.Turn, pose.Lift);
        if (Capture.Measure(head, facing) is not var (low, high)) return null;
        float bottom = Vector3.Transform(head.Position, Quaternion.Inverse(facing)).Y + HatFrom;
        float side = MathF.Max(high.Y - bottom, (high.X - low.X) * HatWidth), middle = (low.X + high.X) / 2, depth = (low.Z + high.Z) / 2;
        // A wide hat leaves room above and below.
        float top = MathF.Max(high.Y, (high.Y + bottom - HatFrom + side) / 2);
        return (new(middle - side / 2, top - side, depth - .5f), new(middle + side / 2, top, depth + .5f));
    }

    /// <summary>A square from the chin to the hat, beside which a small animal could not be told from another.</summary>
    private static (Vector3 Low, Vector3 High)? AroundFace(SceneObject animal, Pose pose)
    {
        var body = animal.Part<MeshRenderer>("body/mon");
        var (centre, half) = Figure.FaceOf(body.Mesh!);
        half *= body.Object.LocalScale.X;
        var middle = Vector3.Transform(Vector3.Transform(centre, body.Object.Matrix), Quaternion.Inverse(Camera.Facing(pose.Turn, pose.Lift)));
        float side = (BelowFace + AboveFace) * half;
        var low = middle - new Vector3(side / 2, BelowFace * half, .5f);
        return (low, low + new Vector3(side, side, 1));
    }

    private static string FaceOf(string head)
    {
        var job = AssetManager.Instance.KnightList.GetList().FirstOrDefault(k => head.Contains(k._resName, StringComparison.OrdinalIgnoreCase));
        return "CharacterFace/face_" + (job?._resName ?? "Knight");
    }
}
