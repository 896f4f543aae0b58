/*
 * Puts Ratings.MostHearts hearts into a pool and draws a rating on them, either directly through
 * SetNormalizedRating or over time through PlayAnimation. Both end in Show, which sets the number
 * and the hearts together. NormalizedRating must be set before PlayAnimation, because Fill reads
 * it once at its start.
 */
using System.Collections;
using Lantern;
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a rating as hearts that fill one after the other; the last one may stay partly filled.</summary>
public static class UIChallengeInfoRatingExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoRating info)
    {
        info.starRatingPool!.ReleaseAll();
        for (int i = 0; i < Ratings.MostHearts; i++)
            info.starRatingPool.Get<UIChallengeRatingSingleView>();
        if (info.playAnimOnInitialize)
            info.PlayAnimation();
    }

    public static void SetNormalizedRating(this UIChallengeInfoRating info, float normalizedRating)
    {
        info.NormalizedRating = normalizedRating;
        Show(info, Ratings.VerdictHearts(normalizedRating));
    }

    public static void PlayAnimation(this UIChallengeInfoRating info)
    {
        // Stops a running animation so that two do not draw on the same hearts. The stopped one
        // does not reach its completion callback.
        info.StopRoutine(info.AnimCoroutine);
        info.AnimCoroutine = info.StartRoutine(Fill(info));
    }

    /// <summary>
    /// Copies IsPlayingAnim, so a click outside an animation leaves the flag false.
    /// </summary>
    public static void SkipAnimation(this UIChallengeInfoRating info) => info.IsSkipAnim = info.IsPlayingAnim;

    /// <summary>Fills the hearts gradually, or at once if the player skips the animation.</summary>
    private static IEnumerator Fill(UIChallengeInfoRating info)
    {
        float hearts = Ratings.VerdictHearts(info.NormalizedRating);
        (info.IsPlayingAnim, info.IsSkipAnim) = (true, false);
        // Grows by the share of the duration that each frame takes: with a duration of 2 and
        // frames of 0.5, part is 0, 0.25, 0.5 and 0.75.
        for (float part = 0; part < 1 && !info.IsSkipAnim; part += Clock.Delta / info.animDuration)
        {
            Show(info, hearts * Ease.InOutQuad.At(part));
            yield return null;
        }
        // The loop ends before part 1 is drawn, or earlier on a skip, so the exact rating is set
        // here.
        info.SetNormalizedRating(info.NormalizedRating);
        (info.IsPlayingAnim, info.IsSkipAnim) = (false, false);
        // Called last, after a skip as well, so listeners can rely on it.
        info.onAnimStarCompleted?.Invoke(hearts);
    }

    private static void Show(UIChallengeInfoRating info, float hearts)
    {
        info.DisplayRating = hearts;
        info.ratingText?.Text = new StringParamLoc("Challenge/Rating", MathF.Round(hearts, 1));
        // With 3.4 hearts the first three are full, the fourth is filled to 0.4 and later ones are
        // empty.
        for (int i = 0; i < info.starRatingPool!.inUseCount; i++)
            info.starRatingPool.GetActiveObject<UIChallengeRatingSingleView>(i)!.fill!.FillAmount = Math.Clamp(hearts - i, 0, 1);
    }
}
