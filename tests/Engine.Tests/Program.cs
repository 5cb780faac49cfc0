using Drumroad.Engine.Tests.Storage;
using Xunit.MicrosoftTestingPlatform;

namespace Drumroad.Engine.Tests;

internal static class Program
{
    /// <summary>Runs the tests, or the writer that one of them starts.</summary>
    private static Task<int> Main(string[] arguments)
    {
        if (arguments is [Writer.Command, var folder]) Writer.Run(folder);
        return TestPlatformTestFramework.RunAsync(arguments, SelfRegisteredExtensions.AddSelfRegisteredExtensions);
    }
}
