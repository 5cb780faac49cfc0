namespace Drumroad.Engine.Graphics;

public enum Quality
{
    /// <summary>Plain light for machines without a graphics card: no outlines, shadows or smoothed edges.</summary>
    Low,
    Middle,
    High,
}
