/*
 * Defines the outfits, pet outfits and skins that static data supplies, with lookups by id, rarity
 * and slot. Each lookup goes through the model class of its kind, which StaticData holds once
 * loaded. The by-id methods return null while that model is missing, whereas the list methods
 * throw. Figures that depend on an outfit's level come from hooks, and GetEfxMul joins them into
 * the value of one effect.
 */
namespace Tolvane.Merrowdale.Template;

/// <summary>Clothes that are opened and improved with shards.</summary>
public class OutfitTemplate : Template
{
    public StringParamLoc name;
    public GearRarity rarity;
    public GearSlot slot;
    public string? featuredLootboxId;
    public int unlockMainChap;
    public LootChest[]? secondaryEfx;
    public bool isRemoveHair;
    public bool isRemoveFace;
    public TolAssetSprite? iconSprite;
    public TolAssetPrefab? viewPrefab;

    public static OutfitTemplate? GetById(string? outfitTemplateId) => StaticData.Find<OutfitTemplateModel>()?.GetByID(outfitTemplateId);

    public static List<OutfitTemplate> GetOutfitTemplatesByRarity(GearRarity rarity) => StaticData.Get<OutfitTemplateModel>().FindAll(t => t.rarity == rarity);

    public static List<OutfitTemplate> GetOutfitTemplatesBySlotRarity(GearSlot slot, GearRarity rarity) =>
        StaticData.Get<OutfitTemplateModel>().FindAll(t => t.slot == slot && t.rarity == rarity);

    public IdleNum GetPrimaryEfxMul(int gearLvl) => this.Hook().Ask(IdleNum.zero, this, gearLvl);

    public LootChest? GetPrimaryEfx(int gearLvl) => this.Hook().Ask((LootChest?)null, this, gearLvl);

    public LootChest[]? GetSecondaryEfx(int gearLvl) => this.Hook().Ask((LootChest[]?)null, this, gearLvl);

    public bool IsAtMaxLvl(int gearLvl) => this.Hook().Ask(true, this, gearLvl);

    public int GetMaxLvl() => this.Hook().Ask(0, this);

    public int GetShardsToNextLvl(int gearLvl) => this.Hook().Ask(1, this, gearLvl);

    /// <summary>What the clothes add to one effect; nothing while they are locked.</summary>
    public IdleNum GetEfxMul(int gearLvl, SpecType specType, string? dropType, int dropLvl)
    {
        // Levels below zero stand for a locked outfit, so level 0 already counts as opened and
        // goes on to the hooks.
        if (gearLvl < 0)
            return IdleNum.zero;
        if (specType == SpecType.OutfitAllCoinMulAdditive)
            return GetPrimaryEfxMul(gearLvl);
        // All three fields must match, and a null dropType matches only a null one. The first
        // match wins: entries of 2 and 3 for the same effect give 2, not 5. No list or no match
        // gives zero.
        return Array.Find(GetSecondaryEfx(gearLvl) ?? [], e => e.specType == specType && e.dropType == dropType && e.dropLvl == dropLvl)?.dropCount ?? IdleNum.zero;
    }
}

public class OutfitTemplateModel() : TemplateListModel<OutfitTemplate>(static t => t.templateId);

/// <summary>Something that a pet wears. Without a price it is free.</summary>
public class PetOutfitTemplate : Template
{
    public StringParamLoc name;
    public PetOutfitSlot slot;
    public LootChest? cost;
    public TolAssetSprite? iconSprite;
    public TolAssetPrefab? viewPrefab;

    /// <summary>
    /// A cost with a zero dropCount counts as free, just as a null cost does: 0 gives false, 50
    /// gives true.
    /// </summary>
    public bool IsPremium => cost is { dropCount.isZero: false };

    public static PetOutfitTemplate? GetById(string? petOutfitTemplateId) => StaticData.Find<PetOutfitTemplateModel>()?.GetByID(petOutfitTemplateId);

    public static List<PetOutfitTemplate> GetBySlot(PetOutfitSlot slot, bool isPremium) =>
        StaticData.Get<PetOutfitTemplateModel>().FindAll(t => t.slot == slot && t.IsPremium == isPremium);
}

public class PetOutfitTemplateModel() : TemplateListModel<PetOutfitTemplate>(static t => t.templateId);

/// <summary>Another look for a character.</summary>
public class SkinTemplate : Template
{
    public string baseUnitId = "";
    public StringParamLoc name;
    public TolAssetPrefab? spritePrefab;
    public TolAssetSprite? thumbnailSprite;

    public static SkinTemplate? GetById(string? templateId) => StaticData.Find<SkinTemplateModel>()?.GetByID(templateId);
}

/// <summary>
/// Adds nothing to SkinTemplate; records of this type fit in SkinTemplateModel, where
/// SkinTemplate.GetById looks.
/// </summary>
public class FestivalSkinTemplate : SkinTemplate;

public class PetSkinTemplate : SkinTemplate;

public class SkinTemplateModel() : TemplateListModel<SkinTemplate>(static t => t.templateId);
