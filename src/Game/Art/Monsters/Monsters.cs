/*
 * Turns a monster's name into a design, and the design into a cast mesh and a jointed, animated
 * object. DesignOf is where names are read; the public Recipe and Prepare go through it, and
 * Prepare drops names that have no design. Flesh hangs bones, skin, clips and face on an object
 * and asks MeshCache for the recipe named after that object. Divide comes after Flesh, because it
 * looks for the "mon" child that Flesh makes.
 */
using Drumroad.Game.Art.Monsters.Families;

namespace Drumroad.Game.Art.Monsters;

/// <summary>All monsters by name. A family keeps its shape; each of its forms wears something more than the one before.</summary>
public static class Monsters
{
    private const float Cell = .055f, Shadow = .6f;

    /// <summary>What must be cast before the monster can be shown, or null for a name that nobody bears.</summary>
    public static Recipe? Recipe(string name) => DesignOf(name) is { } design ? Recipe(name, design) : null;

    /// <summary>Casts monsters on worker threads, so that they can appear without a wait.</summary>
    public static Task Prepare(IEnumerable<string> names) => MeshCache.Prepare([.. names.Distinct().Select(Recipe).OfType<Recipe>()]);

    /// <summary>Gives the trunk ("mon0") and each arm ("mon1" right, "mon2" left) a skin of its own.</summary>
    internal static void Divide(SceneObject giant)
    {
        var trunk = giant.Part<MeshRenderer>("mon");
        // Held before the trunk's mesh is replaced, since the arms are cut from the whole too. The
        // rename means that "mon" is no longer there for a second call.
        var whole = trunk.Mesh!;
        (trunk.Object.Name, trunk.Mesh) = ("mon0", Piece(whole, 0));
        foreach (int part in (int[])[PartOf(Joint.HandR), PartOf(Joint.HandL)])
        {
            var skin = new Material { Shadow = Shadow };
            new SceneObject("mon" + part, giant)
                .Add(new MeshRenderer { Mesh = Piece(whole, part), Material = skin, Bones = trunk.Bones, BindPoses = trunk.BindPoses });
        }
    }

    internal static int PartOf(Joint joint) => joint switch { Joint.ArmR or Joint.HandR => 1, Joint.ArmL or Joint.HandL => 2, _ => 0 };

    /// <summary>
    /// Keeps the vertex lists entire, so that the corner numbers in the triangles stay valid, and
    /// sorts out triangles only. The First joint of a triangle's first corner decides, so one that
    /// spans a shoulder still lands in exactly one piece. The mesh must have a skin.
    /// </summary>
    private static MeshData Piece(MeshData whole, int part) => new()
    {
        Points = whole.Points,
        Normals = whole.Normals,
        Colours = whole.Colours,
        Uvs = whole.Uvs,
        Skin = whole.Skin,
        Triangles = [.. whole.Triangles.Chunk(3).Where(corners => PartOf((Joint)whole.Skin![corners[0]].First) == part).SelectMany(corners => corners)],
    };

    /// <summary>Gives an object the bones, the body, the face and the clips of a design.</summary>
    internal static SceneObject Flesh(SceneObject monster, MonsterDesign design)
    {
        var joints = Enum.GetValues<Joint>();
        var bones = new SceneObject[joints.Length];
        foreach (var joint in joints)
        {
            string path = joint.Path();
            int cut = path.LastIndexOf('/');
            // For "Bone_pelvis/Bone_heart/Tail" this looks up "Bone_pelvis/Bone_heart" and finds
            // 1. The root has no slash, gets -1 and hangs from the monster itself. A parent's bone
            // must be made before its children's, so the joints have to run in the order of Paths.
            int parent = cut < 0 ? -1 : Array.IndexOf(MonsterRig.Paths, path[..cut]);
            bones[(int)joint] = new(path[(cut + 1)..], parent < 0 ? monster : bones[parent])
            {
                LocalPosition = design.Place(joint) - (parent < 0 ? default : design.Place((Joint)parent)),
            };
        }

        new SceneObject("mon", monster).Add(new MeshRenderer
        {
            Mesh = MeshCache.Get(Recipe(monster.Name, design)),
            Material = new() { Texture = MonsterLook.Picture(design.Face), TextureOffset = -Figure.PictureShift, Shadow = Shadow },
            Bones = bones,
            BindPoses = [.. joints.Select(joint => Matrix4x4.CreateTranslation(-design.Place(joint)))],
        });
        monster.Add(MonsterMoves.Player(design.Temper, design.FirePoints is not null));
        monster.LocalScale = new(design.Scale);
        monster.Add(new MonsterLook { Face = design.Face, Colour = Colour.Rgb(design.Colour) });
        return monster;
    }

