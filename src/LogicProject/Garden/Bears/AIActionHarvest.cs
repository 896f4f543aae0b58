using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Renovation;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Harvests a crop and sets its value. Upgrades that the player buys while the crop is carried to the till don't change this value.
/// </summary>
internal sealed class AIActionHarvest : AIActionBase
{
    private UnitStateHarvesting? harvesting;

    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        var game = (GardenGame)context.game;
        if (harvesting == null)
        {
            bool isInstant = game.IsLucky(ClothesBonuses.InstantChance(game, BuffManager.Of(unit).Talent));
            float sec = isInstant ? 0 : (float)GardenIncome.Of(game).HarvestSec(unit.roomTemplateId!) * Keepsakes.TakeEagerness(unit);
            unit.SetUnitState(harvesting = new UnitStateHarvesting(
                sec + AIDispatchCoreGarden.Of((GardenLogicContext)context).Carriers.SecTillBack(game, unit))
            {
                cropTemplateId = unit.roomTemplateId,
            });
        }
        harvesting.harvestSec -= deltaTime;
        if (harvesting.harvestSec > 0)
            return;
        isCompleted = true;
        unit.SetUnitState(new UnitStateCarryCrop(unit.roomTemplateId!,
            LootChest.ChestGold(GardenIncome.Of(game).Delivery(unit.roomTemplateId!))));
        Tips.Roll((GardenLogicContext)context, unit);
    }
}
