/*
 * Keeps the entry card for voting in step with the votes that the player has left. Initialize sets
 * the reward and runs OnUpdateFourFPS at once, so the panels are right before the first periodic
 * update.
 */
namespace Tolvane.Merrowdale.View;

public static class UIChallengeVoteStartWidgetExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeVoteStartWidget widget,
        HouseChallengeEventDef eventDef, HouseChallengeDef def)
    {
        widget.uiReward?.Initialize(game, gameView, ChallengeHouseAISubControllerExt.VoteReward);
        OnUpdateFourFPS(game, gameView, widget);
    }

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIChallengeVoteStartWidget widget)
    {
        int left = game.GetChallengeHouseNumVotesLeft();
        bool isOpen = game.IsShowChallengeHouseVotePanel();
        widget.votePanel!.SetActive(isOpen);
        widget.rewardPanel?.SetActive(isOpen);
        widget.timerPanel!.SetActive(!isOpen);
        widget.timerText?.Text = left > 0 ? new StringParamLoc("Challenge/VotesLeft", left) : new StringParamLoc("Challenge/NoVotes");
    }

    /// <summary>
    /// ChallengeDef must be set once there is a listener; without one, the argument isn't evaluated
    /// either.
    /// </summary>
    public static void OnVoteButtonClick(HouseGame game, HouseGameView gameView, UIChallengeVoteStartWidget widget) =>
        widget.onButtonClick?.Invoke(widget.ChallengeDef!.GetChallengeHouseId());
}
