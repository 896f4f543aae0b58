namespace Tolvane.Audio;

/// <summary>The sounds that an event starts and stops; either may be empty.</summary>
public class TriggerEvent
{
    public string playEvent = "", stopEvent = "";

    internal void Trigger() => Trigger(playEvent, stopEvent);

    protected static void Trigger(string play, string stop)
    {
        if (!string.IsNullOrEmpty(play))
            AudioTrigger.PlaySound(play);
        if (!string.IsNullOrEmpty(stop))
            AudioTrigger.StopSound(stop);
    }
}

/// <summary>The sounds that an event of a control starts and stops, with other sounds while the control is disabled.</summary>
public class SelectableTriggerEvent : TriggerEvent
{
    public string disabledPlayEvent = "", disabledStopEvent = "";

    internal void Trigger(bool isEnabled)
    {
        if (isEnabled)
            Trigger();
        else
            Trigger(disabledPlayEvent, disabledStopEvent);
    }
}
