using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.Loot;

/// <summary>What some modes show where a thing broke or a monster fell. None of it counts for anything.</summary>
internal static class Keepsakes
{
    private const float SproutSize = 3.2f;

    /// <summary>A find, on its way into the knights' bag.</summary>
    public static SceneObject Parcel()
    {
        var parcel = new SceneObject("parcel");
        parcel.Add(new MeshRenderer { Mesh = Sweets.Gift(0x4aa8d8, Paint.Cream).Mesh(0), Material = EffectKit.Bright });
        return parcel;
    }

    /// <summary>One of the undead has found its rest.</summary>
    public static SceneObject Soul()
    {
        var soul = new SceneObject("soul");
        soul.Add(new ParticleSystem
        {
            Settings = new()
            {
                Rate = 26, Life = 0.5f, Speed = 0.6f, Size = 1.3f, Sizes = [1, 0.2f], IsGlow = true, Colours = [Hues.Ice.Core, Hues.Ice.Main.Fade(0)],
            },
        });
        return soul;
    }

    /// <summary>A flower shoots up where a cage stood.</summary>
    public static SceneObject Flower()
    {
        var flower = new SceneObject("flower").SetActive(false);
        var stem = flower.AddPart("stem");
        stem.Add(new MeshRenderer { Mesh = Plants.Flower(Paint.Ivory, Paint.Gold).Mesh(0) });
        const float tall = SproutSize * 1.3f;
        flower.Add(new ClipPlayer(new ClipDraft("grow", .6f)
            .Size("stem", (0, 1, 1, 1), (.35f, SproutSize, tall, SproutSize, Ease.Out), (.6f, SproutSize, SproutSize, SproutSize)).Make()));
        return flower;
    }
}
