using Microsoft.Win32;
using static SDL.SDL3;

namespace Drumroad.Engine.Platform;

/// <summary>The language and country that the computer is set to, such as "de-AT"; empty where it names none. A test may set another.</summary>
public static unsafe class SystemLocale
{
    public static string Name { get; set; } = Read();

    public static string Language => Name.Split('-')[0];
    public static string Country => Name.Split('-') is [_, .., { Length: 2 } country] ? country : "";

    private static string Read()
    {
        // On Linux these come before the variables that SDL reads.
        foreach (string variable in (string[])["LC_ALL", "LC_MESSAGES"])
            if (Environment.GetEnvironmentVariable(variable) is { Length: > 0 } given) return given.Split('.', '@')[0].Replace('_', '-');

        // What the player reads, the best first.
        using var locales = SDL_GetPreferredLocales();
        if (locales is not { Count: > 0 }) return "";
        var places = Enumerable.Range(0, locales.Count).Select(i => PtrToStringUTF8(locales[i].country)).ToArray();
        // Windows knows the country apart from the languages: many read English elsewhere.
        string? home = OperatingSystem.IsWindows() ? Registry.GetValue(@"HKEY_CURRENT_USER\Control Panel\International\Geo", "Name", null) as string : null;
        // In place of a country stands a script at times, or a part of the world. Then another of the languages tells it.
        string? country = places.Prepend(home).FirstOrDefault(place => place is { Length: 2 });
        return string.Join('-', new[] { PtrToStringUTF8(locales[0].language), places[0], country }.OfType<string>().Distinct());
    }
}
