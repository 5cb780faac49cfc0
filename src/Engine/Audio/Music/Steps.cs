namespace Drumroad.Engine.Audio.Music;

/// <summary>A sign of a line with its place and length in bars.</summary>
internal readonly record struct Step(float Start, float Length, string Sign);

/// <summary>
/// Reads a line of music. "|" parts the bars; the signs of a bar share its time evenly; signs in brackets share the time of one.
/// "-" holds the sign before, "." is a rest: <c>1 - 3 [5 6] | 5 . . .</c>
/// </summary>
internal static class Steps
{
    public static (List<Step> Steps, int Bars) Read(string line)
    {
        var steps = new List<Step>();
        var bars = line.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        for (int bar = 0; bar < bars.Length; bar++)
        {
            var signs = new Queue<string>(bars[bar].Replace("[", "[ ").Replace("]", " ]").Split(' ', StringSplitOptions.RemoveEmptyEntries));
            Share(Group(signs), bar, 1, steps);
        }
        return (steps, bars.Length);
    }

    private static List<object> Group(Queue<string> signs)
    {
        var group = new List<object>();
        while (signs.TryDequeue(out var sign) && sign != "]") group.Add(sign == "[" ? Group(signs) : sign);
        return group;
    }

    private static void Share(List<object> group, float start, float length, List<Step> steps)
    {
        float part = length / group.Count;
        for (int i = 0; i < group.Count; i++)
        {
            float at = start + i * part;
            switch (group[i])
            {
                case List<object> inner: Share(inner, at, part, steps); break;
                case "-" when steps.Count > 0: steps[^1] = steps[^1] with { Length = steps[^1].Length + part }; break;
                case string sign: steps.Add(new(at, part, sign)); break;
            }
        }
    }
}
