namespace Tolvane.Merrowdale.Template;

/// <summary>What the calendars must fulfil before they are shipped.</summary>
internal static class ScheduleRules
{
    internal const long Day = 86400;

    /// <summary>Both ends belong to an event: four days, less the second in which the next one starts.</summary>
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

    /// <summary>One event after the other without a gap.</summary>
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
