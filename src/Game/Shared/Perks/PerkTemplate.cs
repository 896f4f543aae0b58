namespace Tolvane.Merrowdale.Template;

/// <summary>A perk that belongs to the player, not to one garden.</summary>
public class PerkTemplate : Template
{
    public StringParamLoc perkTitle;
    public StringParamLoc perkDes;
    public TolAssetSprite? iconSprite;
    public LootChest? bonus;

    public static PerkTemplate? GetTemplateById(string? templateId) => StaticData.Get<PerkTemplateModel>().GetByID(templateId);

    public static PerkTemplate[] GetAllPerkTemplates() => [.. StaticData.Get<PerkTemplateModel>().All];

    public static IReadOnlyList<NeighborPerkTemplate> GetAllNeighborPerkTemplates() => StaticData.Get<PerkTemplateModel>().GetNeighborPerks();
}

/// <summary>What a neighbour brings along, better with each level.</summary>
public class NeighborPerkTemplate : PerkTemplate
{
    public LootChest? unlockCost;
    public LootChest[] bonusByLvl = [];
    public TolAssetPrefab? sprite;

    public LootChest? GetCostToLvl(int lvl) => this.Hook().Ask((LootChest?)null, this, lvl);
}

/// <summary>A perk for all gardens while something lasts.</summary>
public class SharedPerkTemplate : PerkTemplate;

/// <summary>A perk for all gardens, for good.</summary>
public class PermaSharedPerkTemplate : SharedPerkTemplate;

public class PerkTemplateModel() : TemplateListModel<PerkTemplate>(static t => t.templateId)
{
    private NeighborPerkTemplate[]? neighborPerks;

    public IReadOnlyList<NeighborPerkTemplate> GetNeighborPerks() => neighborPerks ??= [.. All.OfType<NeighborPerkTemplate>()];
}
