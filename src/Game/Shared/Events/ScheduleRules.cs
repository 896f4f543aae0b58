namespace Tolvane.Merrowdale.Template;

/// <summary>Validation of the event calendars before a release.</summary>
internal static class ScheduleRules
{
    internal const long Day = 86400;

    /// <summary>
    /// The seconds from start to end of a four-day event. This is one second less than four days, since the last second belongs to the
    /// event.
    /// </summary>
    internal const long FourDayEvent = 4 * Day - 1;

    internal static void CheckDuration(ScheduledDef def, long expected, string kind)
    {
        if (def.endAt - def.startAt != expected)
            throw new InvalidDataException($"{kind} {def.id} has invalid duration: {def.endAt - def.startAt}s; expected {expected}s.");
    }

    internal static void CheckEnds(ScheduledDef def)
    {
        if (def.endAt < def.startAt)
            throw new InvalidDataException($"Cur Event Invalid Start vs End: {def.startAt} vs End: {def.endAt}");
    }

    /// <summary>Checks that four-day events follow each other without a gap.</summary>
    internal static void CheckFourDayChain(IReadOnlyList<ScheduledDef> defs)
    {
        for (int i = 0; i < defs.Count; i++)
        {
            CheckDuration(defs[i], FourDayEvent, "Event");
            if (i > 0 && defs[i].startAt != defs[i - 1].endAt + 1)
                throw new InvalidDataException(
                    $"Event {defs[i].id} must start at {defs[i - 1].endAt + 1}, immediately after the previous event; actual {defs[i].startAt}.");
        }
    }
}
