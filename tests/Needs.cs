namespace Drumroad.Tests;

/// <summary>What a machine may lack: without it the rest of a test is skipped, and says why.</summary>
internal static class Needs
{
    public static void Font(Writing writing) => Assert.SkipUnless(Fonts.CanShow(writing), $"No font here has all letters of {writing}.");
}
