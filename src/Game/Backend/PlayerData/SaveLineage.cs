using System.Globalization;

namespace Tolvane;

/// <summary>
/// Version vector that tells which of two saves is newer. A run lasts from opening a save until closing it. Its writes are numbered, and
/// the vector has the last number of each run. Income alone adds no write, so leaving the game open doesn't make a save newer. Older
/// versions of the game also read it in newer saves, so its format must never change.
/// </summary>
public class SaveLineage
{
    /// <summary>
    /// Maximum length of <see cref="writes"/>, which has one entry for each run of the game: enough for some months. If a device doesn't
    /// sync while others add more than that, it can't tell which save is newer, and the player has to choose.
    /// </summary>
    private const int KeptRuns = 500;

    private const char Separator = '/';

    /// <summary>The last write of each run of the game, as "run ID/number". The latest write is at the end.</summary>
    public List<string> writes = [];

    /// <summary>Checksum of the save at its latest write, see <see cref="PlayedChecksum"/>.</summary>
    public ulong mark;

    /// <summary>Time of the player's last change.</summary>
    public DateTimeOffset tendedAt;

    internal string? Last => writes is [.., var last] ? last : null;

    /// <summary>ID of the run that made the latest write.</summary>
    internal string? LastRun => Last?.Split(Separator)[0];

    internal static string NewRun() => Guid.NewGuid().ToString("N")[..12];

    /// <summary>Adds a write ID if the player has changed something since the last write. Returns false if not.</summary>
    internal bool AddWrite(string run, ulong newChecksum, DateTimeOffset at)
    {
        if (newChecksum == mark && writes.Count > 0)
            return false;
        int number = NumberOf(run) + 1;
        writes.RemoveAll(w => IsBy(run, w));
        writes.Add($"{run}{Separator}{number}");
        if (writes.Count > KeptRuns)
            writes.RemoveAt(0);
        (mark, tendedAt) = (newChecksum, at);
        return true;
    }

    /// <summary>
    /// Whether the other save contains everything played in this one. Equal checksums count as equal saves, so that the player isn't asked
    /// to choose between them.
    /// </summary>
    internal bool IsPartOf(SaveLineage other) => Last is not { } last || other.Has(last) || mark == other.mark;

    /// <summary>
    /// Adds the other save's write IDs, so that this save counts as based on it and may overwrite it. Called when the player has chosen
    /// this save.
    /// </summary>
    internal void Replace(SaveLineage other) => writes = [.. other.writes.Where(w => !Has(w)), .. writes];

    private bool Has(string write) =>
        write.Split(Separator) is [var by, var number] && NumberOf(by) >= int.Parse(number, CultureInfo.InvariantCulture);

    private int NumberOf(string by) =>
        writes.Find(w => IsBy(by, w)) is { } last ? int.Parse(last.AsSpan(by.Length + 1), CultureInfo.InvariantCulture) : 0;

    private static bool IsBy(string run, string write) =>
        write.Length > run.Length && write[run.Length] == Separator && write.StartsWith(run, StringComparison.Ordinal);
}
