using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Quests;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Quests;

public sealed class QuestTests
{
    [Fact]
    public void Gold_counts_once_after_the_garden_was_loaded_again()
    {
        GameModes modes = PlayedGame.Begin();
        modes.Load(new PlayerData());
        modes.PostInitialize();
        var quest = new QuestCollectGold(new IdleNum(100), new LootChoice([LootChest.ChestGems(1)], []));
        modes.gardenGame.questManager.quest = quest;
        modes.gardenGame.ModifyResourceCount(SpecType.Gold, new IdleNum(30), AnalyticsSource.Quest_Claim);
        modes.gardenGame.ModifyResourceCount(SpecType.Gold, new IdleNum(-10), AnalyticsSource.Quest_Claim);
        Assert.Equal(new IdleNum(30), quest.curProgress);
    }

    [Fact]
    public void Where_everything_is_grown_no_quest_is_done_before_it_starts()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        // Long past the written ones.
        game.questManager.questsGenerated = 500;
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            game.floorManager.GetOrAddFloor(def.defId).lvl = (int)game.Template.gardenMaxLvlType - 1;
        for (int i = 0; i < 12; i++)
        {
            game.questManager.quest = QuestMaker.Next(game);
            modes.gardenGameAI.GetAISubController<QuestAISubController>()!.OnUpdateFourFPS(0.25f);
            Assert.True(game.questManager.quest.curProgress < game.questManager.quest.tgtProgress, game.questManager.quest.GetType().Name);
        }
    }
}
