using System.Collections.Concurrent;

namespace Drumroad.Engine;

/// <summary>What a developer needs to know about a game on another machine. Any thread may write.</summary>
public static class Log
{
    private static readonly ConcurrentDictionary<string, bool> faults = new();

    /// <summary>Every fault so far, each once. Tests and tools fail on any.</summary>
    public static IReadOnlyCollection<string> Faults => [.. faults.Keys];

    /// <summary>A fact, or trouble that is not the game's own mistake: the card's name, a full disk.</summary>
    public static void Note(string text) => Console.Error.WriteLine(text);

    /// <summary>A mistake of the game that it plays on after, such as a name that finds nothing. The same text counts once.</summary>
    public static void Fault(string text)
    {
        if (faults.TryAdd(text, true)) Note("Fault: " + text);
    }

    public static void ForgetFaults() => faults.Clear();
}
