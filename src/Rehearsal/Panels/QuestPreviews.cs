namespace Tolvane.Merrowdale.View;

internal sealed class QuestPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("quest", Open),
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
}
