namespace Tolvane.StaticData;

public class LiveEventDefModel : ScheduleModel<LiveEventDef>
{
    private const long LeastRunway = 30 * ScheduleRules.Day;

    private int? groups;

    public override void ExporterVerify()
    {
        ScheduleRules.CheckFourDayChain(All);
        // Races must be scheduled for at least the next 30 days. This always holds if the last one repeats.
        if (All.Count > 0 && All[^1].repeatSec == 0 && All[^1].endAt < ServerTime.Unix + LeastRunway)
            throw new InvalidDataException("[LiveEventDefDataModel] insufficient data, need at least 30 days more of Live Event Data");
    }

    /// <summary>Whether the player belongs to one of the groups for which the race is held.</summary>
    protected override bool IsForPlayer(LiveEventDef def) => (def.grpFlags & (groups ??= ConfigUtil.GetEventGrpFlag_Monetize2())) > 0;
}
