using System.Globalization;

namespace Drumroad.Engine.Audio.Music;

/// <summary>
/// A piece of music as text. First its settings: <c>tempo 120</c>, <c>key -5 minor</c> (half steps from C), <c>swing 0.1</c>, <c>form A A B</c>.
/// Then its sections: a name alone on a line, and lines that begin with who plays.
/// <list type="bullet">
/// <item><c>chords 1 4 57 1</c>: a chord a bar, on a step of the scale; "m", "M", "7" and "s" make it minor, major, with seventh, suspended.</item>
/// <item><c>flute 5 - 3 [4 3] | 1' - - .</c>: a tune in steps of the scale; ' and , are octaves, # and b half steps.</item>
/// <item><c>~pluck 1 2 3 2</c>: the tones of the present chord from below; x is all of them.</item>
/// <item><c>kit k h s h</c>: drums by letter, several letters at once.</item>
/// </list>
/// A line shorter than its section repeats; one that names the same player again goes on. See <see cref="Steps"/> for rhythm.
/// </summary>
internal sealed class Score
{
    internal sealed class Section
    {
        public string[] Chords = [];
        public readonly Dictionary<string, string> Lines = [];
    }

    private static readonly int[] major = [0, 2, 4, 5, 7, 9, 11], minor = [0, 2, 3, 5, 7, 8, 10];

    private readonly Dictionary<string, Section> sections = [];
    private int[] scale = major;
    private int root;
    private string[] form = [];

    public Score(string text)
    {
        Section? section = null;
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            int gap = line.IndexOf(' ');
            if (gap < 0) sections[line] = section = new();
            else if (section is null) Set(line[..gap], line[gap..].Trim());
            else if (line[..gap] == "chords") section.Chords = [.. section.Chords, .. line[gap..].Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries)];
            else section.Lines[line[..gap]] = section.Lines.TryGetValue(line[..gap], out var before) ? $"{before} | {line[gap..]}" : line[gap..];
        }
        if (form.Length == 0) form = [.. sections.Keys];
    }

    public float Tempo { get; private set; } = 120;
    public float Swing { get; private set; }
    public int Beats { get; private set; } = 4;
    public float BarSeconds => Beats * 60 / Tempo;
    public IEnumerable<Section> Form => form.Select(name => sections[name]);

    /// <summary>Half steps above middle C of a tune's sign, such as "5", "b3'" or "1,".</summary>
    public int Pitch(string sign)
    {
        int degree = sign.First(char.IsAsciiDigit) - '1';
        return root + Degree(degree) + 12 * (sign.Count('\'') - sign.Count(',')) + sign.Count('#') - sign.Count('b');
    }

    /// <summary>The tones of a chord, its root first.</summary>
    public int[] Chord(string sign)
    {
        int at = sign[0] == 'b' ? 1 : 0, flat = -at;
        int degree = sign[at] - '1', first = root + Degree(degree) + flat;
        string kind = sign[(at + 1)..];
        int third = kind.Contains('M') ? first + 4 : kind.Contains('m') ? first + 3 : kind.Contains('s') ? first + 5 : root + Degree(degree + 2) + flat;
        int fifth = kind.Contains('M') || kind.Contains('m') ? first + 7 : root + Degree(degree + 4) + flat;
        return kind.Contains('7') ? [first, third, fifth, first + 10] : [first, third, fifth];
    }

    private int Degree(int step) => scale[step % 7] + step / 7 * 12;

    private void Set(string name, string value)
    {
        switch (name)
        {
            case "tempo": Tempo = Number(value); break;
            case "swing": Swing = Number(value); break;
            case "beats": Beats = (int)Number(value); break;
            case "form": form = value.Split(' ', StringSplitOptions.RemoveEmptyEntries); break;
            case "key":
                root = (int)Number(value.Split(' ')[0]);
                scale = value.EndsWith("minor", StringComparison.Ordinal) ? minor : major;
                break;
            default: throw new FormatException($"There is no setting \"{name}\".");
        }
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
