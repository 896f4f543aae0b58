namespace Tolvane.Merrowdale.Template;

/// <summary>Something that runs for a while. Both ends, in Unix seconds, belong to it.</summary>
public abstract class ScheduledDef
{
    public string id = "";
    public long startAt;
    public long endAt;

    /// <summary>Groups of players that this is for; 0 names none.</summary>
    public int grpFlags;

    public bool IsActive() => IsActiveAt(ServerTime.Unix);

    public bool IsActiveAt(long unixSeconds) => startAt <= unixSeconds && unixSeconds <= endAt;
}

/// <summary>The calendar of one kind of event.</summary>
public abstract class ScheduleModel<T> : ListDataModel<T> where T : ScheduledDef
{
    private Dictionary<string, T>? dataById;
    private T? active;
    private List<T>? validList;

    /// <summary>Those that are meant for this player.</summary>
    protected IReadOnlyList<T> ValidList => validList ??= FindAll(IsForPlayer);

    public T? GetById(string? id) => id == null ? null : (dataById ??= All.ToDictionary(static d => d.id)).GetValueOrDefault(id);

    /// <summary>What runs now. Where two overlap, the one found first goes on to its end.</summary>
    public T? GetActive()
    {
        long now = ServerTime.Unix;
        if (active?.IsActiveAt(now) == true)
            return active;
        active = null;
        foreach (T def in ValidList)
            if (def.IsActiveAt(now))
                return active = def;
        return null;
    }

    public T? GetNextUpcoming()
    {
        long now = ServerTime.Unix;
        return ValidList.FirstOrDefault(d => d.startAt > now);
    }

    protected virtual bool IsForPlayer(T def) => true;

    protected static int PlayerGroups(string hook) => Hook.Named("Tolvane.Util.Config.ConfigUtilExt", hook).Ask(0);
}
