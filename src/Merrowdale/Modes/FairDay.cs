using Lantern;
using Tolvane;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Modes;

/// <summary>
/// A day on which everything is held: school, festival and the others. Who looks through all panels goes there, and sees the same at any
/// time of the year.
/// </summary>
internal static class FairDay
{
    private const int LongestWayDays = 90;

    internal static void Go()
    {
        GameContent.OpenRules(Assets.Folder);
        DateTimeOffset now = SleptClock.Instance.GetUtcNow();
        int days = 0;
        while (days < LongestWayDays && !(IsEverythingHeld(now.AddDays(days)) && IsEverythingHeld(now.AddDays(days).AddHours(1))))
            days++;
        SleptClock.Instance.Slept += TimeSpan.FromDays(days);
        ServerTime.Source = SleptClock.Instance.GetUtcNow;
    }

    private static bool IsEverythingHeld(DateTimeOffset day)
    {
        ServerTime.Source = () => day;
        return MergeEventDef.GetActive() != null && FestivalDef.GetActive() != null && LiveEventDef.GetActive() != null
            && PetEventDef.GetActive() != null && BattlePassDef.GetActive() != null;
    }
}
