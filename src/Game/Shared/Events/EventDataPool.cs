namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Object pool of event payloads. About once a second it reclaims all payloads that aren't pinned and haven't been used for two seconds.
/// These are seconds of game time, since a simulation runs faster than real time. The getters are defined beside their payload classes.
/// </summary>
public partial class EventDataPool
{
    private const double RestSeconds = 2;
    private const float SecBetweenSweeps = 1;

    private readonly List<Lane> lanes = [];
    private float timeTillNextUpdate;

    public static EventDataPool instance { get; } = new();

    internal static double PlayedSec { get; private set; }

    /// <summary>Reclaims unused payloads about once a second. Called once a frame by the current scene.</summary>
    public void OnUpdate(float deltaTime)
    {
        PlayedSec += deltaTime;
        timeTillNextUpdate -= deltaTime;
        if (timeTillNextUpdate > 0)
            return;
        timeTillNextUpdate = SecBetweenSweeps;
        foreach (Lane lane in lanes)
            lane.Sweep(PlayedSec);
    }

    /// <summary>Drops all payloads: they refer to objects of a finished game, and would keep them in memory.</summary>
    internal void Clear()
    {
        foreach (Lane lane in lanes)
            lane.Forget();
    }

    private T GetFromPool<T>() where T : EventData, new()
    {
        if (!Lane<T>.IsKnown)
        {
            Lane<T>.IsKnown = true;
            lanes.Add(Lane<T>.Instance);
        }
        return Lane<T>.Instance.Lend();
    }

    private abstract class Lane
    {
        internal abstract void Sweep(double now);

        internal abstract void Forget();
    }

    /// <summary>The pool for one class of payloads.</summary>
    private sealed class Lane<T> : Lane where T : EventData, new()
    {
        internal static readonly Lane<T> Instance = new();
        internal static bool IsKnown;

        private readonly List<T> lent = [];
        private readonly List<T> free = [];

        /// <summary>Moving average of the number of payloads in use.</summary>
        private float inUsePoolCount;

        /// <summary>
        /// The number of payloads that are always kept: many for the movements of units, which raise an event with each step, and few for
        /// all other events, which are rare.
        /// </summary>
        private static int GetMinPoolSize => typeof(T) == typeof(ModelEventUnitMovedData) ? 500 : 10;

        internal T Lend()
        {
            T data;
            if (free.Count == 0)
                data = new T();
            else
            {
                data = free[^1];
                free.RemoveAt(free.Count - 1);
            }
            lent.Add(data);
            data.ResetUseCount();
            return data;
        }

        internal override void Sweep(double now)
        {
            inUsePoolCount = 0.1f * lent.Count + 0.9f * inUsePoolCount;
            TakeBack(now);
            Shrink();
        }

        internal override void Forget()
        {
            lent.Clear();
            free.Clear();
        }

        private void TakeBack(double now)
        {
            int kept = 0;
            for (int i = 0; i < lent.Count; i++)
            {
                T data = lent[i];
                if (data.useCount > 0 || now - data.lastUseUpdateSec < RestSeconds)
                    lent[kept++] = data;
                else
                    free.Add(data);
            }
            lent.RemoveRange(kept, lent.Count - kept);
        }

        /// <summary>Removes surplus free payloads after a burst, up to three quarters of them at a time.</summary>
        private void Shrink()
        {
            int keep = Math.Max(GetMinPoolSize, MathUtil.RoundToInt(1.5f * Math.Max(inUsePoolCount, 1)));
            if (free.Count <= keep)
                return;
            int newSize = Math.Max(keep, free.Count - MathUtil.RoundToInt(0.75f * free.Count));
            free.RemoveRange(newSize, free.Count - newSize);
        }
    }
}
