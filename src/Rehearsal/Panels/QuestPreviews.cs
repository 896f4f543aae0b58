using Tolvane.Merrowdale.Quests;

namespace Tolvane.Merrowdale.View;

internal sealed class QuestPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("quest", Open),
        new("quest done", Open) { Before = Finish },
        new("quest renovation", static (game, view) =>
        {
            RenovationPreviews.FinishGarden(game);
            Open(game, view);
        }),
    ];

    /// <summary>Opens the panel of the current quest. Between two quests there is none for a short time; then nothing opens.</summary>
    private static void Open(GardenGame game, GardenGameView view)
    {
        if (game.questManager.quest is { } quest)
            Panel.Open<QuestRewardsView>("quests/quest", panel => panel.Initialize(game, view, quest));
    }

    /// <summary>Replaces the quest by a finished one for coins. The progress of most other quests follows the garden.</summary>
    private static void Finish(GardenGame game)
    {
        NeedGold(game);
        LootChoice reward = (game.questManager.quest ?? QuestMaker.Next(game)).rewardChoice!;
        game.questManager.quest = new QuestCollectCoins(200, reward) { curProgress = new IdleNum(200) };
    }
}
