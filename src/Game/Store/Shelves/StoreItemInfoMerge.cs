using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows what an offer contains. For items of the cooking school, there can be an info button, and a badge if one is new to the player.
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
