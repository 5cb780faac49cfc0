using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Modes;

namespace Drumroad.Game.Battle.World;

/// <summary>Takes up the plan of the battle, and keeps the level of what appears.</summary>
public sealed partial class Respawn
{
    private int regenRepeatCount = 1, cur_objOrder;
    private int cur_level_index = -1;
    private bool raidStart;

    public required Referee Referee { get; init; }
    public int stageLV { get; internal set; }
    public int goldDropLv { get; internal set; } = 1;

    private BattlePlan Plan => Referee.Plan;
    private ModeRules Rules => Referee.Rules;
    private BattleMode Mode => Plan.Mode;
    private IReadOnlyList<Segment> segments => Plan.Segments;
    private AssetStageData? stageAssetData => Plan.Stage;
    private short[] objOrder => Mode.Table;
    private int endIndex => Mode.Passes;
    private bool hasOpenSky => !Mode.IsIndoors;
    private Segment Current => segments[Math.Clamp(cur_level_index, 0, segments.Count - 1)];

    /// <summary>Moves on to the next segment while there is one, and sets the level of what appears.</summary>
    private void SetStageLevel()
    {
        if (cur_level_index < segments.Count - 1) cur_level_index++;
        Rules.SetLevel(cur_level_index);
    }

    private void LoadShots()
    {
        foreach (var monster in segments.SelectMany(s => s.Monsters))
        {
            script_bulletManager?.BulletResourceLoader(monster._bulletIndex);
            if (monster._bulletIndex_extra >= 0) script_bulletManager?.BulletResourceLoader(monster._bulletIndex_extra);
        }
    }
}
