using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows what an offer contains. Items for the cooking school can have an info button, and a badge if the player has never had them.
/// </summary>
public class StoreItemInfoMerge : StoreItemInfo
{
    public UIChestInfo? rewardInfo;
    public UIObjectPool? extraRewardPool;
    public UIAnchor? anchorAlert;
    [Calls("OnInfoButtonClick")] public UIButton? buttonInfo;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        rewardInfo?.Unload();
        extraRewardPool?.ReleaseAll();
        anchorAlert?.Unload();
    }
}
