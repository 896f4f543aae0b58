using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The way to the gear, with a sign when a blueprint can be made.</summary>
public class GearHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => anchorAlert?.Unload();
}
