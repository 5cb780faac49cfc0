using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>Dressed bodies by name, each with the knights' skeleton.</summary>
public static class Bodies
{
    [TemplateFamily("CharacterBody/")]
    private static SceneObject? Build(string name)
    {
        if (DesignOf(name) is not { } design) return null;
        var body = new SceneObject(name);
        var mesh = new SceneObject("mesh", body);
        KnightRig.Build(body);
        mesh.Add(new MeshRenderer { Mesh = MeshCache.Get(Recipe(name, design)), Bones = KnightSkin.BonesOf(body), BindPoses = KnightSkin.BindPoses });
        return body;
    }

    public static Recipe Recipe(string name, BodyDesign design) => new("body-" + name, () => Tailor.Make(design));

    private static BodyDesign? DesignOf(string name) => name switch
    {
        "body_Knight1" => new(0x2f6fe0, 0x2450a8)
        {
            Top = Top.Cuirass, Glove = Glove.Gauntlet, Shoulder = Shoulder.Pauldron, Hem = Hem.Tabard, Legs = Legs.Greaves, Feet = Feet.Sabatons,
            Collar = Collar.Scarf, Cape = Cape.Long, Emblem = Emblem.Star,
        },
        "body_Berserker1" => new(0xb0482a, 0x6a3c30)
        {
            Skin = 0xf2b88e, Trim = 0xd8dce8, Leather = 0x5a382c, Accent = 0xf0e2c8, Trousers = 0x5c4a58,
            Top = Top.Vest, Sleeve = Sleeve.Bare, Glove = Glove.Wraps, Shoulder = Shoulder.Fur, Hem = Hem.Kilt, Feet = Feet.FurBoots, Collar = Collar.Fur, Extra = Extra.Baldric,
        },
        "body_LanceKnight1" => new(0x24508a, 0x1f8a94)
        {
            Metal = 0x6fb8c4, Accent = 0x2a4a9a, Trousers = 0x2c3a60,
            Top = Top.Cuirass, Glove = Glove.Gauntlet, Shoulder = Shoulder.Spiked, Hem = Hem.Tassets, Legs = Legs.Greaves, Feet = Feet.Sabatons, Collar = Collar.Plain, Cape = Cape.Short, Emblem = Emblem.Feather,
        },
        "body_Wizard1" => new(0x6a3fc8, 0x8a5ce8)
        {
            Trim = 0xffd257, Accent = 0x4a2a9a, Top = Top.Robe, Sleeve = Sleeve.Wide, Hem = Hem.Robe, Feet = Feet.Shoes, Collar = Collar.Plain, Cape = Cape.Short, Extra = Extra.Pouch, Emblem = Emblem.Star,
        },
        "body_Gunner1" => new(0x6f8a3c, 0xf4e2b8)
        {
            Leather = 0x96582e, Accent = 0xf0a030, Trousers = 0x7a6248,
            Top = Top.Coat, Glove = Glove.Leather, Shoulder = Shoulder.Leather, Hem = Hem.CoatTails, Feet = Feet.Boots, Collar = Collar.Scarf, Extra = Extra.Bandolier,
        },
        "body_Samurai1" => new(0xf4efe6, 0x3a3248)
        {
            Metal = 0x3a3248, Accent = 0xd8382e, Trousers = 0x4a3c5c,
            Top = Top.Kimono, Glove = Glove.Wraps, Shoulder = Shoulder.Plates, Hem = Hem.Tassets, Legs = Legs.Wide, Feet = Feet.Sandals,
        },
        "body_Sorceress1" => new(0x4a8ae0, 0xe4f2ff)
        {
            IsFemale = true, Skin = 0xffe4d2, Trim = 0xe8f0ff, Accent = 0xfafcff, Leather = 0x7a62c8, Trousers = 0xf0f4ff,
            Top = Top.Dress, Sleeve = Sleeve.Wide, Hem = Hem.Flared, Legs = Legs.Tights, Feet = Feet.Shoes, Collar = Collar.Fur, Cape = Cape.None,
        },
        "body_Archer1" => new(0x4faa4e, 0xf4e8c4)
        {
            Leather = 0x8a5a30, Accent = 0x2f7a42, Trousers = 0x8a7a4a,
            Top = Top.Tunic, Sleeve = Sleeve.Short, Glove = Glove.Leather, Shoulder = Shoulder.Leather, Hem = Hem.Kilt, Feet = Feet.Boots, Collar = Collar.Plain, Cape = Cape.Short, Extra = Extra.Quiver,
        },
        "body_Pirates1" => new(0xb8322e, 0xfdf4e2)
        {
            Skin = 0xf0b78c, Leather = 0x4a3040, Accent = 0x3a3050, Trousers = 0x3a3050,
            Top = Top.Coat, Glove = Glove.Bare, Shoulder = Shoulder.Epaulette, Hem = Hem.CoatTails, Feet = Feet.Boots, Collar = Collar.High, Extra = Extra.Baldric,
        },
        "body_Ninja1" => new(0x4a3a78, 0x2f2450)
        {
            IsFemale = true, Trim = 0xe83a6a, Accent = 0xe83a6a, Leather = 0x2f2450, Trousers = 0x2f2450,
            Top = Top.Kimono, Sleeve = Sleeve.Bare, Glove = Glove.Wraps, Hem = Hem.Sash, Legs = Legs.Tights, Feet = Feet.Sandals, Collar = Collar.Scarf, Cape = Cape.Tails,
        },
        "body_Rogue1" => new(0x46586a, 0x2c3444)
        {
            IsFemale = true, Trim = 0x9ade4a, Accent = 0x46586a, Leather = 0x5a3a4c, Trousers = 0x2c3444,
            Top = Top.Tunic, Sleeve = Sleeve.Bare, Glove = Glove.Leather, Shoulder = Shoulder.Leather, Hem = Hem.Tabard, Legs = Legs.Tights, Feet = Feet.Boots, Cape = Cape.Tattered, Extra = Extra.Bandolier,
        },
        "body_Bard1" => new(0xf0609a, 0xfff4f8)
        {
            IsFemale = true, Skin = 0xffe2d0, Accent = 0x5ac8d8, Leather = 0xc84a80, Trousers = 0xfff4f8,
            Top = Top.Dress, Sleeve = Sleeve.Puffed, Hem = Hem.Flared, Legs = Legs.Tights, Feet = Feet.Shoes, Collar = Collar.Bow, Cape = Cape.Short, Emblem = Emblem.Heart,
        },
        _ => null,
    };
}
