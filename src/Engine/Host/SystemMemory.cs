using System.Runtime.InteropServices;

namespace Lantern;

/// <summary>What the program holds of the computer's memory.</summary>
public static partial class SystemMemory
{
    /// <summary>The options' numbers in the C library.</summary>
    private const int MostFree = -1, LargestKept = -3, MostHeaps = -8, InLargePages = 14;

    /// <summary>What processors take as one page when asked to.</summary>
    private const int LargePage = 2 << 20;

    /// <summary>Gives back what loading has left behind. Takes a moment, so it is for loading screens.</summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            // Freed pixels and pictures of the software renderer would stay with the C library for good.
            TrimHeap(0);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries give back by themselves.
        }
    }

    /// <summary>
    /// Lets the C library ask the system for each large piece by itself, so that it goes back the moment it is free. Left alone, the
    /// library keeps ever larger ones, and pages of pictures are the largest there are. What is small comes and goes with each frame, and
    /// stays: taking it from the system anew costs a frame some milliseconds where memory is given in large pages.
    /// </summary>
    public static void KeepNothingLarge()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetHeapOption(LargestKept, 1 << 20);
            SetHeapOption(MostFree, 8 << 20);
            // Each thread would get one of its own, and keep what it has freed there.
            SetHeapOption(MostHeaps, 2);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // As above.
        }
    }

    /// <summary>
    /// Memory for something large that is filled at once, freed with <see cref="NativeMemory.AlignedFree"/>. Linux gives memory a few
    /// thousand bytes at a time, when they are first written; for pictures that takes longer than reading them does.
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
