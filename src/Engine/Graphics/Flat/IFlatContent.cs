namespace Drumroad.Engine.Graphics.Flat;

/// <summary>What a flat layer shows.</summary>
public interface IFlatContent
{
    /// <summary>How many units fill the picture from top to bottom.</summary>
    float Height { get; }

    /// <summary>Leads the painter from piece to piece, from the back to the front, in a picture of so many pixels.</summary>
    void Paint(FlatPainter painter, int width, int height);
}
