namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>How letters look. On pictures and colours they have an outline, on cream they need none.</summary>
public readonly record struct Ink(Colour Fill, Colour Outline = default, float OutlineShare = 0)
{
    private const float Thick = .13f;

    public static readonly Ink
        Dark = new(Palette.Plum), Soft = new(Palette.Brown), Good = new(Palette.Good), Bad = new(Palette.Bad), Plain = new(Colour.White),
        White = new(Colour.White, Palette.DeepPlum, Thick), Gold = new(Palette.Gold, Palette.DeepPlum, Thick);

    /// <summary>White with an outline in the tone's own dark colour.</summary>
    public static Ink On(Tone tone) => tone == Tone.Grey ? new(Palette.Plum) : new(Colour.White, ToneColours.Of(tone).Ink, Thick);

    public void Write(Label label)
    {
        label.Colour = Fill;
        label.OutlineColour = Outline;
        label.Outline = label.Size * OutlineShare;
    }
}
