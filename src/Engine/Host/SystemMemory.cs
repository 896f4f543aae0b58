using System.Runtime.InteropServices;

namespace Lantern;

/// <summary>What the program holds of the computer's memory.</summary>
public static partial class SystemMemory
{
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

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int TrimHeap(nuint keep);
}
