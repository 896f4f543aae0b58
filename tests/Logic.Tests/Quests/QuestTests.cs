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

    [Fact]
    public void Where_levels_take_hours_quests_ask_for_gold_and_coins()
    {
        PlayedGame.OpenRules();
        (var modes, var player) = (new GameModes(), new PlayerData());
        modes.Load(player);
        modes.PostInitialize();
        GardenGame game = modes.gardenGame;
        CropFloorDef lowest = game.Template.cropFloorDefs[0];
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.ConsumeCostUnlockFloor(lowest.defId);
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.ChooseGardener(lowest.defId, 0, 0, static _ => { });
        HashSet<Type> Kinds() => [.. Enumerable.Repeat(0, 8).Select(_ => QuestMaker.Next(game).GetType())];

        game.questManager.questsGenerated = 500;
        Assert.Contains(typeof(QuestCropLvl), Kinds());
        player.gardenSave!.gardenLvl = 20;
        Assert.Equal([typeof(QuestCollectGold), typeof(QuestCollectCoins)], Kinds().Order(Comparer<Type>.Create(static (a, b) => string.CompareOrdinal(b.Name, a.Name))));
    }
}
