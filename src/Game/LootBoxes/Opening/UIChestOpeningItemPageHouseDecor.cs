/*
 * Fills the furniture page in two steps, first the info widget from the chest's dropType, then a
 * hook that gets the whole page.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIChestOpeningItemPageHouseDecor : UIChestOpeningItemPage
{
    public UIHouseDecorInfo? houseDecorInfo;
    public Label? headerText;

    public override void OnInitialize()
    {
        houseDecorInfo?.Initialize(Game!, GameView, Chest!.dropType);
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        houseDecorInfo?.Unload();
        base.OnUnload();
    }
}
