using System.Runtime.InteropServices;
using Drossmere.Engine.Graphics.Device;
using SkiaSharp;

namespace Drossmere.Engine.Window;

/// <summary>
/// Gives memory back that only loading needed. The runtime and the C library would keep it for as long as the system has
/// some left; other programs want it too.
/// </summary>
internal sealed partial class MemorySweeper
{
    private const double SecondsBetweenLooks = 3;

    /// <summary>So much may lie idle; loading a level leaves far more.</summary>
    private const long Idle = 10 << 20;

    /// <summary>The same for what libraries and drivers gave back to the C library, which costs less to sweep.</summary>
    private const int IdleOutside = 3 << 20;

    /// <summary>What loading leaves in its last moments is swept a little later, until so little comes up.</summary>
    private const long Little = 6 << 20;
    private const double SecondsBetweenSweeps = 9;

    private long used;
    private long held;
    private int spare;
    private double lastLook;
    private double nextSweep = double.PositiveInfinity;

    public MemorySweeper()
    {
        // Pictures are painted once, into the atlas; there is no use in keeping them unpacked.
        SKGraphics.SetResourceCacheTotalByteLimit(4 << 20);
        if (OperatingSystem.IsLinux())
        {
            // Pictures come and go; the C library would learn from that to keep their memory. It also would give each thread a heap.
            // What drawing takes and gives back in every frame may stay.
            const int mostSpare = -1, smallestOwnMapping = -3, mostHeaps = -8;
            Guard.Run(this, static () => _ = SetHeapOption(mostSpare, 8 << 20) + SetHeapOption(smallestOwnMapping, 1 << 20) + SetHeapOption(mostHeaps, 2));
        }
    }

    /// <summary>What the runtime has taken from the system for objects, with the gaps between them.</summary>
    private static long Held => GC.GetGCMemoryInfo().TotalCommittedBytes;

    public void Look(double now)
    {
        if (now < lastLook + SecondsBetweenLooks)
        {
            return;
        }

        lastLook = now;
        var size = GC.GetTotalMemory(false);
        var isDue = now > nextSweep;
        if (isDue || size > used + Idle || Held > held + Idle)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            (used, held) = (GC.GetTotalMemory(false), Held);
            nextSweep = isDue && size - used < Little ? double.PositiveInfinity : now + SecondsBetweenSweeps;
        }

        if (OperatingSystem.IsLinux())
        {
            Guard.Run(this, LookOutside);
        }
    }

    /// <summary>What was swept stays spare in the library's books, so only what has come up since counts.</summary>
    private void LookOutside()
    {
        SoftwareDriver.PutCompilerAway();
        spare = Math.Min(spare, GetHeapUse().Spare);
        if (GetHeapUse().Spare > spare + IdleOutside)
        {
            _ = TrimHeap(0);
            spare = GetHeapUse().Spare;
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetHeapOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int TrimHeap(nint keep);

    [LibraryImport("libc", EntryPoint = "mallinfo")]
    private static partial HeapUse GetHeapUse();

    /// <summary>The C library's books, in bytes.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 40)]
    private readonly struct HeapUse
    {
        [field: FieldOffset(32)]
        public int Spare { get; }
    }
}
