namespace Tolvane.Merrowdale.Template;

/// <summary>A perk that the player buys from a neighbour, with a bonus for each level.</summary>
public class NeighborPerkTemplate : PerkTemplate
{
    public LootChest? unlockCost;
    public LootChest[] bonusByLvl = [];
    public TolAssetPrefab? sprite;
}

/// <summary>A perk for all gardens. It is temporary, unless it is a <see cref="PermaSharedPerkTemplate"/>.</summary>
public class SharedPerkTemplate : PerkTemplate;

/// <summary>A permanent perk for all gardens.</summary>
public class PermaSharedPerkTemplate : SharedPerkTemplate;

public class PerkTemplateModel() : TemplateListModel<PerkTemplate>(static t => t.templateId)
{
    private NeighborPerkTemplate[]? neighborPerks;

    public IReadOnlyList<NeighborPerkTemplate> GetNeighborPerks() => neighborPerks ??= [.. All.OfType<NeighborPerkTemplate>()];
}
