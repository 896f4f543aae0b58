namespace Tolvane.Merrowdale.Template;

public enum FestivalType
{
    SeasonalValentine = 0, SeasonalSpring = 1, SeasonalEaster = 2, SeasonalMothersDay = 3, SeasonalPride = 4, SeasonalSummer = 5, SeasonalSchool = 6, SeasonalFall = 7,
    SeasonalSpooky = 8, SeasonalLantern = 9, SeasonalWinter = 10, SeasonalNewYear = 11,
}

public static class FestivalTypeExtension
{
    /// <summary>Currencies are numbered as the festivals are.</summary>
    public static SpecType ToFestivalCurrency(this FestivalType type) => SpecType.FestValentine + (int)type;
}

public class FestivalDef : ScheduledDef
{
    public FestivalType eventType;

    public FestivalDef() { }

    public FestivalDef(FestivalType eventType, DateTimeOffset start, DateTimeOffset end) : base(start, end)
    {
        this.eventType = eventType;
        id = CreateId();
    }

    public static FestivalDef? GetById(string? id) => StaticData.Find<FestivalDefModel>()?.GetById(id);

    public static FestivalDef? GetActive() => StaticData.Find<FestivalDefModel>()?.GetActive();

    public static FestivalDef? GetFestivalAt(long tgtAt) => StaticData.Get<FestivalDefModel>().All.FirstOrDefault(d => d.IsActiveAt(tgtAt));

    protected override string CreateId() => DatedId(eventType);
}

public class FestivalDefModel : ScheduleModel<FestivalDef>
{
    private const long LongestGap = 10;

    public override void ExporterVerify()
    {
        for (int i = 0; i < All.Count; i++)
        {
            if (i > 0 && All[i].startAt < All[i - 1].endAt)
                throw new InvalidDataException("Last Event Ends AFTER the current one begins: " + All[i].id);
            if (i > 0 && All[i].startAt > All[i - 1].endAt + LongestGap)
                throw new InvalidDataException("Event Does Not Start immediately: " + All[i].id);
            ScheduleRules.CheckEnds(All[i]);
        }
    }
}
