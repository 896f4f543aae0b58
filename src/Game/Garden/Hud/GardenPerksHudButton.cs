using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the list of what can be bought for the garden.</summary>
public class GardenPerksHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    /// <summary>The player's gold when they last looked at the list.</summary>
    public IdleNum SeenGold { get; set; }

    public override bool HasAlert => anchorAlert is { IsHaveChild: true };

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        SeenGold = IdleNum.zero;
        anchorAlert?.Unload();
    }
}
