namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>What a button promises: green goes on, orange spends or improves, blue informs, red ends, grey is aside.</summary>
public enum Tone { Green, Orange, Red, Blue, Violet, Grey }

internal readonly record struct ToneColours(Colour Top, Colour Bottom, Colour Lip, Colour Ink)
{
    private static ToneColours Of(int top, int bottom, int lip, int ink) => new(Colour.Rgb(top), Colour.Rgb(bottom), Colour.Rgb(lip), Colour.Rgb(ink));

    public static ToneColours Of(Tone tone) => tone switch
    {
        Tone.Green => Of(0xa4ee84, 0x46bd5c, 0x2b8a4a, 0x1a6234),
        Tone.Orange => Of(0xffe27a, 0xffa632, 0xd2761c, 0x8a4410),
        Tone.Red => Of(0xff9f86, 0xea5247, 0xb23238, 0x7a1f1e),
        Tone.Blue => Of(0x96e0ff, 0x3e9aec, 0x286cbc, 0x1a4684),
        Tone.Violet => Of(0xdcbcfa, 0xa273e2, 0x784ab2, 0x4c2a80),
        _ => Of(0xf8f3fa, 0xcfc2da, 0xa392b0, 0x62506e),
    };
}
