using System.Runtime.InteropServices;

namespace Lantern;

/// <summary>Controls how much of the computer's memory the program keeps.</summary>
public static partial class SystemMemory
{
    /// <summary>Options of <c>mallopt</c> (M_TRIM_THRESHOLD, M_MMAP_THRESHOLD, M_ARENA_MAX) and <c>madvise</c> (MADV_HUGEPAGE).</summary>
    private const int MostFree = -1, LargestKept = -3, MostHeaps = -8, InLargePages = 14;

    /// <summary>The size of a huge page in bytes.</summary>
    private const int LargePage = 2 << 20;

    /// <summary>
    /// Returns memory that loading no longer needs to the system. It takes a moment, so it is called behind loading screens.
    /// </summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            // The C library would otherwise keep freed memory, such as that of pixels and of the software renderer.
            TrimHeap(0);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries return memory by themselves.
        }
    }

    /// <summary>
    /// Makes the C library allocate each large block separately, so that it goes back to the system as soon as it is freed. By default the
    /// library would keep ever larger ones, and atlas pages are the largest. Small blocks stay with the library: requesting them again in
    /// each frame would take some milliseconds where the system gives memory in huge pages.
    /// </summary>
    public static void KeepNothingLarge()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetHeapOption(LargestKept, 1 << 20);
            SetHeapOption(MostFree, 8 << 20);
            // Each thread would otherwise get a heap of its own, which keeps what was freed in it.
            SetHeapOption(MostHeaps, 2);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries lack these options.
        }
    }

    /// <summary>
    /// Allocates a large block that is filled at once; free it with <see cref="NativeMemory.AlignedFree"/>. On Linux it is made of huge
    /// pages: the usual small ones are only assigned when they are first written, and for a texture that takes longer than reading it.
    /// </summary>
    internal static unsafe void* Take(int length)
    {
        if (length < LargePage || !OperatingSystem.IsLinux())
            return NativeMemory.AlignedAlloc((nuint)length, (nuint)sizeof(nint));
        void* taken = NativeMemory.AlignedAlloc((nuint)length, LargePage);
        Advise(taken, (nuint)length, InLargePages);
        return taken;
    }

    [LibraryImport("libc.so.6", EntryPoint = "madvise")]
    private static unsafe partial int Advise(void* start, nuint length, int advice);

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int TrimHeap(nuint keep);

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetHeapOption(int option, int value);
}
