/*
 * Lets the player edit a pet's name and raises a request with the result. The input is checked on
 * opening and after each change, which updates the confirm button and the warning. Confirming
 * doesn't close the dialog; the name-changed event does.
 */
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

public static class UIPetNameChangeDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog, Pet pet)
    {
        PlayerName.Edit(dialog.inputField!, PetRaising.NameOf(pet));
        // Checks the prefilled name too, so that button and warning are right before the first
        // keystroke.
        OnInputChanged(game, gameView, dialog, dialog.inputField!.Text);
    }

    public static void OnInputChanged(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog, string input) =>
        PlayerName.Check(input, dialog.confirmButton!, dialog.warningText!);

    /// <summary>
    /// The last value in the request tells whether this is the event pet. It is determined on
    /// confirming, not on opening.
    /// </summary>
    internal static void Open(GardenGame game, GardenGameView gameView, Pet pet) =>
        Panel.Open<UIPetNameChangeDialog>("pets/name",
            dialog => dialog.Initialize(game, gameView, pet, name => gameView.ViewEventPetNameChangeRequested?.Invoke(
            EventDataPool.instance.GetViewEventPetNameChangeRequestedData(pet.templateId, name, pet == game.petEventManager.eventPet))));

    public static void OnConfirmButtonClick(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog) =>
        dialog.OnNameChangeRequested?.Invoke(PlayerName.Written(dialog.inputField!.Text));

    public static void OnModelEventPetNameChanged(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog,
        ModelEventPetNameChangedData data) => dialog.RequestClose();
}
