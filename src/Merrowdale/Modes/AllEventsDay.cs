using Lantern;
using Tolvane;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Modes;

/// <summary>
/// Moves the clock to a day on which all events run. Checks of all panels use it, so that their results don't depend on today's date, and
/// an error in an event is found before the event starts.
/// </summary>
internal static class AllEventsDay
{
    private const int LongestWayDays = 90;

    private static readonly DateTimeOffset first = new(2027, 1, 4, 10, 0, 0, TimeSpan.Zero);

    internal static void Go()
    {
        GameContent.OpenRules(Assets.Folder);
        int days = 0;
        while (days < LongestWayDays && !(IsEverythingHeld(first.AddDays(days)) && IsEverythingHeld(first.AddDays(days).AddHours(1))))
            days++;
        ShiftedClock.Instance.Slept += first.AddDays(days) - ShiftedClock.Instance.GetUtcNow();
        ServerTime.Source = ShiftedClock.Instance.GetUtcNow;
    }

    private static bool IsEverythingHeld(DateTimeOffset day)
    {
        ServerTime.Source = () => day;
        return MergeEventDef.GetActive() != null && FestivalDef.GetActive() != null && LiveEventDef.GetActive() != null
            && PetEventDef.GetActive() != null && BattlePassDef.GetActive() != null;
    }
}
