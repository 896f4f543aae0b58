/*
 * Shows one outfit in a list, with hooks that fill it at the start and on each refresh.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class OutfitCell : OutfitCellBase
{
    public CanvasGroup? lockedPanel;
    public UIOutfitInfo? outfitInfo;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void Refresh()
    {
        base.Refresh();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        // Done before the base call, which clears the cell's game and template.
        outfitInfo?.Unload();
        base.OnUnload();
    }
}
