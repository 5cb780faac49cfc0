/*
 * Holds the text keys that the table rows name against the keys of the embedded English texts.
 * NamedByTables builds the first set from the rows, EnglishKeys reads the second from the
 * resources, and the test wants no key written twice and no named key missing. A text that no row
 * names is allowed.
 */
using Drumroad.Game.Tables;

namespace Drumroad.Game.Tests.Tables;

public class NamesTests
{
    [Fact]
    public void All_that_the_tables_name_has_one_english_text()
    {
        var keys = EnglishKeys().ToList();
        // EnglishKeys yields repeated keys as they come, so they can be counted here. The keys
        // themselves are compared with nothing, so that a failure prints them.
        Assert.Empty(keys.CountBy(key => key).Where(key => key.Value > 1).Select(key => key.Key));
        Assert.Empty(NamedByTables().Except(keys));
    }

    private static IEnumerable<string> EnglishKeys()
    {
        var assembly = typeof(AssetManager).Assembly;
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.Contains(".Texts.English.")))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            // The key ends at the first " = ". The index must be above 0, which also proves that
            // the line is not empty before line[0] is read.
            while (reader.ReadLine() is { } line)
                if (line.IndexOf(" = ") is > 0 and var end && line[0] != '#') yield return line[..end];
        }
    }

    private static IEnumerable<string> NamedByTables()
    {
        var assets = AssetManager.Instance;
        // The remainder keeps the last five digits of an item code, so 10010005 would name
        // item_name_10005. Flags count from 0 in the table and from 1 in the texts.
        return
        [
            .. assets.ItemList.GetList().SelectMany(row => new[] { $"item_name_{row._code % 100000}", $"item_info_{row._code % 100000}" }),
            .. assets.AbilityList.GetList().SelectMany(row => new[] { row._name, "name_" + row._name }),
            .. assets.BuildList.GetList().SelectMany(row => new[] { $"build_name{row.ID}", $"build_info{row.ID}" }),
            .. assets.FlagList.GetList().SelectMany(row => new[] { $"flag_title{row._index + 1}", $"unlock_flag_Condition{row._unLockType}" }),
            .. assets.BillingItem.GetList().SelectMany(row => new[] { row._name, row._subName }).Where(key => key != ""),
            .. assets.GachaList.GetList().Select(row => row._localizeKey),
            .. assets.ShopItem.GetList().Select(row => row._name),
            .. assets.EquipList.GetList().Select(row => "equipName_" + row._resName),
        ];
    }
}
