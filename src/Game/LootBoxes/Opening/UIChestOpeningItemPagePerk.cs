/*
 * Fills the pages for perks, skins and units when the base Initialize calls OnInitialize, with
 * Game, GameView and Chest already stored. Perks are left to a hook, while skins and units pass
 * dropType to their widget.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIChestOpeningItemPagePerk : UIChestOpeningItemPage
{
    public Label? perkDesc;
    public TolAssetSpriteRenderer? perkIcon;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        perkIcon?.Unload();
        base.OnUnload();
    }
}

public class UIChestOpeningItemPageSkin : UIChestOpeningItemPage
{
    public UISkinInfo? skinInfo;

    /// <summary>
    /// Expects a chest with a dropType; the unit page accepts one without.
    /// </summary>
    public override void OnInitialize() => skinInfo?.Initialize(Game!, GameView, Chest!.dropType!);

    public override void OnUnload()
    {
        skinInfo?.Unload();
        base.OnUnload();
    }
}

public class UIChestOpeningItemPageUnit : UIChestOpeningItemPage
{
    public UIUnitInfo? unitInfo;

    public override void OnInitialize() => unitInfo?.Initialize(Game!, GameView, Chest!.dropType);

    public override void OnUnload()
    {
        // Released before the base call, which sets Game and GameView to null.
        unitInfo?.Unload();
        base.OnUnload();
    }
}
