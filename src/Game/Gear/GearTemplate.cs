namespace Tolvane.Merrowdale.Template;

/// <summary>A kind of gear. It levels up by using up other gear; the rules define what a level is worth.</summary>
public class GearTemplate : Template
{
    public StringParamLoc name;
    public GearTags tags;
    public GearRarity rarity;
    public GearSlot slot;

    /// <summary>IDs of the gear that is used up to craft this one; empty for gear without a blueprint.</summary>
    [Refers(typeof(GearTemplateModel))] public string[]? recipe;

    public LootChest[]? secondaryEfx;

    /// <summary>Whether the gear hides the hat that the player chose at the mirror. The code calls these hats "hair".</summary>
    public bool isRemoveHair;

    public TolAssetSprite? iconSprite;
    public TolAssetPrefab? viewPrefab;

    /// <summary>
    /// Name of the part in the bears' rig that displays this gear, and the materials for the areas of its sprite: cloth, cloth2 and trim.
    /// </summary>
    public string? part;

    public Dictionary<string, string>? materials;

    public static GearTemplate? GetById(string? gearTemplateId) => LoadedData.Find<GearTemplateModel>()?.GetByID(gearTemplateId);

    public static IReadOnlyList<GearTemplate>? GetGearTemplatesByRarity(GearRarity rarity) =>
        LoadedData.Get<GearTemplateModel>().GetByRarity(rarity);

    public static IReadOnlyList<GearTemplate>? GetGearTemplatesBySlotRarity(GearSlot slot, GearRarity rarity) =>
        LoadedData.Get<GearTemplateModel>().GetBySlotAndRarity(slot, rarity);

    public bool IsAtMaxLvl(int gearLvl) => this.Hook().Ask(true, this, gearLvl);

    public IdleNum GetXpToNextLvl(int gearLvl) => this.Hook().Ask(IdleNum.one, this, gearLvl);

    /// <summary>Adds experience and returns the new level. Experience beyond the highest level is lost.</summary>
    public void CalcLvlUpResult(int curGearLvl, IdleNum curXp, IdleNum addXp, out int newGearLvl, out IdleNum newXp)
    {
        (newGearLvl, newXp) = (curGearLvl, curXp + addXp);
        while (!IsAtMaxLvl(newGearLvl))
        {
            IdleNum needed = GetXpToNextLvl(newGearLvl);
            // Also stop at a level that needs no experience; otherwise the loop might never end.
            if (newXp < needed || needed <= IdleNum.zero)
                return;
            newXp -= needed;
            newGearLvl++;
        }
        newXp = IdleNum.zero;
    }
}

public class GearTemplateModel() : TemplateListModel<GearTemplate>(static t => t.templateId)
{
    private Dictionary<GearRarity, List<GearTemplate>>? dataByRarity;
    private Dictionary<(GearSlot, GearRarity), List<GearTemplate>>? dataBySlotRarity;

    public IReadOnlyList<GearTemplate>? GetByRarity(GearRarity rarity) =>
        (dataByRarity ??= GroupBy(static t => t.rarity)).GetValueOrDefault(rarity);

    public IReadOnlyList<GearTemplate>? GetBySlotAndRarity(GearSlot slot, GearRarity rarity) =>
        (dataBySlotRarity ??= GroupBy(static t => (t.slot, t.rarity))).GetValueOrDefault((slot, rarity));
}
