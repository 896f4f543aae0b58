using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Base class of widgets that show an aspect of a challenge that changes over time. They are updated about four times a second.
/// </summary>
public abstract class UIChallengeInfoLive : UIChallengeInfo
{
    private Ticker tickFourFPS = Ticker.FourFPS;

    protected abstract void OnUpdateFourFPS();

    protected override void EachFrame()
    {
        if (Game != null && tickFourFPS.Advance(Clock.Delta, out _))
            OnUpdateFourFPS();
    }
}
