/*
 * Stores the player's outfits by template id and answers questions about level, shards and
 * upgrades. Reading never creates a record: an unknown outfit counts as locked, with level -1 and
 * no shards.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>An outfit of the player. Shards unlock it and raise its level.</summary>
public class Outfit : TemplateObject
{
    /// <summary>The outfit's level, counted from 0; -1 while it is locked.</summary>
    public int lvl = -1;

    public int shards;
}

public class OutfitManager : AuxDataManager<OutfitManager>
{
    public Dictionary<string, Outfit> outfits = [];

    public Outfit? Get(string outfitTemplateId) => outfits.GetValueOrDefault(outfitTemplateId);

    /// <summary>
    /// A new record starts locked with 0 shards, so its existence does not mean that the player
    /// owns the outfit.
    /// </summary>
    public Outfit GetOrCreate(string outfitTemplateId)
    {
        if (!outfits.TryGetValue(outfitTemplateId, out Outfit? outfit))
            outfits[outfitTemplateId] = outfit = new Outfit { templateId = outfitTemplateId };
        return outfit;
    }

    public int GetLvl(string outfitTemplateId) => Get(outfitTemplateId)?.lvl ?? -1;

    public int GetShardCount(string outfitTemplateId) => Get(outfitTemplateId)?.shards ?? 0;

    public bool IsOutfitUnlocked(string outfitTemplateId) => GetLvl(outfitTemplateId) >= 0;

    public void ModifyShardCount(string outfitTemplateId, int delta)
    {
        Outfit outfit = GetOrCreate(outfitTemplateId);
        // Never drops below zero: 3 shards and a delta of -5 leave 0.
        outfit.shards = Math.Max(0, outfit.shards + delta);
    }

    public bool IsCanLevelUp(string outfitTemplateId)
    {
        int lvl = GetLvl(outfitTemplateId);
        // False for an unknown template or at the maximum level. A locked outfit is checked with
        // level -1, so this also covers unlocking.
        return OutfitTemplate.GetById(outfitTemplateId) is { } template && !template.IsAtMaxLvl(lvl)
            && GetShardCount(outfitTemplateId) >= template.GetShardsToNextLvl(lvl);
    }
}
