/*
 * Shows one pet in a list through hooks, and unloads its pet info before the base clears the cell.
 */
namespace Tolvane.Merrowdale.View;

public class OutfitPetCell : OutfitCellBase
{
    public UIPetInfo? petInfo;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void Refresh()
    {
        base.Refresh();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        petInfo?.Unload();
        base.OnUnload();
    }
}
