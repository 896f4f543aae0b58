namespace Tolvane.Merrowdale.Template;

/// <summary>A box that is opened with a key. In its table the count of an entry is its weight, not an amount.</summary>
public class LootboxTemplate : Template
{
    public StringParamLoc name;
    public int numLootRolls;
    public LootChest[] lootDef = [];

    /// <summary>Outfits that this box favours.</summary>
    [Refers(typeof(OutfitTemplateModel))] public string[]? featuredIds;

    /// <summary>After so many openings the guaranteed roll comes; -1 for never.</summary>
    public int timesTillGuarantee = -1;

    public LootChest? guaranteedRoll;
    public int minShardPerRoll = 1;
    public TolAssetSprite? smallIconSprite;
    public TolAssetPrefab? largeIconPrefab;
    public TolAssetPrefab? openCeremonyPrefab;

    /// <summary>What the box looks like from outside.</summary>
    public virtual TolAssetPrefab? Picture => largeIconPrefab;

    public static LootboxTemplate? GetLootboxTemplateById(string? templateId) => LoadedData.Get<LootboxTemplateModel>().GetByID(templateId);

    public static LootboxTemplate? GetLootboxTemplateByHouseTag(HouseDecorTags tag) =>
        LoadedData.Get<LootboxTemplateModel>().All.FirstOrDefault(t => t is DecorLootboxTemplate decor && decor.tag == tag);

    /// <summary>Draws one entry by weight.</summary>
    public LootChest RollLootDef(RandomUtil.Generator rng) => RollLootDef(rng.Range(0f, 1f));

    /// <summary>
    /// The entry at that place when all lie in a row, each as long as it weighs. What rounding leaves over falls to the last one that can
    /// be drawn at all.
    /// </summary>
    public LootChest RollLootDef(float place)
    {
        float total = 0;
        foreach (LootChest entry in lootDef)
            total += Weight(entry);
        float left = total * place;
        LootChest? drawn = null;
        foreach (LootChest entry in lootDef)
        {
            float weight = Weight(entry);
            if (weight <= 0)
                continue;
            drawn = entry;
            left -= weight;
            if (left <= 0)
                break;
        }
        return drawn ?? throw new InvalidDataException("[LootboxTemplate].RollLootDef Failed to find valid loot for: " + templateId);
    }

    private static float Weight(LootChest entry) => Math.Max(0, (float)(double)entry.dropCount);
}

/// <summary>A box with one rarity in it and no other.</summary>
public class GuaranteedLootboxTemplate : LootboxTemplate
{
    public TolAssetPrefab? guaranteedPrefab;

    public override TolAssetPrefab? Picture => guaranteedPrefab;
}

/// <summary>Furniture of one style.</summary>
public class DecorLootboxTemplate : LootboxTemplate
{
    public HouseDecorTags tag;
}

/// <summary>A box that favours a few outfits; beside it stands one that holds nothing else.</summary>
public class FeaturedOutfitLootboxTemplate : LootboxTemplate;

public class FeaturedLegendaryOutfitLootboxTemplate : GuaranteedLootboxTemplate;

public class BigGearLootboxTemplate : LootboxTemplate;

public class MediumGearLootboxTemplate : LootboxTemplate;

public class SmallGearLootboxTemplate : LootboxTemplate;

public class BigOutfitLootboxTemplate : LootboxTemplate;

public class SmallOutfitLootboxTemplate : LootboxTemplate;

public class EpicOutfitLootboxTemplate : GuaranteedLootboxTemplate;

public class LegendaryOutfitLootboxTemplate : GuaranteedLootboxTemplate;

public class LootboxTemplateModel() : TemplateListModel<LootboxTemplate>(static t => t.templateId);
