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
