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
            Collar = Collar.Scarf, Cape = Cape.Long, Extra = Extra.Emblem,
        },
        _ => null,
    };
}
