/*
 * Checks that the English texts hold what the table rows name and that story lines are short
 * enough for their time. English reads key and text from the embedded files with the pattern of
 * Line, and both tests turn the pairs into a dictionary. KnightKeys lists the keys that belong to
 * one knight.
 */
using System.Text.RegularExpressions;

namespace Drumroad.Game.Tests.Tables;

public partial class TextsTests
{
    private static readonly AssetManager Tables = AssetManager.Instance;

    [Fact]
    public void Every_text_that_a_row_names_is_written_once()
    {
        // ToDictionary throws when a key comes twice, and this is how the test finds a text that
        // is written more than once.
        var texts = English().ToDictionary();
        // Rows that name no text are filtered out first: a tutorial step with a negative _text,
        // and shop or billing rows with an empty name.
        string[] named =
        [
            .. Tables.KnightList.GetList().SelectMany(KnightKeys),
            .. Tables.MonList.GetList().Select(row => row._resName),
            .. Tables.MapList.GetList().Select(row => row._resName),
            .. Tables.GuildStory.GetList().Select(row => $"story{row._index}_{row._subIndex}"),
            .. Tables.Tutorial.GetList().Where(row => row._text >= 0).Select(row => "tutorial_" + row._text),
            .. Tables.MissionList.GetList().Select(row => "missionType" + row._achiveType),
            .. Tables.ShopItem.GetList().Where(row => row._name != "").SelectMany(row => new[] { row._name, "info_" + row._name }),
            .. Tables.BillingItem.GetList().SelectMany(row => new[] { row._name, row._subName }).Where(key => key != ""),
            .. Tables.GachaList.GetList().Select(row => row._localizeKey),
            .. Tables.ItemList.GetList().SelectMany(row => new[] { $"item_name_{row._code % 100000}", $"item_info_{row._code % 100000}" }),
            .. Tables.AbilityList.GetList().SelectMany(row => new[] { row._name, "name_" + row._name }),
            .. Tables.BuildList.GetList().SelectMany(row => new[] { $"build_name{row.ID}", $"build_info{row.ID}" }),
            .. Tables.FlagList.GetList().SelectMany(row => new[] { $"flag_title{row._index + 1}", $"unlock_flag_Condition{row._unLockType}" }),
            .. Tables.StageList.FindStageList(defMapType.Daily).SelectMany(row => new[] { "questName_" + row._mode, "questInfo_" + row._mode }),
        ];
        Assert.DoesNotContain(named, key => !texts.ContainsKey(key));
    }

    [Fact]
    public void Story_lines_can_be_read_in_their_time()
    {
        var texts = English().ToDictionary();
        // Allows 23 characters for each unit of _duration, so a line with a duration of 4 may have
        // up to 92.
        Assert.DoesNotContain(Tables.GuildStory.GetList(), row => texts[$"story{row._index}_{row._subIndex}"].Length > 23 * row._duration);
    }

    /// <summary>
    /// Gives 13 keys for a knight: five from its names and job, a name and an info for each of the
    /// skills 0 to 2, its attribute, and how it is unlocked. A negative _unLockType means the
    /// package text instead of a numbered condition.
    /// </summary>
    private static IEnumerable<string> KnightKeys(AssetKnightData row) =>
    [
        row._resName, "shout_" + row._resName, "weapon_" + row._resName, "story_" + row._resName, "knight_name_" + row._job,
        .. Enumerable.Range(0, 3).SelectMany(skill => new[] { $"skillName_{row._resName}{skill}", $"skillInfo_{row._resName}{skill}" }),
        "attribute" + row._attribute,
        .. row._unLockType < 0 ? ["package_cha"] : new[] { "unlock_cha_Condition" + row._unLockType },
    ];

    private static IEnumerable<KeyValuePair<string, string>> English()
    {
        var assembly = typeof(AssetManager).Assembly;
        foreach (var file in assembly.GetManifestResourceNames().Where(name => name.Contains(".Texts.English.")))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(file)!);
            // In .NET the dot matches a carriage return, so without evening out the line endings
            // it would become part of the text and lengthen it.
            foreach (Match line in Line().Matches(reader.ReadToEnd().ReplaceLineEndings("\n")))
                yield return new(line.Groups["key"].Value, line.Groups["text"].Value);
        }
    }

    /// <summary>
    /// The key is matched lazily and ends at the first " = ", so "a = b = c" gives the key "a" and
    /// the text "b = c". Lines that begin with # are passed over. A key with nothing after the sign
    /// does not match, and so counts as missing.
    /// </summary>
    [GeneratedRegex("^(?!#)(?<key>.+?) = (?<text>.+)$", RegexOptions.Multiline)]
    private static partial Regex Line();
}
