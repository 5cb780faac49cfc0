using System.Runtime.InteropServices;

namespace Drumroad.Engine.Platform;

/// <summary>The language and country that the computer is set to, such as "de-AT"; empty where it names none. A test may set another.</summary>
public static class SystemLocale
{
    private const int LongestName = 85;

    public static string Name { get; set; } = Read();

    public static string Language => Name.Split('-')[0];
    public static string Country => Name.Split('-') is [_, .., { Length: 2 } country] ? country : "";

    private static string Read()
    {
        if (OperatingSystem.IsWindows())
        {
            var name = new char[LongestName];
            return new(name, 0, Math.Max(0, GetUserDefaultLocaleName(name, name.Length) - 1));
        }
        foreach (string variable in (string[])["LC_ALL", "LC_MESSAGES", "LANG"])
        {
            if (Environment.GetEnvironmentVariable(variable) is not { Length: > 0 } given) continue;
            string name = given.Split('.', '@')[0];
            return name is "C" or "POSIX" ? "" : name.Replace('_', '-');
        }
        return "";
    }

    [DllImport("kernel32.dll", CharSet = CharSet.Unicode)]
    private static extern int GetUserDefaultLocaleName([Out] char[] name, int length);
}
