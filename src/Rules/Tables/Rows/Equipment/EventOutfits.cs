/*
 * Lists the event heads and bodies by hand and turns each line into a piece through Event, which
 * calls PieceRows.New and then overrides what differs from ordinary gear. EquipmentRows reads the
 * result through Pieces and multiplies it into tiers. The job type stays 0, so EquipmentRows
 * leaves the model names alone even in the last tier. None of these pieces goes through
 * PieceRows.Transcended, so the grade-5 ones get no grade-6 form.
 */
namespace Drumroad.Rules.Tables.Rows.Equipment;

/// <summary>Heads and bodies that only events and packages hand out.</summary>
internal static class EventOutfits
{
    /// <summary>
    /// The number decides where a piece appears: EquipmentRows yields those above 20505, and 11060,
    /// 11146, 12060 and 12146, in its last tier only. It must also be free in the other catalogues;
    /// GlassesRows, for one, uses 20513 and 20525 to 20547. The index does not identify a piece,
    /// since a head and its body may share it, as 11057 and 12057 share 1057.
    /// </summary>
    public static IEnumerable<AssetEquipData> Pieces() =>
    [
        // number, index, sex, grade, name, costume ability, abilities
        Event(11057, 1057, 0, 4, "hair_Costume57", 92000102, 92000107, 92000207, 91001407, 91000104),
        Event(11058, 1058, 0, 4, "hair_Costume58", 97000101, 92000107, 92000207, 91001407, 91000103),
        Event(11059, 1059, 0, 2, "hair_Costume59", 97000101, 92000103, 92000203, 91001401),
        Event(11060, 1060, 1, 3, "hair_Costume146", 97000101, 92000105, 92000205, 91001405),
        Event(11143, 2043, 1, 4, "hair_Costume143", 92000102, 92000107, 92000207, 91001407, 91000104),
        Event(11144, 2044, 1, 4, "hair_Costume144", 97000101, 92000107, 92000207, 91001407, 91000104),
        Event(11145, 2045, 1, 2, "hair_Costume145", 97000101, 92000103, 92000203, 91001401),
        Event(11146, 2046, 0, 3, "hair_Costume60", 97000101, 92000105, 92000205, 91001405),
        Event(12057, 1057, 0, 4, "body_Costume57", 92000102, 92000107, 92000207, 91000303, 91001101),
        Event(12058, 1058, 0, 4, "body_Costume58", 97000101, 92000107, 92000207, 91000303, 91001103),
        Event(12060, 1060, 1, 3, "body_Costume146", 97000101, 92000105, 92000205, 91001405),
        Event(12143, 2043, 1, 4, "body_Costume143", 92000102, 92000107, 92000207, 91000303, 91001101),
        Event(12144, 2044, 1, 4, "body_Costume144", 97000101, 92000107, 92000207, 91000303, 91001103),
        Event(12146, 2046, 0, 3, "body_Costume60", 97000101, 92000105, 92000205, 91001405),
        Event(20501, 4500, 0, 3, "hair_Costume61", 97000101, 92000105, 92000205, 91001405),
        Event(20502, 4500, 0, 3, "body_Costume61", 97000101, 92000105, 92000205, 91001405),
        Event(20503, 4501, 1, 3, "hair_Costume147", 97000101, 92000105, 92000205, 91001405),
        Event(20504, 4501, 1, 3, "body_Costume147", 97000101, 92000105, 92000205, 91001405),
        Event(20506, 4502, 0, 3, "hair_Costume62", 97000101, 92000105, 92000205, 91001405),
        Event(20507, 4502, 0, 3, "body_Costume62", 97000101, 92000105, 92000205, 91001405),
        Event(20508, 4503, 1, 3, "hair_Costume148", 97000101, 92000105, 92000205, 91001405),
        Event(20509, 4503, 1, 3, "body_Costume148", 97000101, 92000105, 92000205, 91001405),
        Event(20511, 4505, 1, 5, "hair_Costume149", 92000104, 92000110, 92000210, 91000204, 91000404),
        Event(20512, 4505, 1, 5, "body_Costume149", 92000104, 92000110, 92000210, 91000204, 91000404),
        Event(20515, 4508, 0, 5, "hair_Costume64", 92000104, 95000108, 91001403, 91001703, 91000404),
        Event(20516, 4509, 0, 5, "body_Costume64", 92000104, 95000108, 91001403, 91001703, 91000404),
        Event(20517, 4510, 0, 4, "hair_Costume65", 92000102, 92000107, 92000207, 91001407, 91000104),
        Event(20518, 4510, 0, 4, "body_Costume65", 92000102, 92000107, 92000207, 91000303, 91001101),
        Event(20519, 4511, 0, 4, "hair_Costume66", 92000102, 92000107, 92000207, 91001407, 91000104),
        Event(20520, 4511, 0, 4, "body_Costume66", 92000102, 92000107, 92000207, 91000303, 91001101),
        Event(20521, 4512, 1, 4, "hair_Costume150", 92000102, 92000107, 92000207, 91001407, 91000104),
        Event(20522, 4512, 1, 4, "body_Costume150", 92000102, 92000107, 92000207, 91000303, 91001101),
        Event(20523, 4516, 0, 5, "hair_Costume63", 92000104, 92000110, 92000210, 91000204, 91000404),
        Event(20524, 4517, 0, 5, "body_Costume63", 92000104, 92000110, 92000210, 91000204, 91000404),
        Event(20548, 4541, 1, 5, "hair_Costume151", 92000104, 92000110, 92000210, 91000204, 91000404),
        Event(20549, 4542, 1, 5, "body_Costume151", 92000104, 92000110, 92000210, 91000204, 91000404),
    ];

    /// <summary>
    /// The abilities fill _abilCode1 to _abilCode4 in the order given; missing ones become 0 and a
    /// fifth would be dropped silently. costumeAbility replaces the boost that PieceRows.New sets,
    /// and survives only in the last tier, because EquipmentRows clears _abilExCode1 in the others.
    /// </summary>
    private static AssetEquipData Event(int number, int index, int sex, int grade, string name, int costumeAbility, params ReadOnlySpan<int> abilities)
    {
        // The name alone picks the slot: whatever does not start with "hair_" becomes a body. It
        // also decides the set, which only heads carry: 20511 is a head of grade 5 and gets
        // 92000105, while its body 20512 gets 0.
        var isHead = name.StartsWith("hair_", StringComparison.Ordinal);
        return PieceRows.New(number, index, isHead ? defEquipSlotType.Costume1 : defEquipSlotType.Costume2, grade, name, abilities) with
        {
            _uniqueID = 0,
            // Heads of grade 2 come without a body.
            _setType = isHead && grade > 2 ? 92000100 + grade : 0,
            _sexType = sex,
            _abilExCode1 = costumeAbility,
            _eventType = 2,
        };
    }
}
