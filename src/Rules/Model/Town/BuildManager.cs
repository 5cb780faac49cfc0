/*
 * Pairs each building's saved record with its table row and answers questions about level and
 * points by position, ID, code or type. Levels are derived from the guild reward table through
 * FollowPlayerLevel, and a changed level refills the points. Point changes go through
 * SetBuildPoint, which also saves; BeginDay writes the records itself and saves once. Read
 * rebuilds the list by matching saved codes to rows.
 */
namespace Drumroad.Rules.Model.Town;

/// <summary>The player's buildings. Their levels follow the player's; each day refills their points.</summary>
public sealed class BuildManager : PlayerData<BuildManager>
{
    private const string Key = "Data_buildList";
    private const int ProductPoints = 3;

    private readonly List<TaBuildData> buildings = [];

    public IReadOnlyList<TaBuildData> m_ltBuildData => buildings;

    private static IReadOnlyList<AssetBuildData> Rows => AssetManager.Instance.BuildList.GetList();

    /// <summary>
    /// Only a bed's maximum grows with its level: at level 2 it is three times BuildEnergy_Add, and
    /// at level 0 already one time. A maximum of 0 marks a type without points, which BeginDay
    /// leaves alone.
    /// </summary>
    public static int GetMaxPoint(int buildType, int level) => buildType switch
    {
        defHouseBuildType.Product or defHouseBuildType.Ad => ProductPoints,
        defHouseBuildType.Energy => BALANCE.BuildEnergy_Add * (level + 1),
        _ => 0,
    };

    /// <summary>By position, 0 to 16.</summary>
    public TaBuildData? FindIndex(int index) => buildings.Find(b => b.m_Assset._index == index);
    public TaBuildData? FindID(int id) => buildings.Find(b => b.m_Assset.ID == id);
    public TaBuildData? FindCode(int code) => buildings.Find(b => b.m_Assset._code == code);
    /// <summary>The place of a knight's kind of work.</summary>
    public TaBuildData? FindActionType(int knightAction) => buildings.Find(b => b.m_Assset._knightAction == knightAction);
    /// <summary>
    /// Gives the first in list order, built or not.
    /// </summary>
    public TaBuildData? FindNpcByBuildType(int buildType) => buildings.Find(b => b.m_Assset._buildType == buildType);

    /// <summary>The built one of a type with the most points.</summary>
    public TaBuildData? FindBiggestPointBuild(int buildType) =>
        buildings.Where(b => b.m_Assset._buildType == buildType && b.m_Data.m_level > 0).MaxBy(b => b.GetPoint());

    /// <summary>Its ID, or -1 when no points are left.</summary>
    public int GetIndexBiggestPoint(int buildType) => FindBiggestPointBuild(buildType) is { } most && most.GetPoint() > 0 ? most.m_Assset.ID : -1;

    public int GetBuildLevel(int index) => FindIndex(index)?.m_Data.m_level ?? 0;
    public int GetBuildPoint(int index) => FindIndex(index)?.GetPoint() ?? 0;
    public int GetBuildType(int index) => FindIndex(index)?.m_Assset._buildType ?? 0;
    /// <summary>
    /// Relies on the numeric order of the type constants from Npc_Guard to Flag.
    /// </summary>
    public bool IsBuildNpcType(int index) => GetBuildType(index) is >= defHouseBuildType.Npc_Guard and <= defHouseBuildType.Flag;

    /// <summary>The building's level at a player level.</summary>
    public static int GetLimitBuildLevel(int playerLevel, int index)
    {
        int code = AssetManager.Instance.BuildList.FindIndex(index)?._code ?? 0;
        // The highest matching row wins, whatever the table's order. With rows giving level 1 at
        // player level 3 and level 2 at 8, a player at 5 gets 1; without a match it is 0.
        return AssetManager.Instance.GuildReward.GetList()
            .Where(row => row._level <= playerLevel && row._buildCode == code)
            .Select(row => row._buildLevel).DefaultIfEmpty().Max();
    }

    public void FollowPlayerLevel(int playerLevel)
    {
        foreach (var row in Rows) SetBuildLevel(row._index, GetLimitBuildLevel(playerLevel, row._index));
    }

    /// <summary>Another level also refills the points.</summary>
    public bool SetBuildLevel(int index, int level)
    {
        // An unchanged level stops here, so repeating FollowPlayerLevel does not give back spent
        // points.
        if (FindIndex(index) is not { } building || building.m_Data.m_level == level) return false;
        // Must precede the refill, since GetMaxPoint reads the level.
        building.m_Data.m_level = level;
        SetBuildPoint(building, building.GetMaxPoint());
        return true;
    }

    /// <summary>
    /// Stores the number as given; keeping it in range is up to the caller.
    /// </summary>
    public void SetBuildPoint(TaBuildData building, int points)
    {
        building.m_Data.m_point = points;
        SaveData();
    }

    /// <summary>False when it would leave fewer than no points; more than the maximum are lost.</summary>
    public bool ChangeBuildPoint(int index, int change)
    {
        // With 2 of 3 points, a change of -3 is refused, while +5 ends at 3.
        if (FindIndex(index) is not { } building || building.GetPoint() + change < 0) return false;
        SetBuildPoint(building, Math.Min(building.GetPoint() + change, building.GetMaxPoint()));
        return true;
    }

    public override void BeginDay()
    {
        foreach (var building in buildings)
        {
            // WorkRefills counts from here, so the day's first refills cost a film again.
            building.m_Data.m_chargeCount = 0;
            if (building.GetMaxPoint() > 0) building.m_Data.m_point = building.GetMaxPoint();
        }
        SaveData();
        Signals.TellBuildings();
    }

    protected override void Read()
    {
        if (SaveFile.LoadList<BuildBaseData>(Key) is not { } records)
        {
            SetDefaultData();
            // Comes after the defaults because it changes only buildings already in the list.
            FollowPlayerLevel(Economy.GuildManager.Instance.GetLevel());
            return;
        }
        // Records whose code has no row are dropped, and of two with the same code the first
        // stays.
        foreach (var record in records)
            if (FindCode(record.m_code) is null && AssetManager.Instance.BuildList.FindCode(record.m_code) is { } row)
                buildings.Add(new(record, row));
        // Rows the save does not know join unbuilt and with 0 points.
        foreach (var row in Rows)
            if (FindCode(row._code) is null) buildings.Add(new(new() { m_code = row._code }, row));
    }

    protected override void Forget() => buildings.Clear();

    protected override void BeginNew()
    {
        VersionManager.Save("build_data_ver", "150327a");
        buildings.AddRange(Rows.Select(row => new TaBuildData(new() { m_code = row._code, m_point = GetMaxPoint(row._buildType, 0) }, row)));
    }

    /// <summary>
    /// Only the records are stored; Read finds their rows again by m_code.
    /// </summary>
    protected override void Write() => SaveFile.Save(Key, buildings.Select(b => b.m_Data));
}
