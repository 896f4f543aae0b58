using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens the gear panel; marked when a blueprint can be crafted.</summary>
public class GearHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => anchorAlert?.Unload();
}
