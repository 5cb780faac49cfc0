/*
 * Builds the gacha table by position: Kinds lists what each gacha can give, and Rows numbers the
 * kinds in that order to fill ID, code, index and text key. Grades and OneGrade only describe
 * grades, slot, sex, job and event. A row's number thus comes from nothing but its place in the
 * list.
 */
using static Drumroad.Rules.Tables.defEquipSlotType;

namespace Drumroad.Rules.Tables;

public partial class AssetGachaData_Helper
{
    private const int AnySlot = 0, Event = 2;

    private static IEnumerable<AssetGachaData> Rows() => Kinds().Select((kind, i) => kind with
    {
        ID = 1000 + i,
        _code = ObjectDefine.eCode.GachaEquip + 1000 + i,
        _index = i,
        _localizeKey = $"gacha_{1000 + i}",
    });

    /// <summary>
    /// Add new kinds at the end: an insertion renumbers all that follow, and reward tables name
    /// kinds by number. Counting from 0, the first OneGrade takes 0 to 4, Male starts at 25, and
    /// Grades(4, 5) is 51.
    /// </summary>
    private static IEnumerable<AssetGachaData> Kinds() =>
    [
        .. OneGrade(AnySlot), .. OneGrade(Costume1), .. OneGrade(Costume2), .. OneGrade(Costume3), .. OneGrade(Pet),
        .. OneGrade(AnySlot, defKnightSexType.Male, 0), .. OneGrade(AnySlot, defKnightSexType.Female, 0),
        Grades(1, 4), Grades(3, 5), Grades(1, 3), Grades(1, 5, Wing),
        .. OneGrade(Wing), Grades(1, 3, Wing), Grades(1, 4, Wing), Grades(3, 5, Wing),
        Grades(4, 5, Costume1), Grades(4, 5, Costume2), Grades(4, 5, Costume3), Grades(4, 5, Pet),
        Grades(4, 5), Grades(2, 4),
        Grades(3, 5, eventType: Event), Grades(4, 5, eventType: Event),
        Grades(3, 3, eventType: Event), Grades(4, 4, eventType: Event), Grades(5, 5, eventType: Event),
        Grades(2, 4, Wing), Grades(3, 4, Wing), Grades(6, 6),
    ];

    /// <summary>Five kinds, one for each grade.</summary>
    private static IEnumerable<AssetGachaData> OneGrade(int slot, int sex = -1, int job = -1) =>
        Enumerable.Range(1, 5).Select(grade => Grades(grade, grade, slot, sex, job));

    private static AssetGachaData Grades(int min, int max, int slot = AnySlot, int sex = -1, int job = -1, int eventType = 0) =>
        new(0, 0, 1, 0, "", min, max, slot, sex, job, 0, eventType);
}