    /// <summary>
    /// Sculpts nothing yet: the work waits in the lambda until the recipe is cast, which may be on
    /// a worker thread.
    /// </summary>
    internal static Recipe Recipe(string name, MonsterDesign design) => new("monster-" + name, () =>
    {
        var figure = new Figure(Cell, design.Tolerance);
        design.Sculpt(figure);
        return figure.Make();
    });

    /// <summary>
    /// Ignores case. After "enemy" the last two digits are the family and the hundreds the form:
    /// enemy312 is family 12, form 3, a Biscuit. Numbers from 500 to 999 give null, and so does
    /// "enemy" with no number behind it.
    /// </summary>
    internal static MonsterDesign? DesignOf(string name)
    {
        var named = name.ToLowerInvariant() switch
        {
            "flyingenemy1" => Flyers.Pancake(),
            "flyingenemy2" => Flyers.Saucer(),
            "flyingenemy3" => Flyers.Pigeon(),
            "flyingenemy4" => Flyers.Kite(),
            "dunenemy1" => Cellars.Chest(),
            "dunenemy2" => Cellars.Moss(),
            "dunenemy3" => Cellars.Barrel(),
            "dunenemy4" => Cellars.Cocoa(),
            "moneyenemy1" => Cellars.Pig(1),
            "moneyenemy2" => Cellars.Pig(2),
            _ => null,
        };
        if (named is not null) return named;
        if (!name.StartsWith("enemy", StringComparison.OrdinalIgnoreCase) || !int.TryParse(name.AsSpan(5), out int number)) return null;
        return number >= 1000 ? Boss(number) : number < 500 ? OnTheGround(number % 100, number / 100) : null;
    }

    /// <summary>
    /// Expects 1000 or more, so the first case holds eight kinds in five forms: 1035 is kind 3,
    /// form 4, a Tree. From 1104 come four kinds in three forms, then six lords; other numbers go
    /// to Giants.
    /// </summary>
    private static MonsterDesign? Boss(int number) => number switch
    {
        < 1040 => Master((number - 1000) % 8, (number - 1000) / 8),
        >= 1104 and < 1116 => Nightmares.Design((number - 1104) % 4, (number - 1104) / 4),
        >= 1116 and < 1122 => Undead.Lord(number - 1116),
        _ => Giants.Design(number),
    };

    private static MonsterDesign Master(int kind, int form) => kind switch
    {
        0 => Bosses.Ogre(form),
        1 => Bosses.Furnace(form),
        2 => Bosses.Yeti(form),
        3 => Bosses.Tree(form),
        4 => Bosses.Witch(form),
        5 => Bosses.Clock(form),
        6 => Bosses.Drum(form),
        _ => Bosses.Shark(form),
    };

    /// <summary>
    /// Skeletons take families 40 to 49 in form 0 only: enemy45 is Skeleton(5), while enemy145
    /// falls through to Dreams. There the forms end at 2, so enemy345 is null.
    /// </summary>
    private static MonsterDesign? OnTheGround(int family, int form) => family switch
    {
        0 => Meadow.Dandelion(form),
        1 => Jellies.Design(form),
        2 => Meadow.Mushroom(form),
        3 => Meadow.Cactus(form),
        4 => Beasts.Crab(form),
        5 => Beasts.Goat(form),
        6 => Elements.Snowman(form),
        7 => Meadow.Bud(form),
        8 => Household.Candle(form),
        9 => Beasts.Sheep(form),
        10 => Household.Scarecrow(form),
        11 => Meadow.Pumpkin(form),
        12 => Elements.Biscuit(form),
        13 => Beasts.Tortoise(form),
        14 => Meadow.Bush(form),
        15 => Household.Teapot(form),
        16 => Household.Broom(form),
        17 => Elements.Sweet(form),
        18 => Elements.Crystal(form),
        19 => Elements.Paper(form),
        20 => Beasts.Frog(form),
        21 => Elements.Icicle(form),
        22 => Household.Lantern(form),
        23 => Beasts.Dragon(form),
        24 => Elements.Stone(form),
        >= 40 and < 50 when form == 0 => Undead.Skeleton(family - 40),
        _ => form < 3 ? Dreams.OnTheRoad(family, form) : null,
    };
}
