/*
 * Gathers the pieces of six catalogues, sorts them by bare number and yields them tier by tier
 * from 20 to 24. The pieces are in their highest form, so InTier leaves the abilities of tier 24
 * alone, while lower tiers lose the costume ability and a few pieces get other abilities there.
 * Numbers that OnlyInLastTier accepts appear in tier 24 alone.
 */
namespace Drumroad.Rules.Tables.Rows.Equipment;

/// <summary>
/// The equipment catalogue: every piece stands in it once in each rarity, under the code tier × 1,000,000 + piece number.
/// </summary>
internal static class EquipmentRows
{
    private const int FirstTier = 20, LastTier = 24;

    public static IEnumerable<AssetEquipData> All()
    {
        var pieces = JobGear.Pieces()
            .Concat(Costumes.Pieces())
            .Concat(EventOutfits.Pieces())
            .Concat(GlassesRows.Pieces())
            .Concat(PetRows.Pieces())
            .Concat(Trinkets.Pieces())
            .OrderBy(piece => piece._code)
            .ToArray();

        for (var tier = FirstTier; tier <= LastTier; tier++)
            foreach (var piece in pieces)
                if (tier == LastTier || !OnlyInLastTier(piece._code))
                    yield return InTier(piece, tier);
    }

    private static bool OnlyInLastTier(int number) => number is 11060 or 11146 or 12060 or 12146 or > 20505;

    /// <summary>
    /// Piece 12058 becomes 22012058 in tier 22. _subindex and _uniqueID keep their bare numbers in
    /// every tier.
    /// </summary>
    private static AssetEquipData InTier(AssetEquipData piece, int tier)
    {
        var code = tier * 1_000_000 + piece._code;
        var row = piece with { ID = code, _code = code, _rarity = Rarity(piece, tier) };
        if (tier == LastTier) return row with { _resName = FinestLook(piece) };

        row = row with { _abilExCode1 = 0 };
        return (tier, piece._code) switch
        {
            (20, >= 14900 and <= 14903) => row with { _abilCode2 = 91000704, _abilCode3 = 91000602, _abilCode4 = 0 },
            (22, 12058) => row with { _abilCode4 = 91001101 },
            _ => row,
        };
    }

    /// <summary>
    /// Slot types above Wing stay at 1 and grade-6 weapons at 0 in every tier; the rest climb from
    /// 1 in tier 20 to 5 in tier 24.
    /// </summary>
    private static int Rarity(AssetEquipData piece, int tier) => piece switch
    {
        { _type: > defEquipSlotType.Wing } => 1,
        { _type: defEquipSlotType.Weapon, _grade: 6 } => 0,
        _ => tier - 19,
    };

    /// <summary>In the highest rarity the better job gear has models of its own, 6 to 8.</summary>
    private static string FinestLook(AssetEquipData piece) =>
        piece is { _type: defEquipSlotType.Costume1 or defEquipSlotType.Costume2, _jobType: >= 1 and <= 12, _grade: >= 3 and <= 5 }
            ? piece._resName[..^1] + (piece._grade + 3)
            : piece._resName;
}
