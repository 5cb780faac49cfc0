namespace Drumroad.Game.Art.Effects;

/// <summary>The colours of one effect, from its bright core to the dark rim that sets it off against the road.</summary>
public sealed record Hues(Colour Core, Colour Main, Colour Deep)
{
    public static readonly Hues
        Steel = Of(Paint.Blank, 0xa8d8ff, 0x3f6fd0), Sky = Of(Paint.Blank, 0x6cc8ff, 0x2458c8), Gold = Of(0xfffbe0, 0xffc83c, 0xd0661c),
        Fire = Of(0xfff6c8, 0xffa22c, 0xb05a14), Ember = Of(0xfff0c0, 0xff6a3a, 0x8c1c3c), Ice = Of(Paint.Blank, 0x8ce8ff, 0x2a7ad8),
        Frost = Of(0xf4f8ff, 0xa8b8ff, 0x5048c0), Poison = Of(0xfaffd0, 0x9ae83c, 0x3c8c2c), Venom = Of(0xffe8ff, 0xc86cf0, 0x5a2a90),
        Violet = Of(Paint.Blank, 0xb48aff, 0x5a30b8), Leaf = Of(0xfdffe0, 0x7ad85a, 0x1f7a4a), Jade = Of(0xf0fff8, 0x4ce0bc, 0x10706c),
        Night = Of(0xe8e0ff, 0x7a6ad8, 0x2a2060), Sand = Of(0xfffae8, 0xe8c88a, 0x9a6a3c);

    /// <summary>Hot pink means "this hurts". Nothing else in a battle wears it, nor a red or pink near it.</summary>
    public static readonly Hues Danger = Of(0xffe4f2, 0xff1f8f, 0x8a0a4a);

    /// <summary>From a clear inner side through the core to the rim.</summary>
    public Ramp Edge => new(Main.Fade(0), Main.Fade(0.55f), Core, Core, Main, Deep.Fade(0.9f), Deep.Fade(0));
    /// <summary>Fading out from the core.</summary>
    public Ramp Fade => new(Core, Main, Main.Fade(0.5f), Main.Fade(0));

    /// <summary>The life of a particle that shines for a while before it fades.</summary>
    public Colour[] Sparks => [Core, Main, Main.Fade(0)];
    /// <summary>The life of one that fades from the start.</summary>
    public Colour[] Puffs => [Core, Main.Fade(0)];

    private static Hues Of(int core, int main, int deep) => new(Colour.Rgb(core), Colour.Rgb(main), Colour.Rgb(deep));
}
