namespace Drumroad.Game.Battle;

/// <summary>A light in which figures are shown for a while: at night, when hit, frozen or poisoned.</summary>
/// <param name="Flash">How far the colours are drawn towards white.</param>
public readonly record struct ToonLook(Colour Tint, float Flash = 0)
{
    public static readonly ToonLook
        Day = new(Colour.White),
        Night = new(Colour.Rgb(0xf8f8ff), 0.03f),
        Hit = new(Colour.Rgb(0xffb8a8), 0.55f),
        Dodge = new(Colour.Rgb(0xbfe4ff), 0.35f),
        Ultimate = new(Colour.Rgb(0xfff4dc), 0.08f),
        Frozen = new(Colour.Rgb(0x8cd8ff), 0.3f),
        Poisoned = new(Colour.Rgb(0xb0f07a), 0.1f);

    /// <summary>What a figure is made of. What glows on it is a sign or an effect, and shares its material with others.</summary>
    public static IEnumerable<Material> SkinOf(SceneObject figure) =>
        figure.GetComponentsBelow<MeshRenderer>().Select(renderer => renderer.Material).Where(material => material.Shade != Shade.Glow);

    /// <summary>Shows an object and all below it in this light. Their materials must be their own.</summary>
    public void Apply(SceneObject? figure)
    {
        if (!figure.IsAlive()) return;
        foreach (var material in SkinOf(figure)) Apply(material);
    }

    public void Apply(Material material)
    {
        material.Tint = Tint with { A = material.Tint.A };
        material.Flash = Flash;
    }
}
