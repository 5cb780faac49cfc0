namespace Drumroad.Game.House.Town;

/// <summary>Where everything stands. The strip runs along x, whose higher values lie to the left on the screen.</summary>
internal static class TownPlan
{
    /// <summary>Where the work of a building is done.</summary>
    /// <param name="Facing">Where the knight at work looks, in degrees; 0 is toward the player.</param>
    /// <param name="Motion">What it does there.</param>
    public sealed record Place(int ID, float X, float Facing, string Motion = "idle3")
    {
        /// <summary>From the building's middle to the knight at work.</summary>
        public Vector3 Step { get; init; }
        public float Reach { get; init; } = 0.2f;
        public bool Stares { get; init; }
        /// <summary>The width of the area that can be tapped.</summary>
        public float Width { get; init; } = 7;
        /// <summary>Where a visitor stands so as not to hide it, along the strip from its middle.</summary>
        public float Beside { get; init; } = Clear;
        /// <summary>How high a keeper's stall is; the name stands above it.</summary>
        public float Roof { get; init; }
        public Vector3 Building => new(X, 0, BuildingLine);
        public Vector3 Spot => new Vector3(X, 0, WorkLine) + Step;
    }

    public const float BuildingLine = -7.5f, WorkLine = -6;
    /// <summary>Where the team stands ready.</summary>
    public const int LineupX = DEFINE.DEF_STARTPOSX;
    private const float Clear = 4.5f;

    /// <summary>Clear of the doors, and of where the shortcuts and the way home leave the main knight standing.</summary>
    public static readonly float[] Litter =
    [
        -38.8f, -36, -29.5f, -22.5f, -19.5f, -14.5f, -8.5f, -5.2f, 4, 11.5f, 22, 30.5f,
        33.2f, 39.5f, 42.4f, 50.5f, 53.5f, 60.5f, 64.5f, 72, 82.5f, 90.5f, 102, 105.5f,
    ];

    /// <summary>Whoever works beside something has it to the left.</summary>
    private static readonly Vector3 aside = new(-1.4f, 0, 0);

    public static readonly Place[] Places =
    [
        // The open country
        new(defBuildID.Fishing, 100, 90, "work_fishing") { Step = aside, Beside = -Clear },
        new(defBuildID.Npc4, 91, 0) { Roof = 7.2f },
        new(defBuildID.Mining, 81.5f, 90, "work_mining") { Step = aside, Beside = -6.2f },
        new(defBuildID.Logging, 72, 90, "work_logging") { Step = aside },
        new(defBuildID.Npc2, 64, 0) { Roof = 5.6f },
        new(defBuildID.Farming, 51, 90, "work_farming") { Step = aside, Beside = -Clear },
        new(defBuildID.Flag, 57, 0),
        new(defBuildID.Npc1, 41, 0) { Beside = 5.5f, Roof = 7.2f },
        // The house
        new(defBuildID.Sleeping, 31, 0, "work_sleep") { Reach = 2.4f, Beside = -Clear },
        new(defBuildID.Fireplace, 21.5f, 90, "work_bake") { Step = new(-0.3f, 0, 0), Beside = -3.8f },
        new(defBuildID.Seating, 12.5f, 0, "work_sofa") { Reach = 2.4f, Beside = 4.8f },
        new(defBuildID.Desk, 3, 90, "work_desk") { Step = new(-0.45f, 0, 0), Beside = -4 },
        new(defBuildID.Itembox, -6.5f, 90, "work_itembox") { Step = new(-0.05f, 0, 0), Beside = 5.7f },
        new(defBuildID.Board, -15.5f, 180) { Beside = -Clear },
        new(defBuildID.Npc3, -22.5f, 0) { Roof = 6.1f },
        new(defBuildID.Sewing, -30, 90, "work_craft") { Step = aside },
        new(defBuildID.Cooking, -37.5f, 90, "work_potion") { Step = new(-0.75f, 0, 0) },
    ];

    public static Place Of(int building) => Places.First(place => place.ID == building);

    /// <summary>Where the view, and with it the main knight, comes to rest for a look at a building.</summary>
    public static float ViewOf(int building) => Of(building).X + Of(building).Beside;
}
