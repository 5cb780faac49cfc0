using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Drumroad.Game.Tests;

/// <summary>The game's folders share one project, so no compiler keeps their arrows pointing one way.</summary>
public class ArrowTests
{
    [Theory]
    [InlineData("Art", "App|Battle|House|Ui")]
    [InlineData("App", "Battle|House|Ui")]
    [InlineData("Battle", "House|Ui")]
    [InlineData("House", "Ui")]
    public void A_folder_knows_nothing_above_it(string folder, string above)
    {
        // A using line, or a name written with its folder.
        var reach = new Regex($@"Drumroad\.Game\.({above})\b|(?<![\w.""])({above})\.[A-Z]\w*\.[A-Z]");
        var files = Directory.GetFiles(Path.Combine(Sources(), folder), "*.cs", SearchOption.AllDirectories);

        Assert.NotEmpty(files);
        Assert.Empty(files.Where(file => reach.IsMatch(File.ReadAllText(file))).Select(Path.GetFileName));
    }

    private static string Sources([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../../src/Game");
}
