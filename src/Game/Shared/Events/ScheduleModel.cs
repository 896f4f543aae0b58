namespace Tolvane.Merrowdale.Template;

/// <summary>The calendar of one kind of event. Events can repeat, so that a game that is never updated doesn't run out of them.</summary>
public abstract class ScheduleModel<T> : ListDataModel<T> where T : ScheduledDef
{
    private long coveredFrom, coveredUntil = long.MaxValue;
    private Dictionary<string, T>? dataById;
    private readonly Dictionary<string, T?> begun = [];
    private List<T>? cachedValidList;
    private T? active;

    /// <summary>The events as they are written in the data file, without their repetitions.</summary>
    protected IReadOnlyList<T> Written { get; private set; } = [];

    public override void Load_Setup()
    {
        base.Load_Setup();
        Written = All;
        Cover(ServerTime.Unix);
    }

    public T? GetById(string? id)
    {
        if (id == null)
            return null;
        if (!(dataById ??= IndexBy(static d => d.id)).TryGetValue(id, out T? found) && !begun.TryGetValue(id, out found))
            begun[id] = found = FindBegun(id);
        return found;
    }

    /// <summary>Returns the number of events that started before this one, repetitions included; -1 for an unknown ID.</summary>
    public int NumBefore(string? id) => GetById(id) is not { startAt: var start } ? -1
        : Written.Sum(d => d.repeatSec > 0 ? Math.Max(0, TimesCome(d, start - 1) + 1) : d.startAt < start ? 1 : 0);

    /// <summary>
    /// Makes this event the active one until its end, even if a newer calendar has another event on these days. Called when a save is
    /// loaded, with the event in which the player takes part.
    /// </summary>
    public void Continue(T? running) => active = running;

    /// <summary>Returns the active event. It stays active until its end, even if another event starts before that.</summary>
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

    /// <summary>
    /// Returns the events in which the player can take part. A repeating event is included once for each of its runs around the given time.
    /// </summary>
    private List<T> ValidList(long now)
    {
        // Calculate the dates again if the time is outside the covered range: calendars are loaded before the backend has sent its time,
        // and the device's clock may have been wrong.
        if (now < coveredFrom || now > coveredUntil)
            Cover(now);
        return cachedValidList ??= FindAll(IsForPlayer);
    }

    /// <summary>
    /// Calculates the dates of repeating events: the latest run, the run before, whose prizes may still be unclaimed, and the next.
    /// </summary>
    private void Cover(long now)
    {
        if (!Written.Any(static d => d.repeatSec > 0))
            return;
        data = [.. Written.SelectMany(d => Times(d, now)).OrderBy(static d => d.startAt)];
        long half = Written.Where(static d => d.repeatSec > 0).Min(static d => d.repeatSec) / 2;
        (coveredFrom, coveredUntil) = (now - half, now + half);
        (dataById, cachedValidList) = (null, null);
    }

    private IEnumerable<T> Times(T def, long now)
    {
        if (def.repeatSec <= 0)
            return [def];
        return Enumerable.Range(TimesCome(def, now) - 1, 3).Where(static times => times >= 0).Select(times => At(def, times));
    }

    /// <summary>
    /// Creates an event from its ID, which contains name and date. Called for IDs that the calendar doesn't contain, so that a player who
    /// returns after months still gets the prizes of an old event, and a changed calendar doesn't end a running one.
    /// </summary>
    private T? FindBegun(string id) => Written.Select(def => (T?)def.On(id)).FirstOrDefault(static def => def != null);

    private static int TimesCome(T def, long now) => (int)Math.Floor((now - def.startAt) / (double)def.repeatSec);

    private T At(T def, int times) => times == 0 ? def : Repeat(def, times);
}
