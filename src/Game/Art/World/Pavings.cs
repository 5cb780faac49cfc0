using SkiaSharp;

namespace Drumroad.Game.Art.World;

/// <summary>Pictures of what lies on the road and at its edges. They are see-through, so that each map keeps its own colours.</summary>
internal static class Pavings
{
    private static readonly SceneCache<Paving, Texture> pictures = new(Paint);

    public static Texture Picture(Paving paving) => pictures.Get(paving);

    private static Texture Paint(Paving paving)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(PavingBrush.Size, PavingBrush.Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        var brush = new PavingBrush(canvas, new Random((int)paving + 5));
        switch (paving)
        {
            case Paving.Dirt:
                brush.Grass();
                brush.Ruts();
                brush.Pebbles(150);
                break;
            case Paving.Sand:
                brush.Ripples();
                brush.Pebbles(60);
                break;
            case Paving.Cobbles:
                brush.Grass();
                brush.Stones(wide: 1.25f, deep: 0.95f, worn: 0.42f);
                break;
            case Paving.Slabs:
                brush.Grass();
                brush.Stones(wide: 2.7f, deep: 2.28f, worn: 0.16f);
                break;
            case Paving.Planks:
                brush.Planks(PavingBrush.RoadHalf + 0.3f);
                break;
            case Paving.Snow:
                brush.Ripples();
                brush.Footprints();
                break;
            case Paving.Rails:
                brush.Pebbles(420);
                brush.Planks(3.3f, every: 2);
                brush.Rails();
                break;
            case Paving.Ash:
                brush.Cracks();
                brush.Pebbles(190);
                break;
            case Paving.Carpet:
                brush.Stones(wide: 2.7f, deep: 2.28f, worn: 0.05f);
                brush.Carpet();
                break;
        }
        return Texture.From(bitmap, repeats: true, forCard: true);
    }
}
