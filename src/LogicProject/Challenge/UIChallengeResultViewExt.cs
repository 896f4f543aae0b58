/*
 * Takes a verdict from the claim to the screen. Open claims it through the server, Show grants the
 * reward and opens the panel, and Initialize fills the panel and starts the hearts. The reward
 * stays hidden until the heart animation reports its end, and a click on the screen shortens the
 * wait by skipping the animation.
 */
using Lantern;
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with the verdict on a submitted room and the reward, which is granted before the animation starts.</summary>
public static class UIChallengeResultViewExt
{
    internal static void Open(HouseGame game, HouseGameView gameView, ChallengeHouseResult result) =>
        Core.GameModes.instance!.houseGameAI.GetAISubController<ChallengeHouseAISubController>()!.ClaimChallengeHouseWithServer(
            result.eventId!, result.challengeHouseId!, isThere =>
        {
            // The verdict is read again after the claim instead of using the one passed in. If the
            // claim fails or no verdict is left, nothing opens and nothing is granted.
            ChallengeHouseResult? verdict = isThere ? Challenges.Verdict(game) : null;
            if (verdict != null)
                Show(game, gameView, verdict);
        });

    internal static void Show(HouseGame game, HouseGameView gameView, ChallengeHouseResult verdict)
    {
        // Granted before the panel opens, so closing it early does not cost the player the reward.
        ChallengeHouseAISubControllerExt.Reward(game, verdict);
        Panel.Open<UIChallengeResultView>("challenge/result", panel => panel.Initialize(game, gameView, verdict));
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeResultView panel, ChallengeHouseResult result)
    {
        HouseChallengeDef? def = Challenges.Find(result.eventId, result.challengeHouseId);
        panel.challengeInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetEventDef(result.eventId), def);
        panel.houseRender?.Render(game, gameView, result.house!.houseTemplateId, isShowUnit: true, result.house);
        panel.rewards?.Initialize(game, gameView, HouseChallengeEventDef.GetEventDef(result.eventId), def);
        panel.rewards?.SetRating(result.normalizedRating);
        panel.rewardPanel?.SetActive(false);
        // The parent of the reward panel is shown only if the rating earns something, while the
        // panel itself, hidden above, waits for the animation.
        panel.rewardPanel?.Transform.Parent!.GameObject.SetActive(Ratings.Reward(def, result.normalizedRating).Any());
        List<VisitorsWord> visitors = [];
        panel.GameObject.GetComponentsInChildren(visitors);
        // Each word gets its index, so that the visitors can differ in what they say about the
        // same result.
        for (int i = 0; i < visitors.Count; i++)
            visitors[i].Say(result, i);
        if (panel.challengeInfo?.Find<UIChallengeInfoRating>() is not { } rating)
            return;
        // The rating and the callback must be in place before the animation is started below, as
        // it reads the first when it begins and calls the second when it ends.
        rating.NormalizedRating = result.normalizedRating;
        rating.onAnimStarCompleted = _ =>
        {
            bool isPraised = Ratings.Reward(def, result.normalizedRating).Any();
            panel.rewardPanel?.SetActive(isPraised);
            if (isPraised)
                panel.vfxPool?.Get();
        };
        panel.Anim_SetReadyToShowRating();
    }

    public static void Anim_SetReadyToShowRating(UIChallengeResultView panel, ChallengeHouseResult? result) =>
        panel.challengeInfo?.Find<UIChallengeInfoRating>()?.PlayAnimation();

    /// <summary>
    /// Skipping still runs the completion callback, so the reward appears at once.
    /// </summary>
    public static void OnScreenButtonClick(UIChallengeResultView panel) =>
        panel.challengeInfo?.Find<UIChallengeInfoRating>()?.SkipAnimation();
}
