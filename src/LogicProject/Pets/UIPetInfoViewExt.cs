/*
 * Shows one pet and lets the player rename it or decide which bear it accompanies. The equip
 * buttons change the game through GoWith and don't touch the view. The events for an updated pet,
 * a changed companion or a new name lead back to Show, which draws everything again from view.Pet.
 * Show also accepts games other than the garden game, and then offers no editing.
 */
using Tolvane.Merrowdale.Pets;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIPetInfoViewExt
{
    /// <summary>
    /// Passes none of the last three arguments on. Show reads the pet and ShowTemplateInfoOnly from
    /// the view, so they must be stored there before this runs.
    /// </summary>
    public static void Initialize(BaseGame game, BaseGameView? gameView, UIPetInfoView view, string petTemplateId,
        bool showTemplateInfoOnly, Pet? pet) => Show(game, gameView, view);

    public static void OnModelEventOwnedPetUpdated(GardenGame game, GardenGameView gameView, UIPetInfoView view,
        ModelEventOwnedPetUpdatedData data) => Show(game, gameView, view);

    public static void OnModelEventEquippedPetChanged(GardenGame game, GardenGameView gameView, UIPetInfoView view,
        ModelEventEquippedPetChangedData data) => Show(game, gameView, view);

    public static void OnModelEventPetNameChanged(GardenGame game, GardenGameView gameView, UIPetInfoView view,
        ModelEventPetNameChangedData data) => Show(game, gameView, view);

    public static void OnNameEditButtonClick(GardenGame game, GardenGameView gameView, UIPetInfoView view) =>
        UIPetNameChangeDialogExt.Open(game, gameView, view.Pet!);

    public static void OnEquipYouButtonClick(GardenGame game, GardenGameView gameView, UIPetInfoView view) =>
        GoWith(game, view.TemplateId!, EquipPanelExt.You);

    public static void OnEquipPartnerButtonClick(GardenGame game, GardenGameView gameView, UIPetInfoView view) =>
        GoWith(game, view.TemplateId!, EquipPanelExt.Partner);

    public static void OnUnequipButtonClick(GardenGame game, GardenGameView gameView, UIPetInfoView view) =>
        GoWith(game, view.TemplateId!, EquipPanelExt.Nobody);

    internal static void Open(GardenGame game, GardenGameView gameView, Pet pet) =>
        Panel.Open<UIPetInfoView>("pets/friend",
            panel => panel.Initialize(game, gameView, pet.templateId, showTemplateInfoOnly: false, pet));

    /// <summary>Lets the pet accompany another bear, or none.</summary>
    private static void GoWith(GardenGame game, string petId, int avatarIndex)
    {
        // Takes the pet from its present bear first, so that it doesn't accompany two. A move from
        // bear 0 to bear 1 calls EquipPet(0, null), then EquipPet(1, petId). For Nobody, the first
        // call is all that's needed.
        if (game.avatarManager.IsPetEquipped(petId, out int before))
            game.EquipPet(before, null);
        if (avatarIndex != EquipPanelExt.Nobody)
            game.EquipPet(avatarIndex, petId);
    }

    private static void Show(BaseGame game, BaseGameView? gameView, UIPetInfoView view)
    {
        if (view.Pet is not { } pet)
            return;
        bool isOut = game.avatarManager.IsPetEquipped(pet.templateId, out int with);
        view.petInfo!.Initialize(game, gameView, pet);
        PetMeadow.ShowProps(view.propView!, pet);
        // Set before the text, so that tags in a name are shown as typed.
        view.nameText!.RichText = false;
        view.nameText.Text = PetRaising.NameOf(pet);
        // The button handlers need a GardenGame, so in other games the panel is hidden and name
        // editing is disabled.
        view.buttonsPanel!.SetActive(game is GardenGame && !view.ShowTemplateInfoOnly);
        view.nameEditButton!.buttonState = game is GardenGame ? ButtonState.Normal : ButtonState.Disabled;
        // The bear's index counts only if the pet is equipped; otherwise Nobody is passed in its
        // place.
        EquipPanelExt.ShowBears(view, view.unequipButton!, isOwned: true, isOut ? with : EquipPanelExt.Nobody);
    }
}
