using System.Numerics;

namespace Lantern;

/// <summary>Reacts to the events of <see cref="SoundEvents"/>, for example by playing music.</summary>
public interface ISoundEventReceiver
{
    /// <summary>Logs an error for each event that the receiver subscribes to but that the sound list doesn't define.</summary>
    void CheckForIllegalCustomEvents();

    void ReceiveEvent(string customEventName, Vector3 originPoint);

    bool SubscribesToEvent(string customEventName);
}

/// <summary>Named events of the game to which sound and music can react. The sound list defines them.</summary>
public static class SoundEvents
{
    private static readonly HashSet<string> names = [];
    private static readonly List<ISoundEventReceiver> receivers = [];

    public static void Define(string name) => names.Add(name);

    public static bool Exists(string name) => names.Contains(name);

    /// <summary>Adds a receiver. It gets each event once, even if it was added several times.</summary>
    public static void AddReceiver(ISoundEventReceiver receiver)
    {
        if (receivers.Contains(receiver))
            return;
        receivers.Add(receiver);
        receiver.CheckForIllegalCustomEvents();
    }

    public static void RemoveReceiver(ISoundEventReceiver receiver) => receivers.Remove(receiver);

    /// <summary>Sends the event to all receivers that subscribe to it.</summary>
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
