namespace Tolvane.Merrowdale.Template;

/// <summary>What a neighbour brings along, better with each level.</summary>
public class NeighborPerkTemplate : PerkTemplate
{
    public LootChest? unlockCost;
    public LootChest[] bonusByLvl = [];
    public TolAssetPrefab? sprite;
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
