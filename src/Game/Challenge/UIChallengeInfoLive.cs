using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Base class of widgets that show an aspect of a challenge that changes over time. They are updated about four times a second.
/// </summary>
public abstract class UIChallengeInfoLive : UIChallengeInfo
{
    private float nextUpdateAt_;

    protected abstract void OnUpdateFourFPS();

    protected override void EachFrame()
    {
        if (Game == null)
            return;
        nextUpdateAt_ -= Clock.Delta;
        if (nextUpdateAt_ > 0)
            return;
        nextUpdateAt_ = GlobalRandom.Range(0.15f, 0.35f);
        OnUpdateFourFPS();
    }
}
