namespace Drumroad.Game.Art.Town;

/// <summary>How the things of the town move.</summary>
internal static class PropMoves
{
    public const float RiseSeconds = 1.2f;

    /// <summary>A door's bell swings out slowly.</summary>
    public static Clip Ring { get; } = new ClipDraft("ring", 2.4f) { PlayedAt = 0.3f }
        .Turn("clapper", t => new(0, 0, 38 * MathF.Sin(t * 9) * MathF.Exp(-t * 1.5f) * MathF.Min(1, (2.4f - t) * 3)))
        .Make();

    /// <summary>A new building grows from nothing to full size, with a squash on landing.</summary>
    public static Clip Rise { get; } = new ClipDraft("summonAni", RiseSeconds)
        .Size("", t => Squash(t / RiseSeconds))
        .Make();

    private static Vector3 Squash(float t)
    {
        float size = Ease.OutBack(MathF.Min(t / 0.55f, 1)), bounce = t < 0.55f ? 0 : MathF.Sin((t - 0.55f) * 22) * MathF.Exp((0.55f - t) * 9) * 0.12f;
        return new(size * (1 + bounce), size * (1 - bounce), size * (1 + bounce));
    }
}
