using System.Globalization;

namespace Tolvane.Merrowdale.Template;

/// <summary>
/// Base class of everything that runs for a limited time, such as festivals, races and seasons. Start and end are Unix seconds, both
/// inclusive.
/// </summary>
public abstract class ScheduledDef
{
    public string id = "";
    public long startAt;
    public long endAt;

    /// <summary>Bit mask of the player groups that take part. 0 means all players, except for races, where it means none.</summary>
    public int grpFlags;

    /// <summary>Seconds from one start to the next; 0 for an event that runs once.</summary>
    public long repeatSec;

    /// <summary>UTC offset of the date in the id.</summary>
    private readonly TimeSpan offset;

    protected ScheduledDef() { }

    protected ScheduledDef(DateTimeOffset start, DateTimeOffset end) =>
        (startAt, endAt, offset) = (start.ToUnixTimeSeconds(), end.ToUnixTimeSeconds(), start.Offset);

    private DateTimeOffset Start => DateTimeOffset.FromUnixTimeSeconds(startAt).ToOffset(offset);

    public bool IsActive() => IsActiveAt(ServerTime.Unix);

    public bool IsActiveAt(long unixSeconds) => startAt <= unixSeconds && unixSeconds <= endAt;

    /// <summary>Returns a copy of the event that starts and ends this many seconds later.</summary>
    internal virtual ScheduledDef Later(long seconds)
    {
        var copy = (ScheduledDef)MemberwiseClone();
        copy.startAt += seconds;
        copy.endAt += seconds;
        copy.RenewId();
        return copy;
    }

    /// <summary>Returns a copy of this event, moved to the date in the id; null if the id belongs to another event.</summary>
    internal ScheduledDef? On(string id)
    {
        if (ReadStart(id) is not { } start)
            return null;
        ScheduledDef then = Later(start - startAt);
        then.ReadDetails(id);
        then.RenewId();
        return then.id == id ? then : null;
    }

    internal void RenewId() => id = CreateId();

    /// <summary>Creates the ID. Saves store and compare it, so its format must not change.</summary>
    protected abstract string CreateId();

    /// <summary>
    /// Returns when the event with this id starts: on the date in the id, at the same time of day as this one. Null for an id of another
    /// form.
    /// </summary>
    protected virtual long? ReadStart(string id) =>
        id.LastIndexOf("_Y", StringComparison.Ordinal) is > 0 and var day
            && DateTime.TryParseExact(id[day..], "'_Y'yyyy'_M'M'_D'd", CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime date)
            ? startAt + (long)(date - Start.Date).TotalSeconds : null;

    /// <summary>Reads the parts of an ID other than name and date.</summary>
    protected virtual void ReadDetails(string id) { }

    protected string DatedId(object name) => $"{name}_Y{Start.Year}_M{Start.Month}_D{Start.Day}";
}
