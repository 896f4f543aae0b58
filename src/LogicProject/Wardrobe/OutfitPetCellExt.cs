/*
 * Draws a pet's cell in the wardrobe list; set-up and refresh share one path, so a reused cell
 * drops the state of its last pet.
 */
namespace Tolvane.Merrowdale.View;

public static class OutfitPetCellExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, OutfitPetCell cell) => Refresh(game, gameView, cell);

    public static void Refresh(BaseGame game, BaseGameView gameView, OutfitPetCell cell)
    {
        cell.petInfo!.Initialize(game, gameView, game.petManager.GetPet(cell.TemplateId!));
        bool goesAlong = game.avatarManager.IsPetEquipped(cell.TemplateId!, out int with);
        cell.equippedPanel!.SetActive(goesAlong);
        // The index from IsPetEquipped is used only when the pet goes along with someone.
        if (goesAlong)
            cell.equippedAvatarIcon?.Initialize(game, gameView, game.avatarManager.GetByIndex(with));
    }
}
