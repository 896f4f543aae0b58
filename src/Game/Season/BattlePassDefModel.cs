/*
 * Checks the schedule of season passes on export and picks the seasons meant for the player.
 * ExporterVerify sorts the seasons into tracks by grpFlags, checks the dates within each track and
 * then the handover from the two arms to the shared track. IsForPlayer compares the same flags
 * with the player's groups.
 */
namespace Tolvane.StaticData;

public class BattlePassDefModel : ScheduleModel<BattlePassDef>
{
    /// <summary>Player groups, as flags: the two arms of an earlier A/B test, and both of them together.</summary>
    private const int Arm1 = 1, Arm2 = 2, Shared = 3;

    private const long SharedDuration = 7 * ScheduleRules.Day;

    /// <summary>
    /// Looked up for the first season that has flags, then kept for the life of this object.
    /// </summary>
    private int? groups;

    public override void ExporterVerify()
    {
        // A lookup keeps the order of All within a track, so the checks below need All to be in
        // order of time.
        ILookup<int, BattlePassDef> tracks = All.ToLookup(static d => d.grpFlags);
        foreach (IGrouping<int, BattlePassDef> track in tracks)
        {
            BattlePassDef? last = null;
            foreach (BattlePassDef def in track)
            {
                if (track.Key == Shared && def.endAt - def.startAt != SharedDuration)
                    throw new InvalidDataException(
                        $"BP {def.id} has invalid duration: {def.endAt - def.startAt}s; expected {SharedDuration}s.");
                // Seasons may touch but not overlap: after an end at 100, a start at 100 passes
                // and one at 99 fails.
                if (last != null && def.startAt < last.endAt)
                    throw new InvalidDataException("Last Event Ends AFTER the current one begins: " + def.id);
                // Gaps are an error too, except in the track of Arm2.
                if (last != null && track.Key != Arm2 && def.startAt != last.endAt)
                    throw new InvalidDataException("Event Does Not Start immediately: " + def.id);
                ScheduleRules.CheckEnds(def);
                last = def;
            }
        }
        // The handover can be checked only if all three tracks have seasons; a missing key gives
        // an empty track, on which Last and First would throw.
        if (!tracks[Arm1].Any() || !tracks[Arm2].Any() || !tracks[Shared].Any())
            return;
        long end1 = tracks[Arm1].Last().endAt, end2 = tracks[Arm2].Last().endAt, start = tracks[Shared].First().startAt;
        if (end1 != end2)
            throw new InvalidDataException(
                $"BP A/B arms do not converge at the same instant before the shared track begins: grp1 ends {end1}, grp2 ends {end2}");
        if (start != end1)
            throw new InvalidDataException(
                $"BP shared track (grpFlags=3) does not start exactly where the A/B arms end: arms end {end1}, shared track starts {start}");
    }

    /// <summary>
    /// Flags of 0 let everyone in; otherwise one shared bit is enough. For a player in group 1,
    /// flags of 3 match (3 &amp; 1 = 1) and flags of 2 don't (2 &amp; 1 = 0).
    /// </summary>
    protected override bool IsForPlayer(BattlePassDef def) =>
        def.grpFlags == 0 || (def.grpFlags & (groups ??= ConfigUtil.GetEventGrpFlag_June2026_BattlePass())) > 0;
}
