using Tolvane.Merrowdale.Quests;

namespace Tolvane.Merrowdale.View;

internal sealed class QuestPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("quest", Open),
        new("quest done", Open) { Before = Finish },
        new("quest renovation", Open)
        {
            Before = static game =>
            {
                RenovationPreviews.FinishGarden(game);
                SetQuest(game, coins: 0);
            }
        },
    ];

    /// <summary>Opens the panel of the current quest. If there is none, as for a short time between two quests, begins the next.</summary>
    private static void Open(GardenGame game, GardenGameView view) =>
        Panel.Open<QuestRewardsView>("quests/quest",
            panel => panel.Initialize(game, view, game.questManager.quest ??= QuestMaker.Next(game)));

    /// <summary>Replaces the quest by a finished one for coins. The progress of most other quests follows the garden.</summary>
    private static void Finish(GardenGame game)
    {
        NeedGold(game);
        SetQuest(game, coins: 200);
    }

    /// <summary>Replaces the quest by one for 200 coins, of which some are counted.</summary>
    private static void SetQuest(GardenGame game, int coins)
    {
        LootChoice reward = (game.questManager.quest ?? QuestMaker.Next(game)).rewardChoice!;
        game.questManager.quest = new QuestCollectCoins(200, reward) { curProgress = new IdleNum(coins) };
    }
}
