/*
 * Draws one piece of clothing in the wardrobe's list. Initialising and refreshing are the same
 * full redraw from the game's state, so Refresh can be repeated at will, but the cell needs its
 * TemplateId first.
 */
namespace Tolvane.Merrowdale.View;

public static class OutfitCellExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, OutfitCell cell) => Refresh(game, gameView, cell);

    public static void Refresh(BaseGame game, BaseGameView gameView, OutfitCell cell)
    {
        string id = cell.TemplateId!;
        bool isOwned = game.outfitManager.IsOutfitUnlocked(id), isWorn = game.avatarManager.IsOutfitEquipped(id, out int wearer);
        cell.outfitInfo!.Initialize(game, gameView, id);
        cell.lockedPanel!.Alpha = isOwned ? 0 : 1;
        cell.equippedPanel!.SetActive(isWorn);
        // The wearer's index means something only if the piece is worn.
        if (isWorn)
            cell.equippedAvatarIcon?.Initialize(game, gameView, game.avatarManager.GetByIndex(wearer));
    }
}
