using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The heart counter, as a button that opens the list of heart levels.</summary>
public class HeartLvlHudButton : HeadsUpDisplayButton
{
    public TolAssetPrefab viewPrefab = new();
    public UIAnchor? anchorAlert;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => anchorAlert?.Unload();
}
