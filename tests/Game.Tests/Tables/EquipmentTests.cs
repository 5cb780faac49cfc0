/*
 * Checks the equipment table: its row counts, its exceptional rows, the codes it refers to, its
 * look-ups and its English names. The tests only read the one table that AssetManager holds, so
 * they can run in any order. The name test also needs the embedded English file, which
 * EnglishTexts turns into a dictionary.
 */
namespace Drumroad.Game.Tests.Tables;

public class EquipmentTests
{
    private static readonly AssetEquipData_Helper Table = AssetManager.Instance.EquipList;

    /// <summary>
    /// After the type come the rows in each of the first four tiers, the rows in the last tier, and
    /// the result of FindEquipCountPart. Type 0 stands for the whole table, so its row is the sum
    /// of the eight above it: 72 + 222 + 207 + 105 + 156 + 24 + 20 + 20 = 826.
    /// </summary>
    [Theory]
    [InlineData(8, 72, 72, 61)]
    [InlineData(11, 222, 233, 228)]
    [InlineData(12, 207, 218, 217)]
    [InlineData(13, 105, 129, 129)]
    [InlineData(14, 156, 158, 158)]
    [InlineData(15, 24, 24, 24)]
    [InlineData(16, 20, 20, 20)]
    [InlineData(17, 20, 20, 20)]
    [InlineData(0, 826, 874, 857)]
    public void Every_rarity_holds_the_whole_range(int type, int inTier, int inLastTier, int parts)
    {
        // The leading two digits of a code are its tier: 24006015 / 1_000_000 gives 24. Groups
        // come in the order of their first rows, so the next check also needs the largest tier to
        // stand last in the table.
        var tiers = Table.FindAll(row => type == 0 || row._type == type).GroupBy(row => row._code / 1_000_000);
        Assert.Equal([inTier, inTier, inTier, inTier, inLastTier], tiers.Select(tier => tier.Count()));
        Assert.Equal(parts, Table.FindEquipCountPart(type));
    }

    [Theory]
    [InlineData(24006015, "15 6015 6015 11 5 91002001 0 1 512 92000110 92000210 91000105 91000705 97000101 hair_Knight8 5 0")]
    [InlineData(20020055, "3501 6126 6125 11 6 91002001 1 12 512 92000110 92000210 91000905 91001605 0 hair_Bard9 1 0")]
    [InlineData(24020067, "4000 11011 11010 11 6 92000107 0 0 512 92000109 92000209 91001005 91000605 0 hair_Costume10_2 5 0")]
    [InlineData(24020515, "4508 20515 0 11 5 92000105 0 0 512 95000108 91001403 91001703 91000404 92000104 hair_Costume64 5 2")]
    [InlineData(22012058, "1058 12058 0 12 4 0 0 0 128 92000107 92000207 91000303 91001101 0 body_Costume58 3 2")]
    [InlineData(23020035, "4014 32052 12052 12 6 0 0 0 512 92000109 92000209 91001409 91000105 0 body_Costume52_2 4 0")]
    [InlineData(24020533, "4526 20533 0 13 3 0 -1 0 128 91001005 91000304 0 0 97000101 glass_Eyeglass95 5 2")]
    [InlineData(20014900, "900 14900 0 14 4 0 -1 0 128 95000114 91000704 91000602 0 0 pet900 1 2")]
    [InlineData(21014900, "900 14900 0 14 4 0 -1 0 128 95000114 91001404 91000704 91000602 0 pet900 2 2")]
    [InlineData(24020126, "20 8021 8020 8 6 0 0 4 0 0 0 0 0 0 weapon_Wizard6 0 0")]
    [InlineData(24015018, "18 15018 15018 17 5 0 -1 0 2 91001407 92000105 0 0 97000101 item_ring5_2 1 0")]
    public void Pieces_that_break_a_rule_of_their_kind(int code, string expected)
    {
        var row = Table.FindCode(code)!;
        // The order of these fields is the order of the words in the expected strings. A field
        // added here needs its value at the same place in each InlineData.
        Assert.Equal(expected, string.Join(' ', row._index, row._subindex, row._uniqueID, row._type, row._grade, row._setType,
            row._sexType, row._jobType, row._magicStone, row._abilCode1, row._abilCode2, row._abilCode3, row._abilCode4,
            row._abilExCode1, row._resName, row._rarity, row._eventType));
    }

