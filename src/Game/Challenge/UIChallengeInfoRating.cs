/*
 * Keeps the state of a rating display and its star animation, while a hook on OnInitialize does
 * the drawing. OnUnload returns the pooled stars, stops the routines and drops the callback.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the rating of a room in hearts.</summary>
public class UIChallengeInfoRating : UIChallengeInfo
{
    public bool playAnimOnInitialize;
    public Label? ratingText;
    public UIObjectPool? starRatingPool;
    public float animDuration = 2.75f;

    public Action<float>? onAnimStarCompleted;

    public bool IsPlayingAnim { get; set; }

    public bool IsSkipAnim { get; set; }

    public float NormalizedRating { get; set; }

    public float DisplayRating { get; set; }

    [RuntimeOnly] public Routine? AnimCoroutine;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        starRatingPool?.ReleaseAll();
        // Stops the animation before its callback is cleared; the flag is reset by hand, as a
        // stopped routine does not finish.
        StopAllRoutines();
        (onAnimStarCompleted, IsPlayingAnim) = (null, false);
    }
}

/// <summary>One heart of a rating.</summary>
public class UIChallengeRatingSingleView : Component, IUnloadable
{
    public Image? fill;

    public void Unload() { }
}
