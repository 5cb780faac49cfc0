using System.Reflection;
using Xunit.v3;

[assembly: Drumroad.Tests.NoFaults]

namespace Drumroad.Tests;

/// <summary>Fails every test during which a fault was logged. A test that wants one takes it with <see cref="Log.TakeFaults"/>.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class NoFaultsAttribute : BeforeAfterTestAttribute
{
    public override void After(MethodInfo methodUnderTest, IXunitTest test)
    {
        if (Log.TakeFaults() is [_, ..] faults) Assert.Fail("Faults were logged:\n" + string.Join('\n', faults));
    }
}
