namespace Tolvane.Merrowdale.Template;

/// <summary>A kind of outfit, which is worn in one slot. The player unlocks it and raises its level with shards.</summary>
public class OutfitTemplate : Template
{
    public StringParamLoc name;
    public GearRarity rarity;
    public GearSlot slot;
    [Refers(typeof(LootboxTemplateModel))] public string? featuredLootboxId;
    public int unlockMainChap;
    public LootChest[]? secondaryEfx;

    /// <summary>
    /// Whether the outfit hides what the player chose at the mirror: the hat (the code calls it "hair"), or glasses and marks on the face.
    /// </summary>
    public bool isRemoveHair, isRemoveFace;

    public TolAssetSprite? iconSprite;
    public TolAssetPrefab? viewPrefab;

    /// <summary>
    /// Name of the part in the bears' rig that displays this outfit, and the materials for the areas of its sprite: cloth, cloth2 and trim.
    /// </summary>
    public string? part;

    public Dictionary<string, string>? materials;

    public static OutfitTemplate? GetById(string? outfitTemplateId) => LoadedData.Find<OutfitTemplateModel>()?.GetByID(outfitTemplateId);

    public static IReadOnlyList<OutfitTemplate>? GetOutfitTemplatesByRarity(GearRarity rarity) =>
        LoadedData.Get<OutfitTemplateModel>().GetByRarity(rarity);

    public static IReadOnlyList<OutfitTemplate>? GetOutfitTemplatesBySlotRarity(GearSlot slot, GearRarity rarity) =>
        LoadedData.Get<OutfitTemplateModel>().GetBySlotAndRarity(slot, rarity);

    public IdleNum GetPrimaryEfxMul(int gearLvl) => this.Hook().Ask(IdleNum.zero, this, gearLvl);

    public LootChest[]? GetSecondaryEfx(int gearLvl) => this.Hook().Ask((LootChest[]?)null, this, gearLvl);

    public bool IsAtMaxLvl(int gearLvl) => this.Hook().Ask(true, this, gearLvl);

    public int GetMaxLvl() => this.Hook().Ask(0, this);

    public int GetShardsToNextLvl(int gearLvl) => this.Hook().Ask(1, this, gearLvl);

    /// <summary>Returns the outfit's bonus of the given type at the given level; 0 if it has none, or while the outfit is locked.</summary>
    public IdleNum GetEfxMul(int gearLvl, SpecType specType, string? dropType, int dropLvl)
    {
        if (gearLvl < 0)
            return IdleNum.zero;
        if (specType == SpecType.OutfitAllCoinMulAdditive)
            return GetPrimaryEfxMul(gearLvl);
        return Array.Find(GetSecondaryEfx(gearLvl) ?? [],
            e => e.specType == specType && e.dropType == dropType && e.dropLvl == dropLvl)?.dropCount ?? IdleNum.zero;
    }
}

public class OutfitTemplateModel() : TemplateListModel<OutfitTemplate>(static t => t.templateId)
{
    private Dictionary<GearRarity, List<OutfitTemplate>>? dataByRarity;
    private Dictionary<(GearSlot, GearRarity), List<OutfitTemplate>>? dataBySlotRarity;

    public IReadOnlyList<OutfitTemplate>? GetByRarity(GearRarity rarity) =>
        (dataByRarity ??= GroupBy(static t => t.rarity)).GetValueOrDefault(rarity);

    public IReadOnlyList<OutfitTemplate>? GetBySlotAndRarity(GearSlot slot, GearRarity rarity) =>
        (dataBySlotRarity ??= GroupBy(static t => (t.slot, t.rarity))).GetValueOrDefault((slot, rarity));

    /// <summary>
    /// Checks that outfits are complete: for each head piece there must be one for the body ("Bd...") and one for the hands ("Hn...").
    /// </summary>
    public override void ExporterVerify()
    {
        base.ExporterVerify();
        GearRarity[] rarities = [GearRarity.Common, GearRarity.Rare, GearRarity.Epic, GearRarity.Legendary];
        foreach (OutfitTemplate head in rarities.SelectMany(rarity => GetBySlotAndRarity(GearSlot.Head, rarity) ?? []))
        {
            string name = head.templateId.Replace("OutfitTemplate", "")[2..] + "OutfitTemplate";
            foreach ((string part, string prefix) in new[] { ("body", "Bd"), ("hand", "Hn") })
                if (GetByID(prefix + name) == null)
                    throw new InvalidDataException(
                        $"[OutfitTemplateModel].ExporterVerify Failed to find corresponding {part} outfit {prefix}{name} for: {head.templateId}");
        }
    }
}
