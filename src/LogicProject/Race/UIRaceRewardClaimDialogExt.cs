/*
 * Shows the player's final rank and prize. The claim button takes the prize from the letter about
 * this race and then opens the leaderboard stored in that letter.
 */
namespace Tolvane.Merrowdale.View;

public static class UIRaceRewardClaimDialogExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceRewardClaimDialog dialog, string eventId, int rankFromZero,
        IEnumerable<LootChest> rewards)
    {
        dialog.rankText!.Text = new StringParamLoc("Race/Rank", rankFromZero + 1);
        // The first three ranks have their own background; from index 3 on they share one.
        dialog.rankBg!.selectedIndex = Math.Min(rankFromZero, 3);
        foreach (LootChest chest in rewards)
            dialog.rewardsPool!.Get<UIChestInfo>()!.Initialize(game, gameView, chest);
    }

    /// <summary>Grants the prize, then shows the final leaderboard.</summary>
    public static void OnClaimButtonClick(BaseGame game, BaseGameView gameView, UIRaceRewardClaimDialog dialog)
    {
        dialog.RequestClose();
        // The letter is found by the race's id. If it is no longer in the mailbox, the dialog just
        // closes, and neither prize nor leaderboard follows.
        if (game.mailboxManager.mails.OfType<MailRaceResult>().FirstOrDefault(m => m.eventId == dialog.EventId) is not { } letter)
            return;
        LettersPanel.Take((GardenGameView)gameView, letter);
        Panel.Open<UIRaceLeaderboardView>("race/result",
            panel => panel.Initialize(game, gameView, letter.eventId!, letter.leaderboardEntries!));
    }
}
