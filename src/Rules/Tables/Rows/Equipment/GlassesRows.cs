/*
 * Builds the glasses from two tables: Pairs holds the ordinary ones in short form, which New
 * expands, and EventPairs holds finished pieces made by Event. Pieces joins both and adds the
 * grade-6 forms that PieceRows.Transcended derives from the ordinary grade-5 pairs. Number, slot,
 * model name and first ability of an ordinary pair follow from its number and grade, so the table
 * gives only the remaining abilities. EquipmentRows later spreads the result over its tiers.
 */
namespace Drumroad.Rules.Tables.Rows.Equipment;

internal static class GlassesRows
{
    /// <summary>
    /// The abilities are counted from 2 because New derives the first one from the grade. An
    /// ability left at 0 means an empty slot.
    /// </summary>
    private readonly record struct Pair(int Number, int Grade, int Ability2, int Ability3 = 0, int Ability4 = 0);

    /// <summary>
    /// Grades 1 to 3 have one ability here, grade 4 has two and grade 5 has three. A change of
    /// number also changes the code, the index and the model name. There are 18 pairs of grade 5,
    /// and their grade-6 forms fill the codes 20036 to 20053; one more would run into 20054, where
    /// the heads of JobGear begin.
    /// </summary>
    private static readonly Pair[] Pairs =
    [
        new(1, 2, 91000902),
        new(2, 2, 91000102),
        new(3, 1, 91000101),
        new(4, 1, 91000201),
        new(5, 4, 91000704, 91000203),
        new(6, 3, 91001201),
        new(7, 4, 91000804, 91000104),
        new(8, 3, 91000103),
        new(9, 5, 91000505, 91000804, 91000403),
        new(10, 2, 91001403),
        new(11, 4, 91000405, 91000104),
        new(12, 3, 91001703),
        new(13, 3, 91001403),
        new(14, 5, 91001405, 91000105, 91000203),
        new(15, 2, 91000402),
        new(16, 1, 91000301),
        new(17, 4, 91000703, 91000903),
        new(18, 4, 91000603, 91000104),
        new(19, 1, 91000601),
        new(20, 5, 91001705, 91000904, 91001406),
        new(21, 4, 91001301, 91001702),
        new(22, 3, 91000803),
        new(23, 4, 91000603, 91000902),
        new(24, 5, 91000805, 91001703, 91000705),
        new(25, 3, 91001003),
        new(26, 5, 91001105, 91000603, 91001004),
        new(27, 2, 91000202),
        new(28, 2, 91000602),
        new(29, 4, 91000504, 91000803),
        new(30, 2, 91001701),
        new(31, 1, 91000401),
        new(32, 2, 91001401),
        new(33, 1, 91000901),
        new(34, 2, 91000702),
        new(35, 2, 91001702),
        new(36, 3, 91000203),
        new(37, 5, 91001705, 91000705, 91000605),
        new(38, 1, 91001101),
        new(39, 3, 91000903),
        new(40, 4, 91001104, 91000102),
        new(41, 2, 91000302),
        new(42, 3, 91000703),
        new(43, 4, 91001102, 91000904),
        new(44, 2, 91001002),
        new(45, 4, 91000204, 91001202),
        new(46, 3, 91000603),
        new(47, 5, 91001103, 91000603, 91000804),
        new(48, 3, 91000303),
        new(49, 5, 91001405, 91000705, 91001704),
        new(50, 5, 91001404, 91000205, 91000403),
        new(51, 1, 91001001),
        new(52, 2, 91001102),
        new(53, 3, 91000403),
        new(54, 3, 91000503),
        new(55, 5, 91000205, 91001703, 91000705),
        new(56, 1, 91000801),
        new(57, 3, 91001103),
        new(58, 2, 91000502),
        new(59, 4, 91001404, 91000203),
        new(60, 4, 91000404, 91000802),
        new(61, 5, 91000604, 91000804, 91001004),
        new(62, 4, 91001203, 91000304),
        new(63, 3, 91001703),
        new(64, 5, 91001005, 91001406, 91000803),
        new(65, 3, 91001405),
        new(66, 5, 91001705, 91000605, 91000403),
        new(67, 4, 91001705, 91000704),
        new(68, 5, 91001405, 91000803, 91000704),
        new(69, 4, 91000604, 91001701),
        new(70, 5, 91001405, 91000904, 91000603),
        new(71, 4, 91001301, 91000902),
        new(72, 5, 91000305, 91001405, 91001705),
        new(73, 4, 91001404, 91000701),
        new(74, 5, 91000605, 91000804, 91001005),
        new(75, 4, 91001704, 91001201),
        new(76, 3, 91001201),
        new(77, 3, 91001405),
        new(78, 4, 91001004, 91000102),
        new(79, 5, 91000405, 91000603, 91001103),
        new(80, 1, 91000701),
        new(81, 2, 91000801),
        new(82, 2, 91000401),
        new(83, 1, 91000501),
        new(84, 3, 91000602),
        new(85, 2, 91000802),
        new(86, 4, 91001004, 91001201),
    ];

