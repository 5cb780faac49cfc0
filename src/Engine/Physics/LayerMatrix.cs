namespace Drumroad.Engine.Physics;

/// <summary>Which of the 32 layers meet each other. At first none do; the game says it once.</summary>
public static class LayerMatrix
{
    public const int Count = 32;
    private static readonly int[] partners = new int[Count];

    public static void Meet(int layer, params ReadOnlySpan<int> others)
    {
        foreach (int other in others)
        {
            partners[layer] |= 1 << other;
            partners[other] |= 1 << layer;
        }
    }

    public static bool Meets(int a, int b) => (partners[a] & 1 << b) != 0;

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        int mask = 0;
        foreach (int layer in layers) mask |= 1 << layer;
        return mask;
    }
}
