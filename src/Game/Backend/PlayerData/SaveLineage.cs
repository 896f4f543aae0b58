using System.Globalization;

namespace Tolvane;

/// <summary>
/// Which writes a garden has grown out of, whichever computers and backends they went to. Each run of the game numbers its own, and they
/// build on one another: the last one of a run says all.
/// </summary>
public class SaveLineage
{
    /// <summary>Who comes back to a computer or a backend after so many starts elsewhere is asked which garden to open: some months' worth.</summary>
    private const int KeptRuns = 500;

    private const char Separator = '/';

    /// <summary>As "run/number", the latest last.</summary>
    public List<string> writes = [];

    /// <summary>Who has tended the garden since.</summary>
    public string run = "";

    /// <summary>What it was like at its last write (<see cref="IncomeMark"/>).</summary>
    public ulong mark;

    internal static string NewRun() => Guid.NewGuid().ToString("N")[..12];

    /// <summary>What is sent now has a name of its own, unless nobody has tended the garden since the last one.</summary>
    internal void Write(string by, ulong newMark)
    {
        if (newMark == mark && writes.Count > 0)
            return;
        int number = NumberOf(by) + 1;
        writes.RemoveAll(w => IsBy(by, w));
        writes.Add($"{by}{Separator}{number}");
        if (writes.Count > KeptRuns)
            writes.RemoveAt(0);
        mark = newMark;
    }

    /// <summary>Whether another state has everything that was played in this one, which is like <paramref name="markNow"/>.</summary>
    internal bool IsPartOf(SaveLineage other, ulong markNow) =>
        markNow == other.mark
        // Who wrote again after this was saved has sent this, too.
        || other.NumberOf(run) > NumberOf(run)
        || markNow == mark && writes is [.., var last] && other.Has(last);

    /// <summary>The player has seen the other state and decided for this one.</summary>
    internal void Replace(SaveLineage other) => writes = [.. other.writes.Where(w => !Has(w)), .. writes];

    private bool Has(string write) => write.Split(Separator) is [var by, var number] && NumberOf(by) >= int.Parse(number, CultureInfo.InvariantCulture);

    private int NumberOf(string by) => writes.Find(w => IsBy(by, w)) is { } last ? int.Parse(last.AsSpan(by.Length + 1), CultureInfo.InvariantCulture) : 0;

    private static bool IsBy(string run, string write) => write.Length > run.Length && write[run.Length] == Separator && write.StartsWith(run, StringComparison.Ordinal);
}
