using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The counter of hearts as a button: it leads to what their levels bring.</summary>
public class HeartLvlHudButton : HeadsUpDisplayButton
{
    public TolAssetPrefab viewPrefab = new();
    public UIAnchor? anchorAlert;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => anchorAlert?.Unload();
}
