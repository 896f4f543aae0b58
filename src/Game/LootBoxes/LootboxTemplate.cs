namespace Tolvane.Merrowdale.Template;

/// <summary>A kind of loot box. In <see cref="lootDef"/> the count of an entry is its weight, not an amount.</summary>
public class LootboxTemplate : Template
{
    public StringParamLoc name;
    public int numLootRolls;
    public LootChest[] lootDef = [];

    /// <summary>IDs of the featured outfits. When the rarity FeaturedLegendary is drawn, the box contains shards of one.</summary>
    [Refers(typeof(OutfitTemplateModel))] public string[]? featuredIds;

    /// <summary>After this many boxes of this kind, the next one contains <see cref="guaranteedRoll"/>; -1 for never.</summary>
    public int timesTillGuarantee = -1;

    public LootChest? guaranteedRoll;
    public int minShardPerRoll = 1;
    public TolAssetSprite? smallIconSprite;
    public TolAssetPrefab? largeIconPrefab;
    public TolAssetPrefab? openCeremonyPrefab;

    /// <summary>The prefab that shows the closed box.</summary>
    public virtual TolAssetPrefab? Picture => largeIconPrefab;

    public static LootboxTemplate? GetLootboxTemplateById(string? templateId) => LoadedData.Get<LootboxTemplateModel>().GetByID(templateId);

    public static LootboxTemplate? GetLootboxTemplateByHouseTag(HouseDecorTags tag) =>
        LoadedData.Get<LootboxTemplateModel>().All.FirstOrDefault(t => t is DecorLootboxTemplate decor && decor.tag == tag);

    /// <summary>Returns a random entry of <see cref="lootDef"/>, chosen by weight.</summary>
    public LootChest RollLootDef(RandomUtil.Generator rng) => RollLootDef(rng.Range(0f, 1f));

    /// <summary>
    /// Returns the entry of <see cref="lootDef"/> for a number from 0 to 1. Each entry covers a part of this range, in proportion to its
    /// weight.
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
        // If rounding errors kept the loop from stopping earlier, this is the last entry that has a weight.
        return drawn ?? throw new InvalidDataException("[LootboxTemplate].RollLootDef Failed to find valid loot for: " + templateId);
    }

    private static float Weight(LootChest entry) => Math.Max(0, (float)(double)entry.dropCount);
}

/// <summary>A box in which everything has the same rarity.</summary>
public class GuaranteedLootboxTemplate : LootboxTemplate
{
    public TolAssetPrefab? guaranteedPrefab;

    public override TolAssetPrefab? Picture => guaranteedPrefab;
}

/// <summary>A box with furniture of one style.</summary>
public class DecorLootboxTemplate : LootboxTemplate
{
    public HouseDecorTags tag;
}

/// <summary>A box that can contain other outfits besides the featured ones.</summary>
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
