/*
 * Defines the festivals, merge events and pet events, each with a schedule model that finds
 * entries by id or by the current time, and promo codes, which have no schedule. The static
 * methods on each definition are shortcuts into its model. Only pet events narrow the schedule to
 * certain groups of players.
 */
namespace Tolvane.Merrowdale.Template;

public enum FestivalType
{
    /// <summary>
    /// These numbers are also offsets from SpecType.FestValentine: SeasonalEaster, 2, gives the
    /// currency two after it. Renumbering or inserting a festival therefore shifts currencies
    /// unless SpecType changes in step.
    /// </summary>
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

    public static FestivalDef? GetById(string? id) => StaticData.Find<FestivalDefModel>()?.GetById(id);

    public static FestivalDef? GetActive() => StaticData.Find<FestivalDefModel>()?.GetActive();

    /// <summary>
    /// Checks any moment, not just the present, and bypasses the model's remembered active
    /// festival. If two overlap at that time, the first in the list is returned.
    /// </summary>
    public static FestivalDef? GetFestivalAt(long tgtAt) => StaticData.Get<FestivalDefModel>().All.FirstOrDefault(d => d.IsActiveAt(tgtAt));
}

public class FestivalDefModel : ScheduleModel<FestivalDef>;

public enum MergeEventType { MagicSchool = 0, Mermaid = 1 }

public class MergeEventDef : ScheduledDef
{
    public MergeEventType eventType;
    public int houseIndex;

    public static MergeEventDef? GetById(string? id) => StaticData.Find<MergeEventDefModel>()?.GetById(id);

    public static MergeEventDef? GetActive() => StaticData.Find<MergeEventDefModel>()?.GetActive();
}

public class MergeEventDefModel : ScheduleModel<MergeEventDef>;

public enum PetEventType { None = 0, Generic = 1 }

public class PetEventDef : ScheduledDef
{
    public string petTemplateId = "";
    public PetEventType type = PetEventType.Generic;

    /// <summary>
    /// Includes events for other groups of players, which GetActive and GetNextUpcomingEvent leave
    /// out.
    /// </summary>
    public static IReadOnlyList<PetEventDef> GetAll() => StaticData.Get<PetEventDefModel>().All;

    public static PetEventDef? GetById(string? id) => StaticData.Find<PetEventDefModel>()?.GetById(id);

    public static PetEventDef? GetActive() => StaticData.Find<PetEventDefModel>()?.GetActive();

    /// <summary>
    /// An event that starts this very second no longer counts as upcoming, since its start must lie
    /// after now.
    /// </summary>
    public static PetEventDef? GetNextUpcomingEvent() => StaticData.Find<PetEventDefModel>()?.GetNextUpcoming();
}

public class PetEventDefModel : ScheduleModel<PetEventDef>
{
    private int? groups;

    /// <summary>
    /// Flags of 0 let everyone in, and the groups aren't even asked for. Otherwise one shared bit
    /// is enough: flags 5 and groups 4 share bit 4.
    /// </summary>
    protected override bool IsForPlayer(PetEventDef def) => def.grpFlags == 0 || (def.grpFlags & (groups ??= PlayerGroups("GetEventGrpFlag_Pets"))) > 0;
}

/// <summary>A word that brings presents, once for each player.</summary>
public class PromoCodeDef
{
    public string promoCode = "";
    public LootChest[] rewards = [];

    public static PromoCodeDef? GetByPromoCode(string? promoCode) => StaticData.Find<PromoCodeDefModel>()?.GetByID(promoCode);
}

/// <summary>
/// The code word itself is the key of an entry, so it takes the place of a separate id.
/// </summary>
public class PromoCodeDefModel() : TemplateListModel<PromoCodeDef>(static d => d.promoCode);
