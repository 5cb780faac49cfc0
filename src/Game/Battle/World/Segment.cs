namespace Drumroad.Game.Battle.World;

/// <summary>One stretch of a stage: its map, its sky and who lives there. Templates are given by path; none brings nothing.</summary>
public sealed record Segment
{
    public AssetMapData? MapRow { get; init; }
    public string? Map { get; init; }
    public string? Hurdle { get; init; }
    public Texture? Sky { get; init; }
    public Texture? Cloud { get; init; }
    public AssetMonData? First { get; init; }
    public AssetMonData? Second { get; init; }
    public AssetMonData? Flyer { get; init; }
    public AssetMonData? Boss { get; init; }

    public IEnumerable<AssetMonData> Monsters => new[] { First, Second, Flyer, Boss }.OfType<AssetMonData>();

    public static string? Template(AssetMonData? monster) => monster is null ? null : "Enemy/" + monster._resName;
}
