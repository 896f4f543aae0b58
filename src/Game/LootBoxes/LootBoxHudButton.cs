using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the panel of loot boxes, and shows how many of them the player can open.</summary>
public class LootBoxHudButton : HeadsUpDisplayButton
{
    public TolAssetSpriteRenderer? iconRndr;
    public Label? countText;
    public UIAnchor? anchorAlert;
    public TolAssetPrefab viewPrefab = new();

    public override bool HasAlert => anchorAlert?.IsHaveChild ?? false;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        iconRndr?.Unload();
        anchorAlert?.Unload();
    }
}
