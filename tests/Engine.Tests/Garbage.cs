namespace Merrowdale.Tests;

internal static class Garbage
{
    private const int Runs = 5;

    /// <summary>
    /// Returns how many bytes an operation allocates. This is the lowest count of several runs: a garbage collection started by another
    /// thread can add the unused rest of this thread's allocation buffer to a count.
    /// </summary>
    internal static long Of(Action operation)
    {
        long least = long.MaxValue;
        for (int run = 0; run < Runs; run++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            operation();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
