namespace Drumroad.Game.Art.Town;

/// <summary>One room of the house, seen like a doll's house from where its front wall would be.</summary>
/// <param name="Windows">The places of their middles.</param>
/// <param name="Posts">Timber posts along the back wall, a lantern on each.</param>
internal sealed record Room(
    string Name, float From, float To, int Wall, Covering Paper, int Panel, int Floor, Covering Ground, int Cloth, float[] Windows, float[] Posts)
{
    public float Width => To - From;
    public float Middle => (From + To) / 2;
}
