using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the loot box that a key opens, and its name.</summary>
public class UIChestInfoLootBox : UIChestInfo
{
    public UIAnchor? anchorBox;
    public Label? nameText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => anchorBox?.Unload();
}
