using System.Numerics;

namespace Lantern;

/// <summary>Hears of named events.</summary>
public interface ISoundEventReceiver
{
    /// <summary>Writes a fault for each event that it waits for and that nobody knows.</summary>
    void CheckForIllegalCustomEvents();

    void ReceiveEvent(string customEventName, Vector3 originPoint);

    bool SubscribesToEvent(string customEventName);
}

/// <summary>Named moments of the game to which sound and music may react. The sound list says which there are.</summary>
public static class SoundEvents
{
    private static readonly HashSet<string> names = [];
    private static readonly List<ISoundEventReceiver> receivers = [];

    public static void Define(string name) => names.Add(name);

    public static bool Exists(string name) => names.Contains(name);

    /// <summary>A receiver is told once, however often it was added.</summary>
    public static void AddReceiver(ISoundEventReceiver receiver)
    {
        if (receivers.Contains(receiver))
            return;
        receivers.Add(receiver);
        receiver.CheckForIllegalCustomEvents();
    }

    public static void RemoveReceiver(ISoundEventReceiver receiver) => receivers.Remove(receiver);

    /// <summary>Tells all who wait for the event.</summary>
    public static void Raise(string name, Vector3 origin = default)
    {
        if (!names.Contains(name))
            Log.Error($"[Sounds] There is no event \"{name}\".");
        for (int i = receivers.Count - 1; i >= 0; i--)
        {
            if (i >= receivers.Count || !receivers[i].SubscribesToEvent(name))
                continue;
            try { receivers[i].ReceiveEvent(name, origin); }
            catch (Exception e) { Log.Fault(e, null, $"Event \"{name}\""); }
        }
    }
}
