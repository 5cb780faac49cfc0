using System.Runtime.InteropServices;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Gpu;
using SkiaSharp;

namespace Drumroad.Engine.Platform;

public static class Memory
{
    private delegate int Trimmer(nuint spare);

    /// <summary>The GNU C library keeps what was freed until it is told otherwise; other systems have no such call.</summary>
    private static readonly Trimmer? trim =
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out nint found)
            ? Marshal.GetDelegateForFunctionPointer<Trimmer>(found)
            : null;

    /// <summary>Gives all that is unused back to the system, the card's share too. It takes some frames' time.</summary>
    public static void Tidy()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        if (Renderer.Current is null) return;
        GC.WaitForPendingFinalizers();
        Waste.Empty();
        SKGraphics.PurgeResourceCache();
        trim?.Invoke(0);
    }
}
