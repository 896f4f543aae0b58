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

    protected ScheduledDef(DateTimeOffset start, DateTimeOffset end) => (startAt, endAt, offset) = (start.ToUnixTimeSeconds(), end.ToUnixTimeSeconds(), start.Offset);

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

    internal void RenewId() => id = CreateId();

    /// <summary>Saves keep ids and compare them whole.</summary>
    protected abstract string CreateId();

    protected string DatedId(object name)
    {
        DateTimeOffset start = DateTimeOffset.FromUnixTimeSeconds(startAt).ToOffset(offset);
        return $"{name}_Y{start.Year}_M{start.Month}_D{start.Day}";
    }
}
