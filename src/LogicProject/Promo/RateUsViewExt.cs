/*
 * Runs the rating panel from the decision to ask up to the reply. AskOnce applies the conditions
 * and calls Open, which skips them. Initialize hides the hearts, grows them in one by one and
 * makes each report its own position to Light. Light then plays the animation and clicks one of
 * two answer buttons by itself; the click handlers here close the panel and show a reply.
 */
using Lantern;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>Asks the player once, at a good moment, how they like the game. The answer isn't sent anywhere.</summary>
public static class RateUsViewExt
{
    private const string AskedGuide = "RateUs";
    private const int FromGarden = 2, GoodFrom = 4;
    private const float AnswerSec = 0.35f;

    internal static void AskOnce(GardenGame game, GardenGameView gameView)
    {
        if (GardenProgress.GardensFinished(game) < FromGarden || game.guideManager.completedGuideIds.Contains(AskedGuide))
            return;
        // Recorded before the panel opens, so a player who closes it without answering isn't asked
        // again.
        game.guideManager.SetGuideCompleted(AskedGuide);
        Open(game, gameView);
    }

    internal static void Open(GardenGame game, GardenGameView gameView) =>
        Panel.Open<RateUsView>("promo/rate", panel =>
            panel.Initialize(game, gameView, onFeedback: static () => Panel.Tell("Rate/ThanksTitle", "Rate/Thanks"), onStore: null));

    public static void Initialize(BaseGame game, BaseGameView gameView, RateUsView panel)
    {
        if (game.avatarManager.you is { } you)
            panel.avatarYouInfo?.Initialize(game, gameView, you);
        if (game.avatarManager.partner is { } partner)
            panel.avatarPartnerInfo?.Initialize(game, gameView, partner);
        for (int i = 0; i < panel.stars.Length; i++)
        {
            RectTransform star = panel.stars[i];
            star.LocalScale = System.Numerics.Vector3.Zero;
            Tween.Scale(star, 1, 0.35f, delay: 0.3f + i * panel.promptCascadeStep);
            star.GetComponent<Image>()!.Effect = Effect.Grayscale;
            // The click handler needs its own copy: all handlers would share the loop's i and see
            // its final value.
            int count = i + 1;
            star.GetComponent<UI.UIButton>()?.onClick.AddListener(() => Light(panel, count));
        }
    }

    /// <summary>
    /// Lights up the chosen number of hearts one after the other, then clicks the button that fits the rating: one for good ratings, one
    /// for bad ones.
    /// </summary>
    private static void Light(RateUsView panel, int count)
    {
        panel.tutorialHand?.GameObject.SetActive(false);
        for (int i = 0; i < panel.stars.Length; i++)
        {
            RectTransform star = panel.stars[i];
            // All hearts are locked at once, not in the delayed part, so a second tap can't start
            // another rating.
            star.GetComponent<UI.UIButton>()?.Interactable = false;
            bool isLit = i < count;
            star.CallLater(() =>
            {
                star.GetComponent<Image>()!.Effect = isLit ? default : Effect.Grayscale;
                if (isLit)
                    Tween.Punch(star);
            }, i * panel.manualCascadeStep);
        }
        // A count of 4 or more takes the high button, 1 to 3 the low one. If that button is
        // missing, the panel stays open with its hearts locked.
        if ((count >= GoodFrom ? panel.highRatingButton : panel.lowRatingButton) is not { } answer)
            return;
        // One step after the last heart's turn. With 5 hearts and a step of 0.1 s, the last lights
        // at 0.4 s, the button bounces at 0.5 s and is clicked at 0.85 s.
        float litSec = panel.stars.Length * panel.manualCascadeStep;
        answer.CallLater(() => Tween.Punch(answer.Transform), litSec);
        answer.CallLater(answer.OnClick, litSec + AnswerSec);
    }

    public static void OnFeedbackButtonClick(RateUsView panel) => Answer(panel, panel.OnFeedback);

    public static void OnSkipButtonClick(RateUsView panel) => Answer(panel, static () => Panel.Tell("Rate/SorryTitle", "Rate/Sorry"));

    private static void Answer(RateUsView panel, Action? then)
    {
        // The close is requested first, so the reply opens after it.
        panel.RequestClose();
        then?.Invoke();
    }
}
