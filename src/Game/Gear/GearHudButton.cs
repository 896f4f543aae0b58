using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the gear panel. It has a mark while a blueprint can be crafted.</summary>
public class GearHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => anchorAlert?.Unload();
}
