namespace Drumroad.Game.Art.Town;

/// <summary>The colours of the land around the town.</summary>
internal sealed record Season(int Grass, int Meadow, int Path, int Hedge, int Tree, int Blossom, int Fir, int? Snow)
{
    public static readonly Season
        Warm = new(0x7cc455, 0xa4dc62, Paint.Sand, Paint.Leaf, 0x5cb85c, Paint.Pink, 0x3a9068, null),
        Winter = new(0xa4bfe6, 0xd8e4f4, 0x9c8c9c, 0xc9dcf4, 0xcfe2f8, 0xe4eefc, 0x5a9a9a, Paint.White);

    /// <summary>A model as it looks under this season's sky.</summary>
    public MeshData Dress(MeshData model) => Snow is { } snow ? Snowfall.On(model, snow) : model;

    public void Dress(SceneObject thing) => thing.GetComponent<MeshRenderer>()?.Rework(Dress);
}
