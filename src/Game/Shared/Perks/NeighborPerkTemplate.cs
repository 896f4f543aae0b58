namespace Tolvane.Merrowdale.Template;

/// <summary>The bonus that a neighbour brings, which grows with each level.</summary>
public class NeighborPerkTemplate : PerkTemplate
{
    public LootChest? unlockCost;
    public LootChest[] bonusByLvl = [];
    public TolAssetPrefab? sprite;
}

/// <summary>A temporary perk for all gardens.</summary>
public class SharedPerkTemplate : PerkTemplate;

/// <summary>A permanent perk for all gardens.</summary>
public class PermaSharedPerkTemplate : SharedPerkTemplate;

public class PerkTemplateModel() : TemplateListModel<PerkTemplate>(static t => t.templateId)
{
    private NeighborPerkTemplate[]? neighborPerks;

    public IReadOnlyList<NeighborPerkTemplate> GetNeighborPerks() => neighborPerks ??= [.. All.OfType<NeighborPerkTemplate>()];
}
