using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Everything that can lie in the box of the day.</summary>
public class UIChallengeGachaInfoView : UIOverlay
{
    public UIChallengeInfoGacha? challengeInfo;
    public UIChallengeGachaDecorScroller? scroller;

    public override void OnUnload()
    {
        challengeInfo?.Unload();
        scroller?.Unload();
        base.OnUnload();
    }
}
