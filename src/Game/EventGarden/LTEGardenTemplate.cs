namespace Tolvane.Merrowdale.Template;

/// <summary>The garden of an event that runs for a few days, with its cards. Each card stands for a gardener and gives a bonus.</summary>
public class LTEGardenTemplate : GardenTemplate
{
    public LTECardDef[] cardDefs = [];
}

public enum LTECardRarity { Common = 0, Rare = 1, Epic = 2 }

public class LTECardDef
{
    private const int MaxLvl = 10;

    [Refers(typeof(UnitTemplateModel))] public string staffTemplateId = "";
    public LTECardRarity rarity;

    /// <summary>The card's bonus at each level. Levels are counted from 0.</summary>
    public LootChest[] bonusByLvl = [];

    public static LTECardDef Create(string staffTemplateId, LTECardRarity rarity, LootChest[] bonusByLvl) =>
        new() { staffTemplateId = staffTemplateId, rarity = rarity, bonusByLvl = bonusByLvl };

    /// <summary>Creates a card that raises what one floor earns.</summary>
    public static LTECardDef CreateFloorCardDef(string staffTemplateId, int floorIndex) =>
        Create(staffTemplateId, LTECardRarity.Common, ExporterGetBonusByLvl_FloorProfitMul(floorIndex));

    /// <summary>Creates a card whose bonus applies to the whole garden ("ship"). Each level raises the bonus by the same amount.</summary>
    public static LTECardDef CreateShipCardDef(string staffTemplateId, SpecType bonus, double perLvl) =>
        Create(staffTemplateId, LTECardRarity.Rare,
            [.. Enumerable.Range(1, MaxLvl).Select(lvl => new LootChest(bonus, new IdleNum(1 + perLvl * lvl)))]);

    /// <summary>
    /// Returns the bonuses of a floor card by level. The factor for the floor's income doubles with each level: 2, 4, 8 ... 1024.
    /// </summary>
    public static LootChest[] ExporterGetBonusByLvl_FloorProfitMul(int floorIndex) =>
        [.. Enumerable.Range(1, MaxLvl).Select(lvl => LootChest.ChestStaffLTEFLoorProfitMul(floorIndex, 1 << lvl))];
}
