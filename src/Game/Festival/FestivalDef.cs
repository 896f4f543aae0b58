/*
 * Describes a scheduled festival by its type and time span, and finds festivals in the loaded
 * schedule by ID, by current activity or by a given time.
 */
namespace Tolvane.Merrowdale.Template;

/// <summary>
/// The numbers serve as offsets from SpecType.FestValentine, so their order must match the
/// currencies there: SeasonalEaster, 2, gives FestValentine + 2.
/// </summary>
public enum FestivalType
{
    SeasonalValentine = 0, SeasonalSpring = 1, SeasonalEaster = 2, SeasonalMothersDay = 3, SeasonalPride = 4, SeasonalSummer = 5,
    SeasonalSchool = 6, SeasonalFall = 7,
    SeasonalSpooky = 8, SeasonalLantern = 9, SeasonalWinter = 10, SeasonalNewYear = 11,
}

public static class FestivalTypeExtension
{
    /// <summary>Returns the currency of a festival. The currencies have the same order as the festivals.</summary>
    public static SpecType ToFestivalCurrency(this FestivalType type) => SpecType.FestValentine + (int)type;
}

public class FestivalDef : ScheduledDef
{
    public FestivalType eventType;

    public FestivalDef() { }

    public FestivalDef(FestivalType eventType, DateTimeOffset start, DateTimeOffset end) : base(start, end)
    {
        this.eventType = eventType;
        // Needs eventType to be set first, because CreateId builds the ID from it.
        id = CreateId();
    }

    public static FestivalDef? GetById(string? id) => LoadedData.Find<FestivalDefModel>()?.GetById(id);

    public static FestivalDef? GetActive() => LoadedData.Find<FestivalDefModel>()?.GetActive();

    /// <summary>
    /// Takes the first match in list order, or null if no festival is active at that time.
    /// </summary>
    public static FestivalDef? GetFestivalAt(long tgtAt) => LoadedData.Get<FestivalDefModel>().All.FirstOrDefault(d => d.IsActiveAt(tgtAt));

    protected override string CreateId() => DatedId(eventType);
}