    /// <summary>
    /// Three pairs of grade 3 raise _magicStone to 128, the value of grade 4, where their own grade
    /// would give 32. 13501 appears in all tiers of EquipmentRows, while the others lie above 20505
    /// and appear in the last one only.
    /// </summary>
    private static readonly AssetEquipData[] EventPairs =
    [
        // number, index, grade, name, costume ability, abilities
        Event(13501, 1, 1, "glass_Event1", 97000101, 91001402),
        Event(20513, 4506, 3, "glass_Eyeglass110", 97000101, 92000103, 91000303),
        Event(20525, 4518, 5, "glass_Eyeglass87", 92000104, 92000105, 91000405, 91000603, 91001103),
        Event(20526, 4519, 5, "glass_Eyeglass88", 92000104, 92000105, 91000405, 91000603, 91001103),
        Event(20527, 4520, 5, "glass_Eyeglass89", 92000104, 91000505, 91001104, 91001005, 91001505),
        Event(20528, 4521, 5, "glass_Eyeglass90", 92000104, 91000505, 91001104, 91001005, 91001505),
        Event(20529, 4522, 5, "glass_Eyeglass91", 92000104, 91000505, 91001104, 91001005, 91001505),
        Event(20530, 4523, 5, "glass_Eyeglass92", 92000104, 91000505, 91001104, 91001005, 91001505),
        Event(20531, 4524, 5, "glass_Eyeglass93", 92000104, 91001005, 91001408, 91000804, 91001103),
        Event(20532, 4525, 5, "glass_Eyeglass94", 92000104, 91001005, 91001408, 91000804, 91001103),
        Event(20533, 4526, 3, "glass_Eyeglass95", 97000101, 91001005, 91000304) with { _magicStone = 128 },
        Event(20534, 4527, 3, "glass_Eyeglass96", 97000101, 91001005, 91000304) with { _magicStone = 128 },
        Event(20535, 4528, 4, "glass_Eyeglass97", 97000101, 91000204, 91000304, 91000404),
        Event(20536, 4529, 4, "glass_Eyeglass98", 97000101, 91000204, 91000304, 91000404),
        Event(20537, 4530, 3, "glass_Eyeglass99", 97000101, 91001005, 91000304) with { _magicStone = 128 },
        Event(20538, 4531, 4, "glass_Eyeglass100", 97000101, 91000804, 91001408, 91001504),
        Event(20539, 4532, 4, "glass_Eyeglass101", 97000101, 91000804, 91001408, 91001504),
        Event(20540, 4533, 4, "glass_Eyeglass102", 97000101, 91000704, 91000904, 91000304),
        Event(20541, 4534, 4, "glass_Eyeglass103", 97000101, 91000704, 91000904, 91000304),
        Event(20542, 4535, 4, "glass_Eyeglass104", 97000101, 91001704, 92000107, 92000208),
        Event(20543, 4536, 4, "glass_Eyeglass105", 97000101, 91001704, 92000107, 92000208),
        Event(20544, 4537, 5, "glass_Eyeglass106", 92000104, 91000205, 91000305, 91000405, 91001103),
        Event(20545, 4538, 5, "glass_Eyeglass107", 92000104, 91000205, 91000305, 91000405, 91001103),
        Event(20546, 4539, 5, "glass_Eyeglass108", 92000104, 92000310, 91000705, 91000305, 91001103),
        Event(20547, 4540, 5, "glass_Eyeglass109", 92000104, 92000310, 91000705, 91000305, 91001103),
    ];

    /// <summary>
    /// The grade-6 forms are numbered by ordinal name order, in which "glass_Eyeglass14" comes
    /// first and "glass_Eyeglass9" last. So pair 14 becomes 20036 with index 4101, and pair 9
    /// becomes 20053 with index 4118 and the name "glass_Eyeglass9_2". A new grade-5 pair therefore
    /// shifts the codes of those sorted after it. Event pairs are not passed on and get no such
    /// form.
    /// </summary>
    public static IEnumerable<AssetEquipData> Pieces()
    {
        // Kept as an array because the pairs are read twice, once as they are and once for their
        // grade-6 forms.
        var pairs = Pairs.Select(New).ToArray();
        return pairs.Concat(EventPairs).Concat(PieceRows.Transcended(pairs, 20036, 4101, "_2"));
    }

    /// <summary>
    /// Pair 5 of grade 4 becomes 13005 with 92000104 as its first ability. Pair 63 is the
    /// exception: it is of grade 3 but takes the first ability of grade 4. Pair 86 has the ordinary
    /// form yet counts as an event piece.
    /// </summary>
    private static AssetEquipData New(Pair pair) =>
        PieceRows.New(13000 + pair.Number, pair.Number, defEquipSlotType.Costume3, pair.Grade, "glass_Eyeglass" + pair.Number,
            pair.Number == 63 ? 92000104 : 92000100 + pair.Grade, pair.Ability2, pair.Ability3, pair.Ability4) with
        {
            _eventType = pair.Number == 86 ? 2 : 0,
        };

    /// <summary>
    /// Unlike New, this takes the first ability from the list as well: 20513 gets 92000103 in
    /// _abilCode1 and 91000303 in _abilCode2. _uniqueID is cleared because PieceRows.New fills it
    /// for grade 5.
    /// </summary>
    private static AssetEquipData Event(int number, int index, int grade, string name, int costumeAbility, params ReadOnlySpan<int> abilities) =>
        PieceRows.New(number, index, defEquipSlotType.Costume3, grade, name, abilities) with
        {
            _uniqueID = 0,
            _abilExCode1 = costumeAbility,
            _eventType = 2,
        };
}
