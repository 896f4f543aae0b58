/*
 * Checks which quests QuestMaker.Next hands out at different stages of a garden, and how quests
 * count, load and are claimed. The position in the row is questManager.questsGenerated, and the
 * story chapters are in storyManager; tests set both to jump to a stage. Quests in a save are put
 * into the PlayerData before Load, so that they take the same way as those of a real save.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Balance;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Quests;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Quests;

public sealed class QuestTests
{
    [Fact]
    public void Collected_gold_counts_once_for_a_quest_after_the_garden_was_reloaded()
    {
        GameModes modes = PlayedGame.Begin();
        // The modes are loaded a second time on purpose: if the first garden still listened, the
        // 30 gold would count as 60.
        modes.Load(new PlayerData());
        modes.PostInitialize();
        var quest = new QuestCollectGold(new IdleNum(100), new LootChoice([LootChest.ChestGems(1)], []));
        modes.gardenGame.questManager.quest = quest;
        modes.gardenGame.ModifyResourceCount(SpecType.Gold, new IdleNum(30), AnalyticsSource.Quest_Claim);
        // Spending doesn't set the quest back: progress stays at 30 and doesn't fall to 20.
        modes.gardenGame.ModifyResourceCount(SpecType.Gold, new IdleNum(-10), AnalyticsSource.Quest_Claim);
        Assert.Equal(new IdleNum(30), quest.curProgress);
    }

    /// <summary>
    /// A save may contain quests that another logic module created: without a reward, for an unknown crop or of an unknown kind.
    /// </summary>
    [Fact]
    public void Quests_saved_by_another_module_can_be_finished_or_are_set_aside()
    {
        LootChoice reward = new(LootChest.ChestGems(1));
        (Quest Quest, bool IsGoingOn)[] theirs =
        [
            (new QuestCollectGold(IdleNum.one, null!), true),
            (new QuestCollectGold(IdleNum.one, new LootChoice([], null)), true),
            (new QuestCropLvl("CropOfYore", 1, reward), false),
            (SerializerUtil.Deserialize<Quest>("""{"strangeType":"QuestOfYore"}""")!, false),
        ];
        // Each quest gets a game of its own, so that one set aside can't affect the next.
        foreach ((Quest quest, bool isGoingOn) in theirs)
        {
            PlayedGame.OpenRules();
            (var modes, var player) = (new GameModes(), new PlayerData());
            // Must come before the next line, which writes to player.gardenSave.
            GardenGameAI.PreInitialization(player);
            (player.gardenSave!.questManager.quest, player.gardenSave.questManager.questsGenerated) = (quest, 1);
            modes.Load(player);
            modes.PostInitialize();
            QuestHudButton button = GameObject.Instantiate(Templates.Load<QuestHudButton>("quests/hud_button")!);
            // The button is set up with the foreign quest before the controller's first update, so
            // it has to cope with a missing reward or an unknown crop.
            button.Initialize(modes.gardenGame, new GameObject("View").AddComponent<GardenGameView>(), null!);
            QuestAISubController feature = modes.gardenGameAI.GetAISubController<QuestAISubController>()!;
            feature.OnFirstUpdate();

            QuestManager quests = modes.gardenGame.questManager;
            // The two gold quests stay current in spite of their missing rewards. The other two
            // move to waiting, and another quest takes their place.
            Assert.Equal((isGoingOn, !isGoingOn), (quests.quest == quest, quests.waiting.Contains(quest)));
            // Fills up whichever quest is current now, so in all four cases one claim must
            // complete one quest.
            quests.quest!.curProgress = quests.quest.tgtProgress;
            feature.ClaimQuest(0, Assert.True);
            Assert.Equal(1, quests.questsCompleted);
        }
    }

    [Fact]
    public void In_a_fully_grown_garden_no_new_quest_is_already_completed()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        PassWritten(game);
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            game.floorManager.GetOrAddFloor(def.defId).lvl = (int)game.Template.gardenMaxLvlType - 1;
        for (int i = 0; i < 12; i++)
        {
            game.questManager.quest = QuestMaker.Next(game);
            // Progress is read after a tick, so that a quest which the grown garden already
            // fulfils would be noticed.
            modes.gardenGameAI.GetAISubController<QuestAISubController>()!.OnUpdateFourFPS(0.25f);
            Assert.True(game.questManager.quest.curProgress < game.questManager.quest.tgtProgress, game.questManager.quest.GetType().Name);
        }
    }

    [Fact]
    public void Late_in_the_game_quests_alternate_between_collecting_gold_and_coins()
    {
        PlayedGame.OpenRules();
        (var modes, var player) = (new GameModes(), new PlayerData());
        modes.Load(player);
        modes.PostInitialize();
        GardenGame game = modes.gardenGame;
        CropFloorDef lowest = game.Template.cropFloorDefs[0];
        // The floor has to be unlocked before a gardener can be chosen for it.
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.ConsumeCostUnlockFloor(lowest.defId);
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.ChooseGardener(lowest.defId, 0, 0, static _ => { });
        Quest[] Four() => [.. Enumerable.Repeat(0, 4).Select(_ => QuestMaker.Next(game))];
        // Counts a quest without gems among its rewards as 0.
        static int Gems(Quest quest) =>
            IdleNumUtil.RoundToInt(quest.rewardChoice!.rewards!.FirstOrDefault(static reward => reward.specType == SpecType.Gems)?.dropCount
                ?? IdleNum.zero);

        PassWritten(game);
        Quest[] row = Four();
        Assert.IsType<QuestCropLvl>(row[0]);
        player.gardenSave!.gardenLvl = 20;
        // In the second round the predecessor is itself a late quest, so the change of kind is
        // also checked from one group of four to the next.
        foreach (int _ in Enumerable.Range(0, 2))
        {
            Quest last = row[^1];
            row = Four();
            // Pairs each quest with the one before it: last with the first, the first with the
            // second and so on. Zip stops after four pairs.
            Assert.All(row.Prepend(last).Zip(row), static pair => Assert.NotEqual(pair.First.GetType(), pair.Second.GetType()));
            Assert.All(row, static quest => Assert.True(quest is QuestCollectGold or QuestCollectCoins && Gems(quest) > 0));
            Assert.True(Gems(row[^1]) >= 2, "The last of four is the one with more gems.");
        }
    }

    /// <summary>
    /// In older versions the quests had another order, so a save may be past the position of the first story without having had it.
    /// </summary>
    [Fact]
    public void A_story_quest_that_was_skipped_comes_next_and_only_once()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        // Finds the first story's place in the row; First throws if there is none among places 1
        // to 20.
        int story = Enumerable.Range(1, 20).First(place => QuestRow.For(game.gardenTemplateId, place, true).Kind == nameof(QuestStory));
        game.questManager.questsGenerated = story;
        Assert.IsType<QuestStory>(QuestMaker.Next(game));
        // Marks the story as told, after which the next quest must be of another kind.
        game.storyManager.lastStoryMainChap = game.storyManager.lastStorySubChap = 0;
        Assert.IsNotType<QuestStory>(QuestMaker.Next(game));
    }

    /// <summary>Skips the garden's fixed quests, so that only general quests follow, whose kinds take turns.</summary>
    private static void PassWritten(GardenGame game) =>
        (game.questManager.questsGenerated, game.storyManager.lastStoryMainChap, game.storyManager.lastStorySubChap) = (500, 0, 0);
}
