using System.Diagnostics;

namespace Drumroad.Benchmark;

/// <summary>One thing to measure.</summary>
internal sealed record Figure(string What, string Target, Func<string> Measure)
{
    public static void Print(string what, string measured, string target) => Console.WriteLine($"{what,-46}{measured,-16}{target}");

    /// <summary>Prints a figure beside the most that it may be, and the verdict.</summary>
    public static void Judge(string what, double measured, double most, string unit) =>
        Print(what, $"{measured:0} {unit}", $"{$"{most:0} {unit}",-12}{(measured <= most ? "met" : "MISSED")}");
}

internal static class Clock
{
    /// <summary>The time of a single run, for what happens once.</summary>
    public static string Once(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return $"{Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms";
    }

    /// <summary>The middle time of many runs after some to warm up.</summary>
    /// <param name="prepare">Runs before each, and does not count.</param>
    public static string Typical(int runs, Action work, Action? prepare = null)
    {
        var times = new double[runs];
        for (int i = -runs / 2; i < runs; i++)
        {
            prepare?.Invoke();
            long start = Stopwatch.GetTimestamp();
            work();
            if (i >= 0) times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return $"{times[runs / 2]:0.00} ms";
    }
}
