using Drumroad.Rules.Model.Equipment;
using static Drumroad.Rules.Tables.defEquipSlotType;

namespace Drumroad.Rules.Model.Economy;

/// <summary>Drawing equipment, and the rewards of stages.</summary>
public sealed partial class RewardManager
{
    /// <summary>A piece that passes the filter, or 0. The grade is drawn first, so some filters may come out empty.</summary>
    public int GetRandomEquipCode(EquipOptionData filter)
    {
        int rarity = filter.rarity == 0 ? BALANCE.GetRandomEquipRarity() : filter.rarity;
        int lowest = filter.minGrade == 0 ? DEFINE.MIN_EQUIP_GRADE : filter.minGrade;
        int highest = filter.maxGrade == 0 ? DEFINE.MAX_EQUIP_GRADE : filter.maxGrade;
        int grade = DrawGrade(lowest, highest);
        int slot = filter.equipType == 0 ? Chance.Range(Costume1, Pet + 1) : filter.equipType;

        var found = AssetManager.Instance.EquipList.FindAll(row => row._grade == grade && row._eventType == filter.eventType
            && (filter.eventType != 0 || (row._rarity == rarity && row._type == slot && Fits(row, filter))));
        return found.Count == 0 ? 0 : found[Chance.Range(0, found.Count)]._code;
    }

    /// <summary>A piece from a row of the gacha table, or 0.</summary>
    public int GetGachaEquipCode(int gachaCode) => AssetManager.Instance.GachaList.FindCode(gachaCode) is not { } row ? 0 : GetRandomEquipCode(new()
    {
        minGrade = row._minGrade,
        maxGrade = row._maxGrade,
        equipType = row._equipType,
        sexType = row._sexType,
        jobType = row._jobType,
        eventType = row._eventType,
    });

    /// <summary>The chance of a grade in a thousand draws.</summary>
    public static int GetEquipGradeChanceValue(int grade) => grade is >= 1 and <= DEFINE.MAX_EQUIP_GRADE ? BALANCE.EquipChance[grade - 1] : 0;

    /// <summary>Each grade has its band at the top of a thousand; the bands of grades that are not allowed fall to the next lower one.</summary>
    private static int DrawGrade(int min, int max)
    {
        if (max <= min) return min;
        int draw = Chance.Range(1, 1001), bound = 1000;
        for (int grade = DEFINE.MAX_EQUIP_GRADE; grade > min; grade--)
        {
            bound -= GetEquipGradeChanceValue(grade);
            if (grade <= max && draw > bound) return grade;
        }
        return min;
    }

    /// <summary>Only heads and bodies are made for a sex or a job.</summary>
    private static bool Fits(AssetEquipData row, EquipOptionData filter) => row._type is not (Costume1 or Costume2)
        || ((filter.sexType == -1 || row._sexType == filter.sexType) && (filter.jobType == -1 || row._jobType == filter.jobType));
}
