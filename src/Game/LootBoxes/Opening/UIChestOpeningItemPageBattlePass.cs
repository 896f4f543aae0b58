/*
 * Fills the pages for resources and battle pass items once the base Initialize has stored the
 * chest; resources go straight to a widget, battle pass texts to a hook.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIChestOpeningItemPageResource : UIChestOpeningItemPage
{
    public UIResourceInfo? resourceInfo;

    public override void OnInitialize() => resourceInfo?.Initialize(Game!, Chest!.specType, Chest.dropCount);

    public override void OnUnload()
    {
        resourceInfo?.Unload();
        base.OnUnload();
    }
}

public class UIChestOpeningItemPageBattlePass : UIChestOpeningItemPage
{
    public Label? nameText, descText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
