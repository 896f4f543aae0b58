namespace Tolvane.Merrowdale.Model;

/// <summary>What the rules of the garden answer.</summary>
public partial class GardenGame
{
    public bool IsHaveAlert() => this.Hook().Ask(false, this);

    public override bool IsHaveEnough(LootChest chest) => this.Hook().Ask(false, this, chest);

    public void GrantLoot(LootChest chest, AnalyticsSource src, string secondaryContext = "") => this.Hook().Call(this, chest, src, secondaryContext);

    public override IdleNum GetPlayerOwnCount(LootChest chest) => this.Hook().Ask(IdleNum.zero, this, chest);

    public override float GetMoveSpeed(Unit unit) => this.Hook().Ask(1f, this, unit);

    public override int GetItemBoxCapacity(string itemBoxId) => this.Hook().Ask(0, this, itemBoxId);

    public Item? GetItem(long itemId) => this.Hook().Ask((Item?)null, this, itemId);

    public static IdleNum GetFloorUnlockCost(string gardenTemplateId, string floorId, int gardenLvl) =>
        Hook.For<GardenGame>().Ask(IdleNum.zero, gardenTemplateId, floorId, gardenLvl);

    public IdleNum GetFloorUnlockCost(string floorId) => GetFloorUnlockCost(gardenTemplateId, floorId, gardenLvl);

    public bool IsFloorUnlocked(string floorId) => this.Hook().Ask(false, this, floorId);

    public IdleNum GetPerkUpgradeCostWithDifficulty(string floorId, SpecType specType, int tgtLvl) => this.Hook().Ask(IdleNum.zero, this, floorId, specType, tgtLvl);

    public List<AutoUpgradeOption> GetManualPerkList() => this.Hook().Ask(new List<AutoUpgradeOption>(), this);

    public LootChest GetPretigeRequirement() => this.Hook().Ask(new LootChest(), this);
}
