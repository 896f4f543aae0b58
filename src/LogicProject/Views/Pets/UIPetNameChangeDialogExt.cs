/*
 * Runs the dialog in which the player renames a pet. Open supplies a callback that turns the
 * chosen name into a pooled view event, Initialize fills the field, and OnInputChanged keeps the
 * confirm button and the warning in step with the text. Confirming only sends the request; the
 * dialog asks to close once the model reports the changed name.
 */
using Tolvane.Merrowdale.Pets;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIPetNameChangeDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog, Pet pet)
    {
        dialog.inputField!.maxLength = UINameChangeDialog.NAME_LENGTH_MAX;
        dialog.inputField.Text = PetRaising.NameOf(pet);
        dialog.inputField.Begin();
        // Checks the starting name as well, so button and warning are right before the player
        // types anything.
        OnInputChanged(game, gameView, dialog, dialog.inputField.Text);
    }

    public static void OnInputChanged(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog, string input)
    {
        bool fits = PlayerName.Fits(input);
        dialog.confirmButton!.buttonState = fits ? ButtonState.Normal : ButtonState.Disabled;
        // An empty field disables the button but shows no warning.
        dialog.warningText!.Text = fits || input == "" ? "" : new StringParamLoc("Settings/NameLength", UINameChangeDialog.NAME_LENGTH_MIN);
    }

    internal static void Open(GardenGame game, GardenGameView gameView, Pet pet) =>
        Panel.Open<UIPetNameChangeDialog>("pets/name", dialog => dialog.Initialize(game, gameView, pet, name => gameView.ViewEventPetNameChangeRequested?.Invoke(
            EventDataPool.instance.GetViewEventPetNameChangeRequestedData(pet.templateId, name, pet == game.petEventManager.eventPet))));

    /// <summary>
    /// Trimmed because Fits measures the trimmed length.
    /// </summary>
    public static void OnConfirmButtonClick(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog) => dialog.OnNameChangeRequested?.Invoke(dialog.inputField!.Text.Trim());

    public static void OnModelEventPetNameChanged(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog, ModelEventPetNameChangedData data) => dialog.RequestClose();
}
