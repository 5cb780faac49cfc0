using Drumroad.Basics.Storage;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Tests.Storage;

/// <summary>Started by a test as a process of its own: writes without end and prints each count that is safe.</summary>
internal static class Writer
{
    public const string Command = "write";

    public static void Run(string folder)
    {
        Stores.MoveTo(folder);
        var world = new World();
        Stores.Serve(world);
        for (int count = Stores.SaveFile.GetInt("count") + 1; ; count++)
        {
            Stores.SaveFile.SetInt("count", count);
            Stores.SaveFile.SetText("text", Text(count));
            world.Step();
            if (count % 3 == 0 && Stores.Flush()) Console.WriteLine(count);
        }
    }

    public static string Text(int count) => new((char)('a' + count % 26), 1000 + count % 7 * 10_000);
}
