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
    private const long LongestGap = 10, StaleAfterSeconds = 12_960_000;
    private const double MinRunwayDays = 30;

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
        WarnOfOldAge();
    }

    /// <summary>Festivals that come again neither grow old nor run out.</summary>
    private void WarnOfOldAge()
    {
        long now = ServerTime.Unix;
        string[] stale = [.. All.Where(def => def.repeatSec == 0 && def.startAt <= now - StaleAfterSeconds)
            .Select(def => $"{def.id} (ended {DateTimeOffset.FromUnixTimeSeconds(def.endAt):yyyy-MM-dd}, {(now - def.endAt) / ScheduleRules.Day} days ago)")];
        if (stale.Length > 0)
            Lantern.Log.Warning("[FestivalDefModel] Festivals to retire: " + string.Join(", ", stale));
        if (All.Count == 0)
            Lantern.Log.Warning("[FestivalDefModel] There are no festivals.");
        else if (All[^1].repeatSec == 0 && (All[^1].endAt - now) / (double)ScheduleRules.Day is < MinRunwayDays and var left)
            Lantern.Log.Warning(FormattableString.Invariant($"[FestivalDefModel] The last festival ends in {left:0.0} days."));
    }
}
