namespace Drumroad.Game.Art.World;

internal enum Cloud { None, Heaps, Wisps, Veil, Smoke }

/// <summary>The colours of a sky from the top down, and its clouds with their lit and their shaded side.</summary>
/// <param name="Hills">Of the far land behind the horizon.</param>
internal sealed record SkyLook(int Zenith, int Middle, int Horizon, int Hills, Cloud Cloud, int Lit, int Shaded);
