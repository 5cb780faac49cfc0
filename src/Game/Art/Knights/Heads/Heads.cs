using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Hair and headgear by name.</summary>
public static class Heads
{
    [TemplateFamily("CharacterHead/")]
    private static SceneObject? Build(string name)
    {
        if (DesignOf(name) is not { } design) return null;
        var head = new SceneObject(name);
        head.Add(new MeshRenderer { Mesh = MeshCache.Get(Recipe(name, design)) });
        return head;
    }

    public static Recipe Recipe(string name, HeadDesign design) => new("head-" + name, () => Make(design));

    private static HeadDesign? DesignOf(string name) => name switch
    {
        "hair_Knight1" => new(0x7a3f1e, Fringe.Swept, Back.Shaggy) { Tips = 0xb8692e, Hat = Hat.WingedHelm },
        "hair_Berserker1" => new(0xc03a1c, Fringe.Wild, Back.Mane) { Tips = 0xf58a2a, Hat = Hat.HornedHood, Cloth = 0x6a4030, Trim = 0xd8dce8 },
        "hair_LanceKnight1" => new(0x2c4a78, Fringe.Spiky, Back.Short) { Tips = 0x4f7ab8, Hat = Hat.DragonHelm, Cloth = 0x1f8a94, Metal = 0x6fb8c4, Accent = 0x2a4a9a },
        "hair_Wizard1" => new(0xe8e4f4, Fringe.Parted, Back.Smooth) { Tips = 0xffffff, Hat = Hat.WizardHat, Cloth = 0x6a3fc8, Accent = 0xffe27a, HasBeard = true },
        "hair_Gunner1" => new(0xb8762c, Fringe.Swept, Back.Shaggy) { Tips = 0xe8b05a, Hat = Hat.GoggleCap, Cloth = 0x96582e, Accent = 0xfff0d2 },
        "hair_Samurai1" => new(0x2c2634, Fringe.Spiky, Back.Smooth) { Tips = 0x4a4258, Hat = Hat.Kabuto, Cloth = 0x3a3248, Accent = 0xd8382e },
        "hair_Sorceress1" => new(0x8fa8e8, Fringe.Long, Back.Waves) { Tips = 0xd4ecff, Hat = Hat.CrystalCrown, Cloth = 0xc8e4ff, Metal = 0xe8f0ff, Accent = 0x52c4f8, Trim = 0xb47af0 },
        "hair_Archer1" => new(0xe0b040, Fringe.Parted, Back.Short) { Tips = 0xffe08a, Tail = Tail.Low, Hat = Hat.FeatherHat, Cloth = 0x3f9e4a, Accent = 0x2f7a42 },
        "hair_Pirates1" => new(0x3c2a2e, Fringe.Wild, Back.Shaggy) { Tips = 0x6a4a44, Hat = Hat.Tricorn, Cloth = 0x3a3050, Accent = 0xd8382e },
        "hair_Ninja1" => new(0x3c2c5a, Fringe.Parted, Back.Smooth) { Tips = 0x6a4aa0, Tail = Tail.High, Hat = Hat.NinjaBand, Cloth = 0x3a2c60, Accent = 0xe83a6a },
        "hair_Rogue1" => new(0x8a3a7a, Fringe.Straight, Back.None) { Tips = 0xd46ab0, Hat = Hat.CatHood, Cloth = 0x46586a, Accent = 0x9ade4a, Trim = 0x9ade4a },
        "hair_Bard1" => new(0xf0a83c, Fringe.Parted, Back.Smooth) { Tips = 0xffd877, Tail = Tail.Curls, Hat = Hat.Beret, Cloth = 0xf0609a, Accent = 0xff9ac8 },
        _ => null,
    };

    private static MeshData Make(HeadDesign design)
    {
        var head = new Sculpture { Tolerance = .007f };
        head.Neighbour(Skull.Clay());
        new HairCutter(head, design).Cut();
        new Hatter(head, design).Crown();
        return head.Make();
    }
}
