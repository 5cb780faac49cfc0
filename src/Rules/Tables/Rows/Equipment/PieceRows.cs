namespace Drumroad.Rules.Tables.Rows.Equipment;

/// <summary>
/// Makes pieces in their highest rarity, with the bare piece number as code. <see cref="EquipmentRows"/> derives the rows.
/// </summary>
internal static class PieceRows
{
    private const int CostumeHpBoost = 97000101;

    private static readonly int[] MagicStones = [0, 2, 8, 32, 128, 512, 512];

    public static AssetEquipData New(int number, int index, int type, int grade, string name, params ReadOnlySpan<int> abilities) => new(
        ID: number, _code: number, index, _subindex: number, _uniqueID: grade == 5 ? number : 0, type, grade,
        _setType: 0, _sexType: -1, _jobType: 0, MagicStones[grade],
        _abilCode1: At(abilities, 0), _abilCode2: At(abilities, 1), _abilCode3: At(abilities, 2),
        _abilCode5: 0, _abilCode4: At(abilities, 3), _abilExCode1: grade > 0 ? CostumeHpBoost : 0,
        name, _rarity: 0, _eventType: 0);

    /// <summary>The grade-6 forms of all grade-5 pieces among these, numbered in the alphabetical order of their names.</summary>
    public static IEnumerable<AssetEquipData> Transcended(IEnumerable<AssetEquipData> pieces, int number, int index, string nameEnd = "") =>
        pieces.Where(piece => piece._grade == 5)
            .OrderBy(piece => piece._resName, StringComparer.Ordinal)
            .Select((piece, position) => piece with
            {
                _code = number + position,
                _index = index + position,
                _subindex = piece._code + 20000,
                _grade = 6,
                _abilExCode1 = 0,
                _resName = piece._resName + nameEnd,
            });

    private static int At(ReadOnlySpan<int> abilities, int position) => position < abilities.Length ? abilities[position] : 0;
}
