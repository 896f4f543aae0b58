namespace Tolvane.Merrowdale.Template;

/// <summary>The calendar of one kind of event. Events that repeat keep a game that is never updated from running dry.</summary>
public abstract class ScheduleModel<T> : ListDataModel<T> where T : ScheduledDef
{
    private long coveredUntil = long.MaxValue;
    private Dictionary<string, T>? dataById;
    private List<T>? cachedValidList;
    private T? active;

    /// <summary>The events as the file holds them, each once.</summary>
    protected IReadOnlyList<T> Written { get; private set; } = [];

    public override void Load_Setup()
    {
        base.Load_Setup();
        Written = All;
        Cover(ServerTime.Unix);
    }

    public T? GetById(string? id) => id == null ? null : (dataById ??= IndexBy(static d => d.id)).GetValueOrDefault(id);

    /// <summary>What runs now. Where two overlap, the one found first goes on to its end.</summary>
    public T? GetActive()
    {
        long now = ServerTime.Unix;
        if (active?.IsActiveAt(now) == true)
            return active;
        active = null;
        foreach (T def in ValidList(now))
            if (def.IsActiveAt(now))
                return active = def;
        return null;
    }

    public T? GetNextUpcoming()
    {
        long now = ServerTime.Unix;
        return ValidList(now).Where(d => d.startAt > now).MinBy(static d => d.startAt);
    }

    protected virtual bool IsForPlayer(T def) => true;

    protected virtual T Repeat(T def, int times) => (T)def.Later(times * def.repeatSec);

    /// <summary>Those that are meant for this player.</summary>
    private List<T> ValidList(long now)
    {
        if (now > coveredUntil)
            Cover(now);
        return cachedValidList ??= FindAll(IsForPlayer);
    }

    /// <summary>Of each event that repeats: the time it last came, the one before, whose prizes may still be waiting, and the next.</summary>
    private void Cover(long now)
    {
        if (!Written.Any(static d => d.repeatSec > 0))
            return;
        data = [.. Written.SelectMany(d => Times(d, now)).OrderBy(static d => d.startAt)];
        coveredUntil = now + Written.Where(static d => d.repeatSec > 0).Min(static d => d.repeatSec) / 2;
        (dataById, cachedValidList) = (null, null);
    }

    private IEnumerable<T> Times(T def, long now)
    {
        if (def.repeatSec <= 0)
            return [def];
        int last = (int)Math.Floor((now - def.startAt) / (double)def.repeatSec);
        return Enumerable.Range(last - 1, 3).Where(static times => times >= 0).Select(times => times == 0 ? def : Repeat(def, times));
    }
}
