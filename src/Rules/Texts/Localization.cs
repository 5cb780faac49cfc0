using System.Text;

namespace Drumroad.Rules.Texts;

/// <summary>
/// The game's texts by key, in the player's language. What a language lacks shows in English;
/// a key that nobody wrote is a fault, and shows itself.
/// </summary>
public static class Localization
{
    public const string English = "English";
    private const string Choice = "language";

    private static readonly Dictionary<string, Dictionary<string, string>> read = [];

    /// <summary>Told after every change of the language.</summary>
    public static event Action? Changed;

    /// <summary>By name; the choice is kept.</summary>
    public static string Language
    {
        get => Stores.Preferences.GetText(Choice, English);
        set
        {
            if (Language == value) return;
            Stores.Preferences.SetText(Choice, value);
            Changed?.Invoke();
        }
    }

    public static bool Has(string key) => Find(key) is not null;

    public static string Get(string key)
    {
        if (Find(key) is { } text) return text;
        Log.Fault($"There is no text \"{key}\".");
        return key;
    }

    /// <summary>The text with {0}, {1} … replaced. Whole numbers are grouped.</summary>
    public static string Get(string key, params object?[] values)
    {
        string text = Get(key);
        try
        {
            return string.Format(Numbers.Culture, text, [.. values.Select(Grouped)]);
        }
        catch (FormatException)
        {
            Log.Fault($"The {Language} text \"{key}\" does not take {values.Length} values.");
            return text;
        }
    }

    /// <summary>For a place that may be unable to draw the player's language.</summary>
    public static string InEnglish(string key, params object?[] values) => string.Format(Numbers.Culture, Of(English)[key], values);

    private static object? Grouped(object? value) => value switch
    {
        int number => number.Grouped(),
        long number => number.Grouped(),
        _ => value,
    };

    private static string? Find(string key) => Of(Language).GetValueOrDefault(key) ?? Of(English).GetValueOrDefault(key);

    private static Dictionary<string, string> Of(string language)
    {
        if (read.TryGetValue(language, out var texts)) return texts;
        texts = [];
        var assembly = typeof(Localization).Assembly;
        foreach (string file in assembly.GetManifestResourceNames().Where(n => n.Contains($".Texts.{language}.", StringComparison.Ordinal)))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(file)!, Encoding.UTF8);
            while (reader.ReadLine() is { } line)
                if (Read(line) is var (key, text)) texts[key] = text;
        }
        return read[language] = texts;
    }

    private static (string Key, string Text)? Read(string line)
    {
        int equals = line.IndexOf('=');
        if (equals <= 0 || line.StartsWith('#')) return null;
        return (line[..equals].Trim(), line[(equals + 1)..].Trim().Replace("\\n", "\n"));
    }
}
