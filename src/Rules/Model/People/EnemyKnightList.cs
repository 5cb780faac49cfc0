/*
 * Holds a team twice: as plain records for saving and as playable knights built from them for
 * fighting. AddKnight is the one way in, for random knights and for those read from a save, and
 * Clear empties both lists, so they keep the same members. Their order differs: records stay in
 * the order of joining, and the first of them gives the team its leader, while the playable
 * knights are sorted anew after each arrival.
 */
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model.People;

/// <summary>The knights of another player, made up on this device.</summary>
public sealed class EnemyKnightList
{
    private const int MaxCount = 12, MaxLevel = 140, MaxGrade = 6;
    private const int LevelsPerStep = 14, FirstLevel = 11, LevelSpread = 5;
    private const float WeaponPerLevel = 0.44f, GradePerWeaponLevel = 0.1f, GradeSpread = 2;
    private const int NamesOfPlayers = 40;

    private readonly List<FriendKnightData> records = [];

    /// <summary>What the save file keeps of the team.</summary>
    public IReadOnlyList<FriendKnightData> m_knightList => records;
    /// <summary>The strongest first, as they fight.</summary>
    public List<KnightPlayer> m_playerList { get; } = [];

    /// <summary>Who leads the team; none when it is empty.</summary>
    public BaseFriendData? m_FriendData => records.Count == 0 ? null : new()
    {
        userId = (int)records[0].knightId,
        strNickName = Localization.Get($"rival_{records[0].knightId % NamesOfPlayers}"),
        guildLevel = records.Max(knight => knight.knightLevel),
        pvpPoint = records.Sum(knight => knight.knightLevel),
    };

    public int GetCount() => records.Count;
    public KnightPlayer? GetPvpPlayer(int index) => m_playerList.ElementAtOrDefault(index);
    public List<KnightPlayer> GetPvpPlayerList() => [.. m_playerList];

    public void Clear()
    {
        records.Clear();
        m_playerList.Clear();
    }

    /// <summary>Lets knights of different jobs join, whose strength follows a step of the ladder (0 to 10).</summary>
    public void AddRandom(int count, int step)
    {
        var jobs = AssetManager.Instance.KnightList;
        // The team can end up smaller than asked: the count is capped at the number of jobs, and
        // AddKnight drops a repeated id or a knight beyond the twelfth.
        TaStdUtil.OutRandomRangeNumber(0, jobs.GetCount() - 1, Math.Min(count, jobs.GetCount()), out var drawn);
        foreach (int place in drawn) AddKnight(NewRandomKnight(jobs[place]!, step));
    }

    /// <summary>False for an unknown knight, one who is there already, or a full team.</summary>
    public bool AddKnight(FriendKnightData record)
    {
        if (records.Count >= MaxCount || records.Exists(other => other.knightId == record.knightId)) return false;
        // Must come before Build, because the constructor of KnightPlayer puts the first job in
        // place of an unknown code.
        if (!AssetManager.Instance.KnightList.isExist(record.knightCode)) return false;
        records.Add(record);
        m_playerList.Add(Build(record));
        m_playerList.Sort(KnightManager.SortKnightAttackFunc);
        return true;
    }

    /// <summary>
    /// The constructor works out the stats of a bare knight, so UpdateStatus has to run again after
    /// equipment, looks and weapon are on; the sort in AddKnight follows it.
    /// </summary>
    private static KnightPlayer Build(FriendKnightData record)
    {
        var knight = new KnightPlayer(defPlayerType.Enemy, record.knightId, record.knightCode, "", record.knightLevel);
        Wear(record.equipCode1, record.equipUpgrade1);
        Wear(record.equipCode2, record.equipUpgrade2);
        Wear(record.equipCode3, record.equipUpgrade3);
        Wear(record.equipCode4, record.equipUpgrade4);
        Wear(record.equipCode5, record.equipUpgrade5);
        knight.SetEquipCode1(record.costumeCode1);
        knight.SetEquipCode2(record.costumeCode2);
        knight.SetEquipCode3(record.costumeCode3);
        knight.SetEquipCode4(record.costumeCode4);
        knight.ChangeWeaponLevel(record.weaponLevel);
        knight.UpdateStatus();
        return knight;

        void Wear(int code, int upgrade)
        {
            // A code that was not put on ends here, so the lookups below run only for a piece now
            // worn.
            if (!knight.myEquip.NewEquipItem(code) || upgrade <= 0) return;
            knight.myEquip.GetItemSlot(AssetManager.Instance.EquipList.FindCode(code)!._type)!.SetUpgrade(upgrade);
        }
    }

    /// <summary>
    /// Each value follows from the one before: step 3 gives levels 53 to 58; level 55 gives 24 for
    /// the weapon, shifted by -8 to 7; weapon level 24 gives a grade of 2 to 4. From step 9 on the
    /// level can meet its cap of 140.
    /// </summary>
    private static FriendKnightData NewRandomKnight(AssetKnightData job, int step)
    {
        int lowest = LevelsPerStep * step + FirstLevel;
        int level = Math.Min(Chance.Range(lowest, lowest + LevelSpread + 1), MaxLevel);
        int weapon = Math.Clamp((int)(level * WeaponPerLevel) + Chance.Range(-8, 8), 1, KnightData.MaxWeaponLevel);
        float lowestGrade = weapon * GradePerWeaponLevel;
        int grade = (int)Math.Clamp(Chance.Range(lowestGrade, lowestGrade + GradeSpread), 1, MaxGrade);
        // Upgrades, the fifth piece and the costume codes stay 0, so a random knight wears its
        // pieces without upgrades.
        return new()
        {
            knightId = Chance.Range(100, 10_000_000),
            knightCode = job._code,
            knightLevel = level,
            weaponLevel = weapon,
            equipCode1 = GetRndCode(defEquipSlotType.Costume1, grade, job),
            equipCode2 = GetRndCode(defEquipSlotType.Costume2, grade, job),
            equipCode3 = GetRndCode(defEquipSlotType.Costume3, grade),
            equipCode4 = GetRndCode(defEquipSlotType.Pet, grade),
        };
    }

    /// <summary>A piece of a grade that fits the job, when one is given; 0 when there is none.</summary>
    private static int GetRndCode(int slotType, int grade, AssetKnightData? job = null)
    {
        // With a job given, a piece for job 0 fits everyone, but the sex must match even then;
        // without one, neither is looked at.
        var fitting = AssetManager.Instance.EquipList.FindAll(row => row._type == slotType && row._grade == grade
            && (job is null || (row._jobType == 0 || row._jobType == job._job) && row._sexType == job._sex));
        return fitting.Count == 0 ? 0 : fitting[Chance.Range(0, fitting.Count)]._code;
    }
}
