/*
 * Connects a sound controller to the sound events and leaves the reactions to the hooks registered
 * under HookType. Initialize runs the setup and then registers the controller as a receiver;
 * SubscribesToEvent tells which event names it wants. OnUnload doesn't unregister, so the owner
 * calls UnregisterReceiver first, as AudioSubView does.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Audio;

/// <summary>
/// Plays one kind of sound, such as music, as the logic module decides. It receives the sound events that it has subscribed to.
/// </summary>
public abstract class AudioController : ISoundEventReceiver
{
    private const string HookType = "Tolvane.Audio.AudioControllerManager";

    private List<string>? eventsSubscribedTo_;

    public bool IsInitialized { get; private set; }

    public void Initialize()
    {
        // Removes an earlier registration, so that Initialize can run again. Registering comes
        // after OnInitialized, so that setup is done before this method signs up for events.
        UnregisterReceiver();
        OnInitialized();
        RegisterReceiver();
        IsInitialized = true;
    }

    public void OnUnload()
    {
        Hook.Named(HookType).Call(this);
        IsInitialized = false;
    }

    /// <summary>
    /// Ignores null and empty names; the list is created with the first real one.
    /// </summary>
    public void AddCustomEventToSubscribe(string eventName)
    {
        if (!string.IsNullOrEmpty(eventName))
            (eventsSubscribedTo_ ??= []).Add(eventName);
    }

    public virtual void CheckForIllegalCustomEvents()
    {
        foreach (string name in eventsSubscribedTo_ ?? [])
            if (!SoundEvents.Exists(name))
                Log.Error($"[{GetType().Name}] There is no custom event \"{name}\".");
    }

    public virtual void ReceiveEvent(string customEventName, Vector3 originPoint) => Hook.Named(HookType).Call(this, customEventName);

    public virtual bool SubscribesToEvent(string customEventName) =>
        !string.IsNullOrEmpty(customEventName) && (eventsSubscribedTo_?.Contains(customEventName) ?? false);

    public virtual void RegisterReceiver() => SoundEvents.AddReceiver(this);

    public virtual void UnregisterReceiver() => SoundEvents.RemoveReceiver(this);

    public virtual void OnInitialized() => Hook.Named(HookType).Call(this);
}
