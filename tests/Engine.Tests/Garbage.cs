namespace Merrowdale.Tests;

internal static class Garbage
{
    private const int Runs = 5;

    /// <summary>
    /// The bytes that an operation allocates: the least of several runs, since a garbage collection started by another thread adds the
    /// unused rest of this thread's allocation buffer to the count.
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
