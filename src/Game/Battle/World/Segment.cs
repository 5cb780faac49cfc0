using Drumroad.Engine.Graphics;
using Drumroad.Game.Tables;

namespace Drumroad.Game.Battle.World;

/// <summary>One stretch of a stage: its map, its sky and who lives there. Templates are given by path; none brings nothing.</summary>
public sealed class Segment
{
    public AssetMapData? MapRow { get; init; }
    public string? Map { get; init; }
    public string? Hurdle { get; init; }
    public Texture? Sky { get; init; }
    public Texture? Cloud { get; init; }
    public AssetMonData? First { get; set; }
    public AssetMonData? Second { get; set; }
    public AssetMonData? Flyer { get; set; }
    public AssetMonData? Boss { get; set; }

    public static string? Template(AssetMonData? monster) => monster is null ? null : "Enemy/" + monster._resName;
}
