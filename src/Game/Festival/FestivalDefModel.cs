/*
 * Checks the festival schedule: festivals must follow each other in list order, without overlap
 * and almost without a gap. A breach throws, while outdated festivals or a schedule that soon runs
 * out only log warnings.
 */
namespace Tolvane.StaticData;

public class FestivalDefModel : ScheduleModel<FestivalDef>
{
    /// <summary>
    /// Both are in seconds; 12,960,000 seconds are 150 days.
    /// </summary>
    private const long LongestGap = 10, StaleAfterSeconds = 12_960_000;
    private const double MinRunwayDays = 30;

    public override void ExporterVerify()
    {
        for (int i = 0; i < All.Count; i++)
        {
            // A start may lie 0 to 10 seconds after the previous end. With an end at 1000, starts
            // at 999 and 1011 throw, while 1010 passes.
            if (i > 0 && All[i].startAt < All[i - 1].endAt)
                throw new InvalidDataException("Last Event Ends AFTER the current one begins: " + All[i].id);
            if (i > 0 && All[i].startAt > All[i - 1].endAt + LongestGap)
                throw new InvalidDataException("Event Does Not Start immediately: " + All[i].id);
            ScheduleRules.CheckEnds(All[i]);
        }
        WarnOfOutdatedFestivals();
    }

    /// <summary>
    /// Logs a warning if there are festivals that ended long ago and can be removed, and another if the last scheduled festival ends soon.
    /// </summary>
    private void WarnOfOutdatedFestivals()
    {
        long now = ServerTime.Unix;
        string[] stale = [.. All.Where(def => def.repeatSec == 0 && def.startAt <= now - StaleAfterSeconds)
            .Select(def => $"{def.id} (ended {DateTimeOffset.FromUnixTimeSeconds(def.endAt):yyyy-MM-dd}, {(now - def.endAt) / ScheduleRules.Day} days ago)")];
        if (stale.Length > 0)
            Lantern.Log.Warning("[FestivalDefModel] Festivals to retire: " + string.Join(", ", stale));
        // The empty list comes first because All[^1] would throw on it. A repeating last festival
        // gives no warning about its end.
        if (All.Count == 0)
            Lantern.Log.Warning("[FestivalDefModel] There are no festivals.");
        else if (All[^1].repeatSec == 0 && (All[^1].endAt - now) / (double)ScheduleRules.Day is < MinRunwayDays and var left)
            Lantern.Log.Warning(FormattableString.Invariant($"[FestivalDefModel] The last festival ends in {left:0.0} days."));
    }
}
