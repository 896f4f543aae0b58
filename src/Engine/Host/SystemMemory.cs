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
    /// Gives memory that is no longer needed after loading back to the system. This takes a moment, so it is called behind loading screens.
    /// </summary>
    public static void ReleaseUnused()
    {
        Sounds.PlayThrough(static () => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true));
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            // The C library would otherwise keep freed memory, such as that of pixels and of the software renderer.
            TrimHeap(0);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // A C library without malloc_trim decides by itself when to return memory.
        }
    }

    /// <summary>
    /// Makes the C library return large blocks, such as atlas pages, to the system as soon as they are freed; by default it may keep them
    /// for reuse. Small blocks are still kept: on systems with huge pages, requesting them again in each frame would take some
    /// milliseconds.
    /// </summary>
    public static void ReturnLargeBlocks()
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
            // Not every C library has these options.
        }
    }

    /// <summary>
    /// Allocates a large block that the caller fills completely; free it with <see cref="NativeMemory.AlignedFree"/>. On Linux it uses huge
    /// pages: the system assigns normal pages one by one as they are written, which takes longer than reading a texture.
    /// </summary>
    internal static unsafe void* AllocateLarge(int length)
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
