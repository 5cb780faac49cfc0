/*
 * Draws one band as a single piece, spread at right angles to both its run and the way from the
 * eye.
 */
namespace Drumroad.Engine.Graphics.Effects;

/// <summary>A straight band between two points of the world, always turned to the camera.</summary>
public sealed class Line : Effect
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }
    public float Width { get; set; } = 0.2f;
    public Colour Colour { get; set; } = Colour.White;
    public Colour EndColour { get; set; } = Colour.White;
    public bool IsGlow { get; set; }

    internal override int Order => 0;
    internal override Texture? Texture => null;
    internal override (Vector3, float) Ball() => ((From + To) / 2, Vector3.Distance(From, To) / 2 + Width);

    internal override void Fill(EffectBatch batch, in Viewpoint view)
    {
        var side = Vector3.Cross(To - From, (From + To) / 2 - view.Eye);
        // With equal ends, or the eye in line with them, the cross product vanishes and has no
        // direction to normalize.
        if (side.LengthSquared() < 1e-10f) return;
        side = Vector3.Normalize(side) * Width / 2;
        // Around from From: Colour falls on its two corners, EndColour on those at To.
        batch.Add(From - side, To - side, To + side, From + side, ShapeSheet.Band, Colour, EndColour, IsGlow);
    }
}
