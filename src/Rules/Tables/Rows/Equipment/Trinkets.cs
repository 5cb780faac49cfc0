/*
 * Computes wings, pendants and rings from four designs in five grades. Designs calls one maker for
 * each combination, and Pieces joins the results and adds grade-6 forms for the wings alone.
 */
namespace Drumroad.Rules.Tables.Rows.Equipment;

/// <summary>Wings, pendants and rings: four designs of each, grade by grade.</summary>
internal static class Trinkets
{
    private const int Pendant = 16, Ring = 17;

    private static readonly (string Name, int Ability)[] Wings =
        [("angle", 91000305), ("butterfly", 91000405), ("devil", 91000805), ("eagle", 91000205)];

    private static readonly int[] PendantAbilities = [91001700, 91000500, 91000700, 91000900];
    private static readonly int[] RingAbilities = [91000800, 91001400, 91001500, 91000600];

    public static IEnumerable<AssetEquipData> Pieces()
    {
        var wings = Designs(Wing).ToArray();
        return Designs(RingPiece).Concat(Designs(PendantPiece)).Concat(wings)
            .Concat(PieceRows.Transcended(wings, 20127, 4301).Select(wing => wing with { _resName = wing._resName[..^1] + 6 }));
    }

    /// <summary>
    /// The index runs from 1 to 20, grade by grade. Rings, pendants and wings start after 15000,
    /// 15020 and 15040, so a fifth design or a sixth grade would make their numbers overlap.
    /// </summary>
    private static IEnumerable<AssetEquipData> Designs(Func<int, int, int, AssetEquipData> piece)
    {
        for (var grade = 1; grade <= 5; grade++)
            for (var design = 0; design < 4; design++)
                yield return piece(4 * (grade - 1) + design + 1, grade, design);
    }

    /// <summary>
    /// Abilities join as the grade rises; the design's own comes only at grade 5, beside 92000110,
    /// 92000209 and 92000309.
    /// </summary>
    private static AssetEquipData Wing(int index, int grade, int design) =>
        PieceRows.New(15040 + index, index, defEquipSlotType.Wing, grade, $"wing_{Wings[design].Name}{grade}",
            92000100 + 2 * grade,
            grade > 1 ? 92000199 + 2 * grade : 0,
            grade > 2 ? 92000299 + 2 * grade : 0,
            grade > 4 ? Wings[design].Ability : 0) with
        { _abilExCode1 = 0 };

    private static AssetEquipData PendantPiece(int index, int grade, int design) =>
        PieceRows.New(15020 + index, index, Pendant, grade, $"item_pendant{grade}_{design + 1}",
            PendantAbilities[design] + AbilityGrade(grade),
            grade > 2 ? 92000299 + 2 * grade : 0,
            grade > 3 ? 92000195 + 2 * grade : 0) with
        { _magicStone = 2 };

    private static AssetEquipData RingPiece(int index, int grade, int design) =>
        PieceRows.New(15000 + index, index, Ring, grade, $"item_ring{grade}_{design + 1}",
            RingAbilities[design] + (design == 1 ? UltimateRateGrade(grade) : AbilityGrade(grade)),
            grade > 2 ? 92000095 + 2 * grade : 0) with
        { _magicStone = 2 };

    /// <summary>
    /// Grades 1 to 5 give 1, 2, 2, 3, 4. The second ring design uses 1, 3, 4, 5, 7 instead, so at
    /// grade 5 it carries 91001407.
    /// </summary>
    private static int AbilityGrade(int grade) => grade < 3 ? grade : grade - 1;
    private static int UltimateRateGrade(int grade) => grade switch { 1 => 1, 5 => 7, _ => grade + 1 };
}
