/*
 * Drives one of the two room cards in the vote panel. Initialize shows the room with a working
 * vote button and hides the rating; after a vote, PlayRevealAnimation swaps the button for the
 * rating. IsPlayingAnim is set before the stars start and cleared by their completion callback,
 * and UIChallengeVoteViewExt.Reveal polls it before it asks for the next pair.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIChallengeVoteHouseWidgetExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeVoteHouseWidget widget,
        ChallengeHouseVoteOption voteOption, int optionIndex)
    {
        widget.houseRndr?.Render(game, gameView, voteOption.house!.houseTemplateId, isShowUnit: true, voteOption.house);
        widget.rating?.GameObject.SetActive(false);
        widget.button!.Interactable = true;
        widget.button.buttonText?.Transform.Parent?.GameObject.SetActive(true);
    }

    public static void PlayRevealAnimation(this UIChallengeVoteHouseWidget widget, HouseGame game, HouseGameView gameView, bool isVoted)
    {
        widget.button!.buttonText?.Transform.Parent?.GameObject.SetActive(false);
        if (isVoted)
            Tween.Punch(widget.Transform, 0.08f, 0.5f);
        // A card without a rating doesn't raise IsPlayingAnim, so Reveal has nothing to wait for
        // here.
        if (widget.rating is not { } rating)
            return;
        widget.IsPlayingAnim = true;
        rating.GameObject.SetActive(true);
        rating.Initialize(game, gameView, null, null);
        rating.onAnimStarCompleted = _ => widget.OnRevealAnimationDone();
        rating.NormalizedRating = widget.VoteOption!.normalizedRating;
        rating.PlayAnimation();
    }

    public static void OnRevealAnimationDone(this UIChallengeVoteHouseWidget widget) => widget.IsPlayingAnim = false;

    public static bool IsRevealAnimationDone(this UIChallengeVoteHouseWidget widget) => !widget.IsPlayingAnim;
}