    [Fact]
    public void Every_piece_that_can_transcend_has_one_best_form_in_its_rarity()
    {
        // A lookup answers a missing key with an empty sequence and keeps duplicates, so
        // Assert.Single below catches both a piece without a best form and one with several.
        var best = Table.FindAll(row => row._grade == 6).ToLookup(row => (row._type, row._uniqueID, row._rarity));
        var candidates = Table.FindAll(row => row is { _grade: 5, _uniqueID: > 0, _type: >= 11 and <= 15 });
        // Assert.All passes on an empty list, so the count makes sure that the filter still finds
        // its pieces.
        Assert.Equal(595, candidates.Count);
        Assert.All(candidates, row => Assert.Single(best[(row._type, row._uniqueID, row._rarity)]));
    }

    [Fact]
    public void Every_ability_of_a_piece_exists()
    {
        var codes = Table.GetList().SelectMany(row => new[]
            { row._setType, row._abilCode1, row._abilCode2, row._abilCode3, row._abilCode4, row._abilCode5, row._abilExCode1 });
        // A code of 0 marks an empty place and is skipped. The others must be in the ability
        // table, set codes included.
        Assert.DoesNotContain(codes.Distinct(), code => code != 0 && !AssetManager.Instance.AbilityList.isExist(code));
    }

    [Fact]
    public void Look_ups_answer_the_lowest_rarity_first()
    {
        // The codes of the table begin with 20 to 24 by rarity, and the pieces found here by kind
        // and number all begin with 20.
        Assert.Equal(20006010, Table.FindEquip(11, 1, 0)?._code);
        Assert.Null(Table.FindEquip(12, 1, 0));
        Assert.Equal(20007063, Table.FindEquip(12, 6, 3)?._code);
        Assert.Equal(20020058, Table.FindEquipUniqueID(11, 6015, 6)?._code);
        Assert.Equal(20020119, Table.FindKnightEquip(8, 1, 6)?._code);
        Assert.DoesNotContain(Table.FindEquipListAll(11, 5, 1), row => row._jobType == 13);
        Assert.Equal("", Table.FindName(24020550));
    }

    [Fact]
    public void Every_piece_has_an_English_name_of_its_own_that_fits_its_box()
    {
        var texts = EnglishTexts();
        // Rows with the same _resName share one text, so one row stands for them. Without this,
        // the check for distinct names would fail on pieces that only differ in rarity.
        var looks = Table.GetList().DistinctBy(row => row._resName).ToList();
        // This has to pass before the next check, whose indexer throws on a missing key.
        Assert.DoesNotContain(looks, row => !texts.ContainsKey("equipName_" + row._resName));
        // The type is part of the pair, so two pieces of different types may have the same name.
        Assert.Distinct(looks.Select(row => (row._type, texts["equipName_" + row._resName])));
        // The limit of 22 characters goes for all equipName_ texts, even one that no row uses.
        Assert.DoesNotContain(texts, text => text.Key.StartsWith("equipName_") && text.Value.Length > 22);
        Assert.DoesNotContain(looks, row => row._type is >= 11 and <= 15 && !texts.ContainsKey(row.InfoKey));
    }

    private static Dictionary<string, string> EnglishTexts()
    {
        using var stream = typeof(AssetManager).Assembly.GetManifestResourceStream("Drumroad.Rules.Texts.English.Equipment.txt")!;
        // Line endings are evened out first, because a carriage return left on a name would count
        // towards its length. A key that stands twice makes ToDictionary throw.
        return new StreamReader(stream).ReadToEnd().ReplaceLineEndings("\n").Split('\n')
            .Where(line => line.StartsWith("equip"))
            .Select(line => line.Split(" = "))
            .ToDictionary(parts => parts[0], parts => parts[1]);
    }
}
