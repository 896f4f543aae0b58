using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel that lists everything that the challenge's loot box can contain.</summary>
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
