using System.Reflection;
using System.Runtime.CompilerServices;

namespace Drumroad.Engine.Platform;

/// <summary>The runtime compiles a method in the frame that first calls it, unless the game was published with that done.</summary>
public static class Code
{
    private const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Compiles the methods of types on a thread of its own. None of them runs.</summary>
    public static Task CompileAhead(IEnumerable<Type> types) => Task.Factory.StartNew(() =>
    {
        foreach (var type in types.Where(type => !type.ContainsGenericParameters))
            foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
                if (!method.ContainsGenericParameters && method.GetMethodBody() is not null) Compile(method.MethodHandle);
    }, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);

    private static void Compile(RuntimeMethodHandle method)
    {
        // A virtual method is passed over until it has an address: every override, and the body of every iterator.
        method.GetFunctionPointer();
        RuntimeHelpers.PrepareMethod(method);
    }
}
