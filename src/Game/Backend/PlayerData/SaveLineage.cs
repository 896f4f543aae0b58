using System.Globalization;

namespace Tolvane;

/// <summary>
/// Which saves a garden has grown out of, whichever computers and backends they went to. Each run of the game numbers those in which
/// somebody has done something, and they build on one another: the last one of a run says all. A garden that has only earned since keeps
/// its name, and gives way to any that knows it.
/// </summary>
public class SaveLineage
{
    /// <summary>
    /// Who comes back to a computer or a backend after so many starts elsewhere is asked which garden to open: some months' worth.
    /// </summary>
    private const int KeptRuns = 500;

    private const char Separator = '/';

    /// <summary>As "run/number", the latest last.</summary>
    public List<string> writes = [];

    /// <summary>What it was like when it got its latest name (<see cref="IncomeMark"/>).</summary>
    public ulong mark;

    /// <summary>When somebody last did something in it.</summary>
    public DateTimeOffset tendedAt;

    internal string? Last => writes is [.., var last] ? last : null;

    internal static string NewRun() => Guid.NewGuid().ToString("N")[..12];

    /// <summary>Somebody was there: what has changed gets a name of its own. False where nothing has.</summary>
    internal bool Tend(string run, ulong newMark, DateTimeOffset at)
    {
        if (newMark == mark && writes.Count > 0)
            return false;
        int number = NumberOf(run) + 1;
        writes.RemoveAll(w => IsBy(run, w));
        writes.Add($"{run}{Separator}{number}");
        if (writes.Count > KeptRuns)
            writes.RemoveAt(0);
        (mark, tendedAt) = (newMark, at);
        return true;
    }

    /// <summary>
    /// Whether another state has everything that was played in this one. So has one in which the same was done: two computers that only
    /// looked at the map have nothing to choose from.
    /// </summary>
    internal bool IsPartOf(SaveLineage other) => Last is not { } last || other.Has(last) || mark == other.mark;

    /// <summary>The player has seen the other state and decided for this one.</summary>
    internal void Replace(SaveLineage other) => writes = [.. other.writes.Where(w => !Has(w)), .. writes];

    private bool Has(string write) =>
        write.Split(Separator) is [var by, var number] && NumberOf(by) >= int.Parse(number, CultureInfo.InvariantCulture);

    private int NumberOf(string by) =>
        writes.Find(w => IsBy(by, w)) is { } last ? int.Parse(last.AsSpan(by.Length + 1), CultureInfo.InvariantCulture) : 0;

    private static bool IsBy(string run, string write) =>
        write.Length > run.Length && write[run.Length] == Separator && write.StartsWith(run, StringComparison.Ordinal);
}
