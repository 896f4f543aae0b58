/*
 * Holds challenge widgets for timers, the loot box and ratings, whose display work is left to
 * hooks. The live base class counts down in EachFrame and calls OnUpdateFourFPS whenever the time
 * is up, which the timer and loot box widgets forward to their hooks. The rating widget has no
 * such clock; its animation state sits in public properties.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>An aspect that changes with the clock.</summary>
public abstract class UIChallengeInfoLive : UIChallengeInfo
{
    private float nextUpdateAt_;

    protected abstract void OnUpdateFourFPS();

    protected override void EachFrame()
    {
        // Unload sets Game to null, which stops the updates; the countdown stands still meanwhile.
        if (Game == null)
            return;
        nextUpdateAt_ -= Clock.Delta;
        if (nextUpdateAt_ > 0)
            return;
        // The random wait averages 0.25 s, so about four updates a second, and keeps widgets from
        // all updating in the same frame. The field starts at 0, so the first frame with a game
        // updates at once. After a draw of 0.2 with frames of 0.016 s, the 13th frame is the next
        // to update.
        nextUpdateAt_ = GlobalRandom.Range(0.15f, 0.35f);
        OnUpdateFourFPS();
    }
}

/// <summary>How long there is time to furnish, or to judge.</summary>
public class UIChallengeInfoTimer : UIChallengeInfoLive
{
    public GameObject? submitTimerPanel, voteTimerPanel;
    public Label? submitTimerText, voteTimerText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    protected override void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}

/// <summary>The box of the day.</summary>
public class UIChallengeInfoGacha : UIChallengeInfoLive
{
    public UIChestInfo? lootboxInfo;
    public UIHouseDecorInfoTag? tagInfo;
    public Label? itemCountText, timerText;
    public GameObject? availablePanel, timerPanel;
    public UIButton? infoButton, openButton;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        lootboxInfo?.Unload();
        tagInfo?.Unload();
    }

    protected override void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}

/// <summary>How a room was liked, heart by heart.</summary>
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

    public void SetNormalizedRating(float normalizedRating) => this.Hook().Call(this, normalizedRating);

    public void PlayAnimation() => this.Hook().Call(this);

    public void SkipAnimation() => this.Hook().Call(this);

    public override void OnUnload()
    {
        starRatingPool?.ReleaseAll();
        // A stopped routine does not run on to its end, so the playing flag is reset by hand
        // below.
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
