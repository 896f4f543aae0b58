/*
 * Opens clothes boxes through the lootbox controller and reads the result from the stamp card.
 * Boxes opened before the race is joined must leave the card empty. Those opened afterwards add
 * stamps, which Claim turns into a golden button.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Race;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Events;

/// <summary>Boxes of clothes that are opened during a race fill a stamp card.</summary>
public class StampCardTests
{
    private readonly GameModes modes = PlayedGame.Begin();

    private GardenGame Game => modes.gardenGame;

    [Fact]
    public void Ten_opened_clothes_boxes_earn_one_golden_button_and_the_rest_carry_over()
    {
        Open(3);
        Assert.Equal(0, StampCard.Count(Game));

        Game.liveEventManager.eventId = LiveEventDef.GetActive()!.id;
        // Eleven boxes and the legendary one make 12 stamps, and the box of furniture adds none.
        // The first Claim takes 10 for one button. The second finds only 2 and must change
        // nothing.
        Open(11);
        Game.GrantLoot(new LootChest(SpecType.Lootbox, IdleNum.one, "LegendaryOutfitLootboxTemplate"), AnalyticsSource.Store_Special);
        Game.GrantLoot(new LootChest(SpecType.Lootbox, IdleNum.one, "CozyFurnitureLootboxTemplate"), AnalyticsSource.Store_Special);
        StampCard.Claim(Game);
        StampCard.Claim(Game);
        Assert.Equal(new IdleNum(1), Game.GetResourceCount(SpecType.OutfitLootKeyGuaranteed));
        Assert.Equal(2, StampCard.Count(Game));
    }

    private void Open(int boxes)
    {
        // The keys are added first because the controller takes the same number of them as the
        // cost of opening.
        Game.ModifyResourceCount(SpecType.OutfitLootKeySmall, new IdleNum(boxes), AnalyticsSource.RaceBox_Open);
        modes.gardenGameAI.GetAISubController<LootboxGardenAISubController>()!.ConsumeCostToOpenLootbox(
            [new LootChest(SpecType.OutfitLootKeySmall, new IdleNum(boxes))]);
    }
}
