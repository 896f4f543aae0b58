/*
 * Describes a scheduled event for one pet and finds such events in the loaded data. The full
 * constructor stores the pet and builds the id from it, and the seven-day factory then extends
 * that id. The static lookups delegate to PetEventDefModel.
 */
namespace Tolvane.Merrowdale.Template;

public enum PetEventType { None = 0, Generic = 1 }

/// <summary>An event in which the player raises a pet and can keep it.</summary>
public class PetEventDef : ScheduledDef
{
    private const int EarlyGroup = 2, EarlyDays = 7;

    [Refers(typeof(UnitTemplateModel))] public string petTemplateId = "";
    public PetEventType type = PetEventType.Generic;

    public PetEventDef() { }

    public PetEventDef(string petTemplateId, DateTimeOffset start, DateTimeOffset end, int grpFlags) : base(start, end)
    {
        (this.petTemplateId, this.grpFlags) = (petTemplateId, grpFlags);
        // Has to follow the assignment above, because CreateId reads petTemplateId.
        id = CreateId();
    }

    public static PetEventDef Create_EarlyPets7Day(string petTemplateId, DateTimeOffset start)
    {
        var def = new PetEventDef(petTemplateId, start, start.AddDays(EarlyDays), EarlyGroup);
        // Keeps this id distinct from that of a plain event with the same pet and dates.
        def.id += "_7d";
        return def;
    }

    public static IReadOnlyList<PetEventDef> GetAll() => LoadedData.Get<PetEventDefModel>().All;

    /// <summary>
    /// Gives null both for an unknown id and while the model isn't loaded.
    /// </summary>
    public static PetEventDef? GetById(string? id) => LoadedData.Find<PetEventDefModel>()?.GetById(id);

    public static PetEventDef? GetActive() => LoadedData.Find<PetEventDefModel>()?.GetActive();

    public static PetEventDef? GetNextUpcomingEvent() => LoadedData.Find<PetEventDefModel>()?.GetNextUpcoming();

    protected override string CreateId() => DatedId(petTemplateId);
}
