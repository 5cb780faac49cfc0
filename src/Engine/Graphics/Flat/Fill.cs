namespace Drumroad.Engine.Graphics.Flat;

/// <summary>How a sprite that is not full is cut.</summary>
public enum Fill
{
    FromLeft, FromRight, FromBottom, FromTop,
    /// <summary>Clockwise from the top.</summary>
    Round,
}
