namespace Drumroad.Engine.Graphics.Flat;

/// <summary>What a sprite remembers of its last drawing.</summary>
internal sealed class ArtPicture
{
    public int Version { get; set; } = -1;
    public FlatArt? Art { get; set; }
    public ArtImage Key { get; set; }
    public AtlasPiece? Image { get; set; }
    public Sharpness Sharpness { get; } = new();
}

/// <summary>One image of a picture: sprites that want the same share it. Sizes in pixels; a width of 0 means both ends with the stretch between them.</summary>
internal readonly record struct ArtImage(FlatArt Art, int Width, int Height, float Scale, bool IsGrey);
