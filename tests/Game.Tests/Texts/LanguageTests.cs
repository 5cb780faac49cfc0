/*
 * Holds the texts of each language in the menu against English. Lines reads a language straight
 * from the resources, so that duplicate and empty entries stay visible, and Fault judges one line
 * at a time. Fault also sends the line through Localization.Get, whose complaints arrive in the
 * log and are collected at the end. Another test matches the folders of texts with the menu.
 */
using System.Text.RegularExpressions;

namespace Drumroad.Game.Tests.Texts;

public sealed class LanguageTests : FreshGame
{
    /// <summary>
    /// The pattern for places stops after the digits, so {0} and {0:N0} both count as "{0". The one
    /// for dates finds places whose format has a y, M, d or H and keeps their number. The one for
    /// tags knows b, c, sub and sup with their closing forms, colours of six hex digits, and [-].
    /// </summary>
    private static readonly Regex places = new(@"\{\d+"), dates = new(@"\{(\d+):[^}]*[yMdH]"), tags = new(@"\[(/?(?:b|c|sub|sup)|[0-9a-fA-F]{6}|-)\]");

    public static TheoryData<string> Menu => [.. Language.All.Select(language => language.Name)];

    [Fact]
    public void Every_folder_of_texts_is_a_language_of_the_menu()
    {
        // The folder is the word after ".Texts." in the resource name, so a name with
        // ".Texts.German." in it gives German.
        var folders = typeof(Localization).Assembly.GetManifestResourceNames().Select(file => file.Split(".Texts.")[1].Split('.')[0]).Distinct();
        Assert.Equal(folders.Order(), Language.All.Select(language => language.Name).Order());
    }

    [Theory]
    [MemberData(nameof(Menu))]
    public void A_language_has_the_keys_and_places_of_English_and_closes_its_markup(string language)
    {
        // Must be set before the lines are judged, because Fault calls Localization.Get, which
        // answers in the current language.
        Localization.Language = language;
        var english = Lines(Localization.English).ToDictionary();
        var lines = Lines(Localization.Language);
        // The order matters: the spreads run from top to bottom, and the log may only be emptied
        // after Fault has tried all the lines.
        List<string> faults =
        [
            .. english.Keys.Except(lines.Select(line => line.Key)).Select(key => $"{key} is missing"),
            .. lines.CountBy(line => line.Key).Where(key => key.Value > 1).Select(key => $"{key.Key} is there twice"),
            .. lines.Select(line => Fault(line.Key, line.Text, english.GetValueOrDefault(line.Key))).OfType<string>(),
            .. Log.TakeFaults(),
        ];
        Assert.True(faults.Count == 0, $"{faults.Count} faults in {Localization.Language}:\n{string.Join('\n', faults.Take(40))}");
    }

    private static string? Fault(string key, string text, string? english)
    {
        // The checks stop at the first fault of a line, and null means that none was found.
        if (english is null) return $"{key} is not a key of English";
        if (text == "" && english != "") return $"{key} is empty";
        // Sets are compared, so a translation may change the order of its values or repeat one.
        if (!Places(text).SetEquals(Places(english))) return $"{key} has other places for values";
        if (!IsBalanced(text)) return $"{key} has unbalanced markup";
        // The weapon's page shows a skill's two lines in two labels.
        if (key.StartsWith("skillInfo_", StringComparison.Ordinal) && text.Split(@"\n").Length != 2) return $"{key} is not two lines";
        // English decides which of the places 0 to 9 get a date; the others get their own number
        // as the value.
        var moments = dates.Matches(english).Select(date => date.Groups[1].Value).ToHashSet();
        // A text that does not take its values logs a fault.
        _ = Localization.Get(key, [.. Enumerable.Range(0, 10).Select(place => moments.Contains($"{place}") ? DateTime.UnixEpoch : (object)place)]);
        return null;
    }

    private static HashSet<string> Places(string text) => [.. places.Matches(text).Select(place => place.Value)];

    private static bool IsBalanced(string text)
    {
        // Holds the closing tags still awaited, the innermost on top. "[b][FF0000]x[-][/b]" puts
        // "/b" and then "-" on the stack and takes them off in turn. With the last two swapped,
        // "/b" meets "-" and the text fails.
        var awaited = new Stack<string>();
        foreach (string tag in tags.Matches(text).Select(match => match.Groups[1].Value))
        {
            if (tag[0] is not ('/' or '-')) awaited.Push(tag.Length == 6 ? "-" : "/" + tag);
            else if (!awaited.TryPop(out string? closing) || closing != tag) return false;
        }
        // The bracket count catches a broken tag that the pattern does not see, such as "[b"
        // without its end.
        return awaited.Count == 0 && text.Count('[') == text.Count(']');
    }

    /// <summary>
    /// Cuts at the first equals sign only, so a text may contain more of them. A line without one
    /// gets an empty text, which Fault reports if English has something there.
    /// </summary>
    private static List<(string Key, string Text)> Lines(string language)
    {
        var assembly = typeof(Localization).Assembly;
        return
        [
            .. from file in assembly.GetManifestResourceNames()
               where file.Contains($".Texts.{language}.", StringComparison.Ordinal)
               from line in new StreamReader(assembly.GetManifestResourceStream(file)!).ReadToEnd().Split('\n', StringSplitOptions.TrimEntries)
               where line != "" && !line.StartsWith('#')
               let sides = line.Split('=', 2, StringSplitOptions.TrimEntries)
               select (sides[0], sides.ElementAtOrDefault(1) ?? ""),
        ];
    }
}
