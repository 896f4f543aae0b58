/*
 * Forwards questions and commands to the logic module through hooks, passing the garden along so
 * that the rules can read and change its model.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>Calls to the garden's rules in the logic module.</summary>
public partial class GardenGame
{
    public bool IsHaveAlert() => this.Hook().Ask(false, this);

    public void GrantLoot(LootChest chest, AnalyticsSource src, string secondaryContext = "") =>
        this.Hook().Call(this, chest, src, secondaryContext);

    public override float GetMoveSpeed(Unit unit) => this.Hook().Ask(1f, this, unit);

    public override int GetItemBoxCapacity(string itemBoxId) => this.Hook().Ask(0, this, itemBoxId);

    /// <summary>
    /// Static, because GardenGameAI needs the price of the first floor for a new save before a
    /// garden model exists. The caller therefore supplies the garden, floor and level.
    /// </summary>
    public static IdleNum GetFloorUnlockCost(string gardenTemplateId, string floorId, int gardenLvl) =>
        Hook.For<GardenGame>().Ask(IdleNum.zero, gardenTemplateId, floorId, gardenLvl);

    public IdleNum GetFloorUnlockCost(string floorId) => GetFloorUnlockCost(gardenTemplateId, floorId, gardenLvl);
}
