/*
 * Defines the kinds of items and finds them by template ID. GetItemById goes through LoadedData to
 * ItemTemplateModel, which uses templateId as the key. The subclasses add no members, so they
 * differ by type alone.
 */
namespace Tolvane.Merrowdale.Template;

/// <summary>A kind of item that can lie in a room and be picked up.</summary>
public class ItemTemplate : Template
{
    public const string Gold = "GoldItemTemplate", Crate = "CrateItemTemplate";

    public TolAssetPrefab? viewPrefab;
    public TolAssetPrefab? uiPrefab;

    /// <summary>
    /// Callers must handle null: ItemsManager.Create turns it into an ArgumentException, which
    /// keeps items without a template out of its dictionary.
    /// </summary>
    public static ItemTemplate? GetItemById(string? templateId) => LoadedData.Get<ItemTemplateModel>().GetByID(templateId);
}

public class ItemTemplateModel() : TemplateListModel<ItemTemplate>(static t => t.templateId);

public class GoldItemTemplate : ItemTemplate;

public class CrateItemTemplate : ItemTemplate;

public class FestEasterItemTemplate : ItemTemplate;

public class FestFallItemTemplate : ItemTemplate;

public class FestLanternItemTemplate : ItemTemplate;

public class FestMothersDayItemTemplate : ItemTemplate;

public class FestNewYearItemTemplate : ItemTemplate;

public class FestPrideItemTemplate : ItemTemplate;

public class FestSchoolItemTemplate : ItemTemplate;

public class FestSpookyItemTemplate : ItemTemplate;

public class FestSpringItemTemplate : ItemTemplate;

public class FestSummerItemTemplate : ItemTemplate;

public class FestValentineItemTemplate : ItemTemplate;

public class FestWinterItemTemplate : ItemTemplate;
