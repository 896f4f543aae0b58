using Lantern;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Lends payloads and takes them back by itself about once a second, when they were neither pinned nor used for two seconds.
/// The getters stand beside their payload classes.
/// </summary>
public partial class EventDataPool
{
    private const double RestSeconds = 2;

    private readonly List<Lane> lanes = [];
    private float timeTillNextUpdate;

    public static EventDataPool instance { get; } = new();

    /// <summary>Called once a frame by the scene that runs.</summary>
    public void OnUpdate()
    {
        timeTillNextUpdate -= Clock.Delta;
        if (timeTillNextUpdate > 0)
            return;
        timeTillNextUpdate = GlobalRandom.Range(0.75f, 1.25f);
        double now = Clock.UnscaledTime;
        foreach (Lane lane in lanes)
            lane.TakeBack(now);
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
        internal abstract void TakeBack(double now);
    }

    /// <summary>The payloads of one class.</summary>
    private sealed class Lane<T> : Lane where T : EventData, new()
    {
        internal static readonly Lane<T> Instance = new();
        internal static bool IsKnown;

        private readonly List<T> lent = [];
        private readonly Stack<T> free = new();

        internal T Lend()
        {
            if (!free.TryPop(out T? data))
                data = new T();
            lent.Add(data);
            data.ResetUseCount();
            return data;
        }

        internal override void TakeBack(double now)
        {
            int kept = 0;
            for (int i = 0; i < lent.Count; i++)
            {
                T data = lent[i];
                if (data.useCount > 0 || now - data.lastUseUpdateSec < RestSeconds)
                    lent[kept++] = data;
                else
                    free.Push(data);
            }
            lent.RemoveRange(kept, lent.Count - kept);
        }
    }
}
