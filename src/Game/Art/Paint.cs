namespace Drumroad.Game.Art;

/// <summary>The colours that models are painted with.</summary>
public static class Paint
{
    public const int
        Cream = 0xfff3dc, White = 0xf7f4ff, Snow = 0xdcecff, Grey = 0xa9a4b8, Silver = 0xc9d1e0,
        Black = 0x3a3146, Brown = 0x8a5a3b, Tan = 0xd9b380, Straw = 0xf2cf6b, Gold = 0xffc93d,
        Yellow = 0xffe066, Orange = 0xff9a3d, Red = 0xe8453c, Crimson = 0xb3264a, Pink = 0xff9ec4,
        Rose = 0xff6f91, Violet = 0x8a5bd6, Plum = 0x5f3d80, Lilac = 0xc7a6f2, Blue = 0x3f7fe0,
        Navy = 0x2f4480, Sky = 0x8fd3ff, Teal = 0x2fb3a6, Mint = 0xa6e8c8, Green = 0x4fae5a,
        Moss = 0x6f8f3f, Lime = 0xb6e05a, Bronze = 0xb8793d, Apricot = 0xffcfa6;
}
