using System.Runtime.InteropServices;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Graphics.Gpu;
using SkiaSharp;

namespace Drumroad.Engine.Platform;

/// <summary>Gives memory back to the system. The GNU C library keeps what was freed until it is told otherwise; others need no telling.</summary>
public static unsafe class Memory
{
    private const int TrimThreshold = -1, MapThreshold = -3;
    private const int LargeBlock = 1 << 20, MostSpare = 32 << 20;
    /// <summary>Bytes of unpacked icons that may stay. The atlas has them once they are painted.</summary>
    private const int MostUnpacked = 4 << 20;

    private static readonly delegate* unmanaged<nuint, int> trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");
    private static readonly delegate* unmanaged<int, int, int> tune = (delegate* unmanaged<int, int, int>)Find("mallopt");

    /// <summary>
    /// Left to itself, the library would keep room for the largest picture ever painted in the heap of every worker thread.
    /// What a software driver takes and frees in every frame has to stay, though: to get it anew would double the frame's time.
    /// </summary>
    internal static void KeepLean()
    {
        SKGraphics.SetResourceCacheTotalByteLimit(MostUnpacked);
        if (tune is null) return;
        tune(MapThreshold, LargeBlock);
        tune(TrimThreshold, MostSpare);
    }

    /// <summary>Frees all that is unused, on the card too. It takes some frames' time.</summary>
    public static void Tidy()
    {
        Atlas.EmptyPool();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        if (Renderer.Current is null) return;
        GC.WaitForPendingFinalizers();
        Waste.Empty();
        SKGraphics.PurgeResourceCache();
        if (trim is not null) trim(0);
    }

    private static nint Find(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), name, out nint found) ? found : 0;
}
