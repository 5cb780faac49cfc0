namespace Drumroad.Game.Art;

/// <summary>The palette of all models. A colour that is nearly one of these is that one; a model's own special colour is named where it is used.</summary>
public static class Paint
{
    /// <summary>Leaves a tint or a texture as it is.</summary>
    public const int Blank = 0xffffff;

    // Materials
    public const int
        Gold = 0xffc93d, Brass = 0xf2b23e, Bronze = 0xb8793d, Copper = 0xb0603a, Silver = 0xc9d1e0, Steel = 0xc3cbe0, Iron = 0x5a4f66,
        Wood = 0xb97f52, DarkWood = 0x85573f, Walnut = 0x6a4030, Leather = 0x96582e, Straw = 0xf2cf6b, Parchment = 0xffe8bc, Ivory = 0xfffaf0,
        Stone = 0xb0a8c2, Brick = 0xd8574a, Sand = 0xf0cc94, Snow = 0xdcecff, Leaf = 0x4f9a42, Moss = 0x6f8f3f, Lamplight = 0xffe08a;

    // From light to dark
    public const int White = 0xf7f4ff, Cream = 0xfff3dc, Grey = 0xa9a4b8, Ink = 0x4a2f4f, Black = 0x3a3146, Dusk = 0x3a2a54, Pitch = 0x2a1a3a;

    // Around the colour wheel
    public const int
        Brown = 0x8a5a3b, Tan = 0xd9b380, Apricot = 0xffcfa6, Butter = 0xfff0a0, Yellow = 0xffe066, Amber = 0xffb04a, Orange = 0xff9a3d,
        Tomato = 0xe8584a, Red = 0xe8453c, Crimson = 0xb3264a, Berry = 0xe8406a, Rose = 0xff6f91, Blossom = 0xff8ab0, Pink = 0xff9ec4,
        Lilac = 0xc7a6f2, Violet = 0x8a5bd6, Plum = 0x5f3d80, Navy = 0x2f4480, Blue = 0x3f7fe0, Azure = 0x4f92ee, Sky = 0x8fd3ff,
        Teal = 0x2fb3a6, Mint = 0xa6e8c8, Green = 0x4fae5a, Lime = 0xb6e05a;
}
