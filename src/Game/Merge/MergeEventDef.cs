namespace Tolvane.Merrowdale.Template;

public enum MergeEventType { MagicSchool = 0, Mermaid = 1 }

public class MergeEventDef : ScheduledDef
{
    public MergeEventType eventType;

    /// <summary>Each event of a type furnishes the next house.</summary>
    public int houseIndex;

    public MergeEventDef() { }

    public MergeEventDef(MergeEventType eventType, DateTimeOffset start, DateTimeOffset end, int houseIndex) : base(start, end)
    {
        (this.eventType, this.houseIndex) = (eventType, houseIndex);
        id = CreateId();
    }

    public static MergeEventDef? GetById(string? id) => StaticData.Find<MergeEventDefModel>()?.GetById(id);

    public static MergeEventDef? GetActive() => StaticData.Find<MergeEventDefModel>()?.GetActive();

    protected override string CreateId() => DatedId($"{eventType}_H{houseIndex}");

    protected override void ReadDetails(string id)
    {
        if (id.Split('_') is [_, ['H', .. var house], ..] && int.TryParse(house, out int index))
            houseIndex = index;
    }
}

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
                throw new InvalidDataException($"Merge Event {def.id} must start at {start} after the designed four-day break; actual {def.startAt}.");
            if (lastHouse.TryGetValue(def.eventType, out int house) && def.houseIndex != house + 1)
                throw new InvalidDataException($"Merge Event {def.id} has less or equal house index then {last!.id}.");
            lastHouse[def.eventType] = def.houseIndex;
            last = def;
        }
    }

    protected override MergeEventDef Repeat(MergeEventDef def, int times)
    {
        MergeEventDef later = base.Repeat(def, times);
        later.houseIndex += times * Written.Count(d => d.eventType == def.eventType);
        later.RenewId();
        return later;
    }
}
