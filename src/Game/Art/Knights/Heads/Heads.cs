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
        "hair_Knight1" => new(0x7a3f1e, Fringe.Swept, Back.Shaggy) { Tips = 0xb8692e },
        "hair_Berserker1" => new(0xc03a1c, Fringe.Wild, Back.Mane) { Tips = 0xf58a2a },
        "hair_Sorceress1" => new(0x8fa8e8, Fringe.Long, Back.Waves) { Tips = 0xd4ecff },
        "hair_Bard1" => new(0xf0a83c, Fringe.Parted, Back.Smooth) { Tips = 0xffd877, Tail = Tail.Curls },
        "hair_Ninja1" => new(0x3c2c5a, Fringe.Parted, Back.Smooth) { Tips = 0x6a4aa0, Tail = Tail.High },
        "hair_Samurai1" => new(0x2c2634, Fringe.Spiky, Back.Smooth) { Tips = 0x4a4258, Tail = Tail.Topknot },
        "hair_Archer1" => new(0xe0b040, Fringe.Parted, Back.Short) { Tips = 0xffe08a, Tail = Tail.Low },
        "hair_Rogue1" => new(0x5a2c64, Fringe.Straight, Back.Bob) { Tips = 0x9a4a94 },
        _ => null,
    };

    private static MeshData Make(HeadDesign design)
    {
        var head = new Sculpture { Tolerance = .007f };
        head.Neighbour(Skull.Clay());
        new HairCutter(head, design).Cut();
        return head.Make();
    }
}
