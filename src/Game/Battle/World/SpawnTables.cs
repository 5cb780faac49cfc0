/*
 * Holds the step codes and the tables that list them in playing order. Spawner.RegenObj reads one
 * entry of the mode's table per step and switches on it, and Respawn asks for a step every three
 * degrees. When the index reaches the table's length the pass is over, so an array's length also
 * sets how long a pass lasts, trailing zeros included.
 */
namespace Drumroad.Game.Battle.World;

/// <summary>What a spawn step brings; any other value brings a flyer.</summary>
public static class Step
{
    /// <summary>
    /// FirstOrSecond is settled by an even draw when the step is played. The tables' -1 and 3 match
    /// no case and so bring a flyer.
    /// </summary>
    public const short Nothing = 0, First = 1, Second = 2, FirstOrSecond = 5, Hurdle = 8, Boss = 9, Meteors = 10, SignPost = 100;
}

/// <summary>The level design: one step every three degrees of the drum, sixty to half a turn.</summary>
public static class SpawnTables
{
    /// <summary>
    /// The boss is entry 57 counted from zero, so it comes 171 degrees after the first step if no
    /// step had to wait for a free slot.
    /// </summary>
    public static readonly short[] Standard =
    [
        100, 1, 1, 1, 1, 1, 2, 1, 1, 1,   8, 2, 1, 1, 1, 5, 5, 1, 1, 1,   1, 2, 1, 1, 1, -1, 10, 0, 8, 0,
        1, 1, 1, 1, 1, 2, 1, 1, 1, 1,   2, 1, 8, 1, 5, 5, 1, 1, 1, 2,   1, 1, 1, 2, 1, 1, 1, 9, 0, 0,
    ];

    public static readonly short[] Friend =
    [
        100, 1, 1, 1, 1, 1, 2, 1, 1, 1,   1, 2, 1, 1, 1, 5, 5, 1, 1, 1,   1, 2, 1, 1, 1, -1, 10, 0, 0, 0,
        1, 1, 1, 1, 1, 2, 1, 1, 1, 1,   2, 1, 1, 1, 5, 5, 1, 1, 1, 2,   1, 1, 1, 2, 1, 1, 1, 9, 0, 0,
    ];

    public static readonly short[] Rescue =
    [
        100, 1, 1, 1, 1, 1, 2, 1, 1, 1,   1, 2, 1, 1, 1, 8, 5, 1, 1, 1,   5, 2, 1, 1, 1, -1, 10, 0, 0, 0,
        1, 1, 1, 1, 8, 2, 1, 1, 1, 5,   2, 1, 1, 1, 5, 5, 1, 1, 1, 2,   1, 1, 1, 2, 8, 1, 1, 9, 0, 0,
    ];

    public static readonly short[] Collect =
    [
        0, 0, 8, 8, 8, 0, 8, 8, 8, 8,   0, 8, 8, 8, 8, 0, 8, 8, 8, 8,   0, 8, 8, 8, 8, 0, 8, 8, 8, 0,
        8, 8, 8, 8, 0, 8, 8, 8, 8, 0,   8, 8, 8, 8, 0, 8, 8, 8, 8, 0,   8, 8, 8, 8, 0, 8, 8, 9, 0, 0,
    ];

    /// <summary>
    /// Has no boss step; the pass ends on a Second and two empty steps.
    /// </summary>
    public static readonly short[] Escort =
    [
        100, 1, 1, 1, 1, 1, 2, 1, 1, 1,   1, 2, 1, 1, 1, 5, 5, 1, 1, 1,   8, 2, 1, 1, 1, -1, 10, 0, 0, 0,
        1, 1, 1, 1, 1, 2, 1, 1, 1, 8,   2, 1, 1, 1, 5, 5, 1, 1, 1, 2,   1, 1, 1, 2, 1, 1, 1, 2, 0, 0,
    ];

    /// <summary>
    /// Where Mode.AllFly holds, codes 1 and 2 also become flyers, though still from their own rows.
    /// </summary>
    public static readonly short[] Transport =
    [
        0, 0, 0, 0, 0, 0, 0, 0, 0, 0,   1, 0, 0, 0, 0, 3, 0, 0, 0, 0,   2, 0, 0, 0, 0, 1, 0, 0, 0, 3,
        0, 0, 2, 0, 0, 0, 0, 0, 0, 1,   0, 0, 3, 0, 2, 0, 0, 0, 0, 2,   0, 0, 3, 0, 1, 0, 0, 0, 3, 0,
    ];

    public static readonly short[] Dungeon =
    [
        100, 1, 1, 1, 1, 1, 2, 1, 1, 1,   1, 2, 1, 1, 1, 5, 5, 1, 1, 1,   0, 2, 1, 1, 1, -1, 10, 0, 0, 0,
        1, 1, 0, 1, 1, 2, 1, 1, 1, 0,   2, 1, 1, 1, 5, 5, 1, 1, 1, 2,   1, 1, 1, 2, 1, 1, 1, 2, 0, 0,
    ];

    /// <summary>
    /// Holds no flyer code.
    /// </summary>
    public static readonly short[] Undead =
    [
        100, 1, 1, 1, 1, 1, 2, 1, 1, 1,   1, 2, 1, 1, 1, 5, 5, 1, 1, 1,   1, 2, 1, 1, 1, 1, 10, 0, 0, 0,
        1, 1, 1, 1, 1, 2, 1, 1, 1, 1,   2, 1, 1, 1, 5, 5, 1, 1, 1, 2,   1, 1, 1, 2, 1, 1, 1, 9, 0, 0,
    ];

    public static readonly short[] Empty = new short[35];
    /// <summary>
    /// Seventeen empty steps put the boss on the eighteenth, 51 degrees after the first.
    /// </summary>
    public static readonly short[] DefenceWave = [.. new short[17], Step.Boss];
    /// <summary>
    /// The boss must stay first: RunRaid asks for a single step on arrival.
    /// </summary>
    public static readonly short[] Raid = [Step.Boss, .. new short[24]];
}
