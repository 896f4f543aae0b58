using Merrowdale.Tests.Houses;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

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
}
