using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Blueprints;

/// <summary>What lies in the knights' way and can be broken.</summary>
internal static class HurdleBlueprints
{
    /// <summary>The radius that can be struck, as a share of the thing's width or height.</summary>
    private const float Reach = 0.42f;

    [TemplateFamily("Map/hurdle")]
    private static SceneObject? Hurdle(string name) => Obstacles.KindOf(name) is { } kind ? Build("hurdle" + name, kind, "Map/debris" + name) : null;

    [TemplateFamily("giftBox")]
    private static SceneObject? Gift(string name) => Obstacles.GiftOf(name) is { } kind ? Build("giftBox" + name, kind, "Map/debris_gift" + name) : null;

    private static SceneObject Build(string name, Obstacles.Kind kind, string debris)
    {
        var (low, high) = kind.Prop.Mesh(0).Bounds;
        var hurdle = new SceneObject(name);
        var body = new SceneObject("body", hurdle) { Layer = Layers.Hurdle };
        body.Add(new SphereCollider { Offset = (low + high) / 2, Radius = MathF.Max(high.X - low.X, high.Y - low.Y) * Reach });
        Obstacles.Dress(hurdle, kind);
        hurdle.Add(new Hurdle_Move { destroy = debris, Size = kind.Size, Sound = kind.Sound, turret = kind.IsCage, rotateVertical = kind.MayLie });
        return hurdle;
    }
}
