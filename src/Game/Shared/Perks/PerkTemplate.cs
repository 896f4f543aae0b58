namespace Tolvane.Merrowdale.Template;

/// <summary>
/// Defines a perk: its texts, icon and bonus. The perks that a player has are saved with the data that all modes share, so they aren't lost
/// with a garden.
/// </summary>
public class PerkTemplate : Template
{
    public StringParamLoc perkTitle;
    public StringParamLoc perkDes;
    public TolAssetSprite? iconSprite;
    public LootChest? bonus;

    public static PerkTemplate? GetTemplateById(string? templateId) => LoadedData.Get<PerkTemplateModel>().GetByID(templateId);

    public static PerkTemplate[] GetAllPerkTemplates() => [.. LoadedData.Get<PerkTemplateModel>().All];

    public static IReadOnlyList<NeighborPerkTemplate> GetAllNeighborPerkTemplates() =>
        LoadedData.Get<PerkTemplateModel>().GetNeighborPerks();
}

public class AfkGoldPerkTemplate : PerkTemplate;

public class AfkXpPerkTemplate : PerkTemplate;

public class ConnectorCDRPerkTemplate : PerkTemplate;

public class HotTipPerkTemplate : PerkTemplate;

public class MvSpdBarrenPerkTemplate : PerkTemplate;

public class MvSpdLushPerkTemplate : PerkTemplate;

public class TipHarvestSpdPerkTemplate : PerkTemplate;
