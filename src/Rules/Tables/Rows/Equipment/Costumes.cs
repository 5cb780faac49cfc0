/*
 * Builds the equipment rows of all costumes from short descriptions. Each outfit yields a head and
 * a body through New, which works out index, first ability and sex from the costume number and
 * grade. Pieces joins these with the hats and with the transcended forms that PieceRows makes from
 * the same heads and bodies. JoinOriginal and HeadForm then correct the transcended rows, whose
 * index and set do not follow the rules in New.
 */
namespace Drumroad.Rules.Tables.Rows.Equipment;

/// <summary>Costumes fit every job. 1 to 99 are cut for men, 101 to 199 for women, 800 on are hats for all.</summary>
internal static class Costumes
{
    /// <summary>A head and a body with the same abilities. A repainted costume joins the set of its original.</summary>
    private readonly record struct Costume(int Number, int Grade, int Ability2 = 0, int Ability3 = 0, int Ability4 = 0, int SetOf = 0);

    /// <summary>
    /// Numbers must be unique and below 1000, because heads count from 11000 and bodies from 12000.
    /// SetOf has to name the original itself, as New does not follow a chain. A repaint has the
    /// grade of its original but lists its own abilities, since nothing is copied. An ability left
    /// at 0 is absent, as in costume 139.
    /// </summary>
    private static readonly Costume[] Outfits =
    [
        new(1, 3, 92000205, 91000203, 91000103),
        new(2, 4, 92000207, 91001302, 91000603),
        new(3, 4, 92000207, 91001302, 91001203),
        new(4, 2, 92000302, 91000102, 91001404),
        new(5, 4, 92000207, 92000307, 91001408),
        new(6, 2, 91001702, 91000301),
        new(7, 3, 91000603, 91000403),
        new(8, 1, 91000102),
        new(9, 3, 92000203, 91000803, 91000403),
        new(10, 5, 92000209, 91001005, 91000605),
        new(11, 5, 92000209, 91001705, 91000405),
        new(12, 1, 91000201),
        new(13, 2, 92000302, 91001403),
        new(14, 1, 91000401),
        new(15, 1, 91000501),
        new(16, 1, 91000601, 91000101),
        new(17, 2, 92000303, 91001301),
        new(18, 1, 92000303, 91000801),
        new(19, 2, 92000203, 91001403),
        new(20, 2, 92000202, 91001201),
        new(21, 5, 92000209, 91001409, 91000904),
        new(22, 4, 92000207, 92000308, 91001704),
        new(23, 3, 92000203, 91001003, 91000903),
        new(24, 3, 92000205, 91001103, 91000402),
        new(25, 3, 92000205, 91001102, 91001201),
        new(26, 5, 92000209, 92000309, 91000105),
        new(27, 4, 92000207, 92000307, 91000205),
        new(28, 4, 92000207, 91001003, 91001302),
        new(29, 1, 91000901),
        new(30, 3, 92000304, 91001301, 91000803),
        new(31, 2, 92000201, 91001102),
        new(32, 5, 92000209, 92000309, 91001105),
        new(33, 5, 92000209, 91001105, 91000205),
        new(34, 5, 92000209, 92000308, 91000405),
        new(35, 4, 92000207, 91000603, 91000804),
        new(36, 5, 92000209, 91000305, 91000105),
        new(37, 5, 92000209, 91000605, 91000205),
        new(38, 5, 92000209, 91001105, 91000904),
        new(39, 5, 92000209, 91001409, 91000805),
        new(40, 5, 92000209, 92000308, 91001105),
        new(41, 5, 92000209, 91001005, 91001409),
        new(42, 4, 92000207, 91001004, 91001408, SetOf: 2),
        new(43, 3, 92000203, 91001405, 91000402, SetOf: 7),
        new(44, 1, 91001001, SetOf: 14),
        new(45, 2, 91001002, 91000701, SetOf: 17),
        new(46, 2, 92000202, 91000902, SetOf: 20),
        new(47, 3, 92000203, 91001404, 91000601, SetOf: 23),
        new(48, 3, 92000202, 91001406, 91001703, SetOf: 24),
        new(49, 4, 92000207, 91001103, 91000405, SetOf: 27),
        new(50, 1, 91001101, SetOf: 29),
        new(51, 2, 91000802, 91000701, SetOf: 31),
        new(52, 5, 92000209, 91001409, 91000105, SetOf: 33),
        new(53, 4, 92000207, 91001003, 91000404, SetOf: 35),
        new(54, 4, 92000207, 91001408, 91001104),
        new(55, 4, 92000207, 91000605, 91001407),
        new(56, 4, 92000207, 91001408, 91001004),
        new(101, 3, 92000204, 92000305),
        new(102, 4, 92000207, 91001104, 91001704),
        new(103, 2, 91000702),
        new(104, 2, 92000202, 91000702),
        new(105, 3, 92000204, 91001703, 91000902),
        new(106, 1, 91001201),
        new(107, 4, 92000207, 91001103, 91001203),
        new(108, 1, 91001301),
        new(109, 3, 92000201, 91001102),
        new(110, 5, 92000209, 92000309, 91000705),
        new(111, 5, 92000209, 91000805, 91001705),
        new(112, 5, 92000209, 91001005, 91000805),
        new(113, 4, 92000207, 91001406, 91000604),
        new(114, 3, 92000204, 91001405),
        new(115, 2, 92000203, 91000502),
        new(116, 4, 92000207, 92000306, 91000504),
        new(117, 1, 92000201),
        new(118, 1, 91001401),
        new(119, 1, 91001701, 91000701),
        new(120, 5, 92000209, 91000405, 91000205),
        new(121, 4, 92000207, 91001409, 91001104),
        new(122, 3, 92000205, 91001405),
        new(123, 2, 92000202, 91000402),
        new(124, 5, 92000209, 91001005, 91000705),
        new(125, 2, 92000203, 91000302),
        new(126, 5, 92000209, 91000605, 92000305),
        new(127, 5, 92000209, 91000605, 91001004),
        new(128, 5, 92000209, 91000605, 91000405),
        new(129, 5, 92000209, 91001105, 91000604),
        new(130, 3, 92000305, 91001202, 91000502, SetOf: 101),
        new(131, 4, 92000207, 92000306, 91000604, SetOf: 102),
        new(132, 2, 92000203, 92000303, SetOf: 103),
        new(133, 2, 91000102, 91000901, SetOf: 104),
        new(134, 3, 92000203, 91001001, 91000701, SetOf: 105),
        new(135, 1, 92000201, SetOf: 106),
        new(136, 4, 92000207, 91001407, 91000704, SetOf: 113),
        new(137, 2, 92000203, 91001702, SetOf: 115),
        new(138, 4, 92000207, 91001004, 91001103, SetOf: 116),
        new(139, 1, SetOf: 117),
        new(140, 1, 92000201, 91000401, SetOf: 118),
        new(141, 1, 92000301, 91000201, SetOf: 119),
        new(142, 4, 92000207, 91001406, 91000304),
    ];

