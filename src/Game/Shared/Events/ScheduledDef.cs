using System.Globalization;

namespace Tolvane.Merrowdale.Template;

/// <summary>Something that runs for a while. Both ends, in Unix seconds, belong to it.</summary>
public abstract class ScheduledDef
{
    public string id = "";
    public long startAt;
    public long endAt;

    /// <summary>Groups of players that this is for; 0 names none.</summary>
    public int grpFlags;

    /// <summary>After so many seconds the event comes again, for ever; 0 for an event that runs once.</summary>
    public long repeatSec;

    /// <summary>The place whose calendar the id follows.</summary>
    private readonly TimeSpan offset;

    protected ScheduledDef() { }

    protected ScheduledDef(DateTimeOffset start, DateTimeOffset end) =>
        (startAt, endAt, offset) = (start.ToUnixTimeSeconds(), end.ToUnixTimeSeconds(), start.Offset);

    private DateTimeOffset Start => DateTimeOffset.FromUnixTimeSeconds(startAt).ToOffset(offset);

    public bool IsActive() => IsActiveAt(ServerTime.Unix);

    public bool IsActiveAt(long unixSeconds) => startAt <= unixSeconds && unixSeconds <= endAt;

    /// <summary>The same event at another time.</summary>
    internal virtual ScheduledDef Later(long seconds)
    {
        var copy = (ScheduledDef)MemberwiseClone();
        copy.startAt += seconds;
        copy.endAt += seconds;
        copy.RenewId();
        return copy;
    }

    /// <summary>This event on the day that an id names; none where the id is another's.</summary>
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

    /// <summary>Saves keep ids and compare them whole.</summary>
    protected abstract string CreateId();

    /// <summary>When an event with this id begins: on the day that it names, at the hour when this one does.</summary>
    protected virtual long? ReadStart(string id) =>
        id.LastIndexOf("_Y", StringComparison.Ordinal) is > 0 and var day
            && DateTime.TryParseExact(id[day..], "'_Y'yyyy'_M'M'_D'd", CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime date)
            ? startAt + (long)(date - Start.Date).TotalSeconds : null;

    /// <summary>Takes over what an id says beside event and day.</summary>
    protected virtual void ReadDetails(string id) { }

    protected string DatedId(object name) => $"{name}_Y{Start.Year}_M{Start.Month}_D{Start.Day}";
}
