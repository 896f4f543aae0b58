/*
 * Fills the pet slot of one bear. A missing callback, a missing avatar and an empty pet id all
 * count as having no pet, and the whole slot is hidden while the player owns none.
 */
namespace Tolvane.Merrowdale.View;

public static class AvatarOutfitPetSlotViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, AvatarOutfitPetSlotView slot, Func<int, Avatar?>? getAvatar,
        int avatarIndex)
    {
        Pet? companion = getAvatar?.Invoke(avatarIndex)?.GetPet() is { Length: > 0 } id ? game.petManager.GetPet(id) : null;
        slot.GameObject.SetActive(game.petManager.GetPetCount() > 0);
        slot.equippedPanel?.SetActive(companion != null);
        slot.unequippedPanel?.SetActive(companion == null);
        // Needs a pet that no bear has: with a single pet that is already with the other bear,
        // this stays hidden.
        slot.availablePetPanel?.SetActive(companion == null
            && game.petManager.GetAllPets().Any(p => !game.avatarManager.IsPetEquipped(p.templateId, out _)));
        slot.petInfo?.Initialize(game, gameView, companion);
    }
}
