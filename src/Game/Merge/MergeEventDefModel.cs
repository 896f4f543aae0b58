/*
 * Checks each merge event against the ones before it in All, and creates repeats that furnish
 * further houses.
 */
namespace Tolvane.StaticData;

public class MergeEventDefModel : ScheduleModel<MergeEventDef>
{
    private const long AllowedDaysWindowBetweenMergeEvents = 4, AllowedDaysLenghtForMergeEvents = 4;

    public override void ExporterVerify()
    {
        var lastHouse = new Dictionary<MergeEventType, int>();
        MergeEventDef? last = null;
        foreach (MergeEventDef def in All)
        {
            ScheduleRules.CheckDuration(def, AllowedDaysLenghtForMergeEvents * ScheduleRules.Day, "Merge Event");
            long start = (last?.endAt ?? 0) + AllowedDaysWindowBetweenMergeEvents * ScheduleRules.Day;
            if (last != null && def.startAt != start)
                throw new InvalidDataException(
                    $"Merge Event {def.id} must start at {start} after the designed four-day break; actual {def.startAt}.");
            // Events of one type must advance by exactly one house, whatever lies between them:
            // Mermaid 3, MagicSchool 1, Mermaid 4 passes.
            if (lastHouse.TryGetValue(def.eventType, out int house) && def.houseIndex != house + 1)
                throw new InvalidDataException($"Merge Event {def.id} has less or equal house index then {last!.id}.");
            lastHouse[def.eventType] = def.houseIndex;
            last = def;
        }
    }

    protected override MergeEventDef Repeat(MergeEventDef def, int times)
    {
        MergeEventDef later = base.Repeat(def, times);
        // With two Mermaid events written, for houses 1 and 2, the first repeat of house 1 gets 1
        // + 1 * 2 = 3.
        later.houseIndex += times * Written.Count(d => d.eventType == def.eventType);
        // The ID contains the house index, so it is renewed after the index changes.
        later.RenewId();
        return later;
    }
}
