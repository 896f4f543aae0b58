/*
 * Looks up the decor groups of a catalogue house by kind, by group ID or by a piece of decor. The
 * groups array is the source of it all. GetSets and IsOldFestivalItem keep what they derive from
 * it, so groups must be filled before their first call; the other lookups search it anew.
 */
namespace Tolvane.Merrowdale.Template;

/// <summary>A house whose decor is sold from a catalogue, in groups.</summary>
public class CatalogBaseHouseTemplate : HouseTemplate
{
    public CatalogGroup[]? groups;

    /// <summary>
    /// Indexed by the enum's value: Festival is 3, so there are 4 slots, and slot 0 (None) stays
    /// empty because GetSets throws for it.
    /// </summary>
    private readonly CatalogGroup[]?[] sets = new CatalogGroup[(int)CatalogGroupType.Festival + 1][];
    private HashSet<string>? festivalDecorIds;

    /// <summary>
    /// Filters the groups once per kind and then returns the same array again, so callers share it
    /// and mustn't change it.
    /// </summary>
    public CatalogGroup[] GetSets(CatalogGroupType type) => type is CatalogGroupType.General or CatalogGroupType.Specific
        or CatalogGroupType.Festival
        ? sets[(int)type] ??= GetGroupsByType(type)
        : throw new ArgumentException($"[CatalogBaseHouseTemplate.GetSets] {type} is not a set kind");

    public CatalogGroup[] GetGroupsByType(CatalogGroupType type) => Array.FindAll(groups ?? [], g => g.type == type);

    public CatalogGroup? GetGroupById(string? groupId) => groupId == null ? null : Array.Find(groups ?? [], g => g.id == groupId);

    /// <summary>
    /// If several groups list the decor, the first in the array wins.
    /// </summary>
    public CatalogGroup? GetGroupByDecorId(string? houseDecorTemplateId) =>
        houseDecorTemplateId == null ? null : Array.Find(groups ?? [], g => g.decorIds.Contains(houseDecorTemplateId));

    /// <summary>
    /// Tests only whether a festival group lists the decor; no date is involved. The set of IDs is
    /// built at the first call with an ID.
    /// </summary>
    public bool IsOldFestivalItem(string? houseDecorTemplateId) =>
        houseDecorTemplateId != null
            && (festivalDecorIds ??= [.. GetSets(CatalogGroupType.Festival).SelectMany(static g => g.decorIds)]).Contains(
                houseDecorTemplateId);
}

public enum CatalogGroupType { None = 0, General = 1, Specific = 2, Festival = 3 }

/// <summary>A set of decor that the catalogue shows together.</summary>
public class CatalogGroup
{
    public const int NO_DAILY_STORE_MAX = -1;

    public string id = "";
    public CatalogGroupType type;
    public int dailyStoreMax = NO_DAILY_STORE_MAX;
    [Refers(typeof(HouseDecorTemplateModel))] public string[] decorIds = [];

    /// <summary>
    /// Null becomes an empty array, because the lookups read decorIds without a null check.
    /// </summary>
    public static CatalogGroup Create(string id, CatalogGroupType type, int dailyStoreMax, string[]? decorIds) =>
        new() { id = id, type = type, dailyStoreMax = dailyStoreMax, decorIds = decorIds ?? [] };
}
