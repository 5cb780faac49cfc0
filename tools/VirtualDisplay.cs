using System.Diagnostics;

namespace Drumroad.Tools;

/// <summary>Lets a tool draw where there is no desktop.</summary>
internal static class VirtualDisplay
{
    /// <summary>What starts this program.</summary>
    public static string[] OwnCommand => Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet"
        ? [Environment.ProcessPath!, Environment.GetCommandLineArgs()[0]]
        : [Environment.ProcessPath!];

    /// <summary>Starts this program again under a display of its own and answers with its exit code.</summary>
    public static int Rerun(string[] args)
    {
        var start = new ProcessStartInfo("xvfb-run", ["-a", "-s", "-screen 0 1280x1280x24", .. OwnCommand, .. args]);
        try
        {
            using var process = Process.Start(start)!;
            process.WaitForExit();
            return process.ExitCode;
        }
        catch (System.ComponentModel.Win32Exception)
        {
            Console.Error.WriteLine("There is no desktop, and xvfb-run, which makes one, is not installed.");
            return 1;
        }
    }
}
