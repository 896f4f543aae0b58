namespace Tolvane.Merrowdale;

/// <summary>
/// Recognizes times in a save that were stored while the computer's date was far ahead. On another computer, whatever waits for them would
/// stand still until then.
/// </summary>
internal static class StoredTime
{
    /// <summary>By how many seconds the game time of two computers can differ without an error.</summary>
    private const double ToleranceSec = 86400;

    /// <summary>Whether a stored Unix time is further ahead than the longest wait for it can be.</summary>
    internal static bool IsWrong(double unix, double longestWaitSec = 0) => unix > ServerTime.Unix + longestWaitSec + ToleranceSec;
}