    /// <summary>
    /// Kept apart from the outfits because a hat has no body and no transcended form.
    /// </summary>
    private static readonly Costume[] Hats =
    [
        new(800, 2, 92000203, 91001403, 91001702),
        new(801, 3, 92000205, 91001003, 91000803),
    ];

    /// <summary>
    /// The order of the result is heads, bodies, hats, transcended heads, transcended bodies.
    /// </summary>
    public static IEnumerable<AssetEquipData> Pieces()
    {
        // Made into an array because the heads are used twice, once as rows of their own and once
        // as the source of the transcended ones.
        var heads = Outfits.Select(Head).ToArray();
        var bodies = Outfits.Select(Body).ToArray();
        // New treats any number from 100 on as a woman's costume, so hats replace what it worked
        // out: hat 801 gets index 3001 instead of 2701, no set, and sex -1. The transcended rows
        // are corrected only after they are made, because JoinOriginal overrides the index: 11052
        // and 12052 both end in 52 and both get 4014. HeadForm runs on heads alone, as it puts
        // every piece it sees into set 92000107.
        return heads.Concat(bodies)
            .Concat(Hats.Select(hat => Head(hat) with { _index = 3000 + hat.Number % 800, _setType = 0, _sexType = -1 }))
            .Concat(PieceRows.Transcended(heads, 20067, 4000, "_2").Select(JoinOriginal).Select(HeadForm))
            .Concat(PieceRows.Transcended(bodies, 20013, 4000, "_2").Select(JoinOriginal));
    }

    /// <summary>
    /// The set of a head depends on its grade only: grade 4 gives 92000104. Hats and transcended
    /// heads replace it later.
    /// </summary>
    private static AssetEquipData Head(Costume c) =>
        New(c, 11000, defEquipSlotType.Costume1, "hair_Costume") with { _setType = 92000100 + c.Grade };

    /// <summary>
    /// Unlike a head, a body gets no set here and keeps what PieceRows.New gives it.
    /// </summary>
    private static AssetEquipData Body(Costume c) => New(c, 12000, defEquipSlotType.Costume2, "body_Costume");

    /// <summary>
    /// Costume 42 repaints costume 2. Its head is 11042 with index 1002, the index of costume 2,
    /// but it is named hair_Costume42 and so keeps its own look.
    /// </summary>
    private static AssetEquipData New(Costume c, int numbers, int type, string name)
    {
        // Without SetOf a costume is its own original.
        var original = c.SetOf == 0 ? c.Number : c.SetOf;
        // Men's sets get 1001 and up, women's 2001 and up: costume 130 is a repaint of 101 and
        // gets 2001. The index follows the original but the sex follows the costume's own number,
        // so both must be cut for the same sex.
        var index = original < 100 ? 1000 + original : 1900 + original;
        // The first ability comes from the grade in steps of two, from 92000101 for grade 1 to
        // 92000109 for grade 5. That is why a Costume lists only the second to fourth.
        return PieceRows.New(numbers + c.Number, index, type, c.Grade, name + c.Number,
            92000099 + 2 * c.Grade, c.Ability2, c.Ability3, c.Ability4) with
        { _sexType = c.Number < 100 ? 0 : 1 };
    }

    // Costume 52 is costume 33 in other colours.
    private static AssetEquipData JoinOriginal(AssetEquipData piece) =>
        piece._uniqueID % 1000 == 52 ? piece with { _index = 4014 } : piece;

    // The collection book counts four of the heads together with older ones.
    private static AssetEquipData HeadForm(AssetEquipData piece) => piece with
    {
        _setType = 92000107,
        _subindex = piece._uniqueID switch
        {
            11010 or 11021 or 11026 => piece._uniqueID + 1,
            11011 => 11011,
            _ => piece._subindex,
        },
    };
}
