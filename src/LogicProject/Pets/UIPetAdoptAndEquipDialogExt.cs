/*
 * Leads the player through adopting the event pet in up to three steps: adopt, equip, choose a
 * bear. Open wires the callbacks, then Initialize fills the views and shows the first step. The
 * adopt button only raises a request, and the dialog moves on when the adopted event arrives. A
 * chosen bear goes to game.EquipPet in the same way, and the dialog closes on the equipped-pet
 * event rather than on the click.
 */
using Lantern;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>Dialog in which the player adopts a pet. After that, the player may choose a bear for it to accompany.</summary>
public static class UIPetAdoptAndEquipDialogExt
{
    /// <summary>
    /// Bear indexes as game.EquipPet takes them. They match the numbering of avatarInfo0, petInfo0
    /// and the Avatar0 button for the player, and of their counterparts with 1 for the partner.
    /// </summary>
    private const int You = 0, Partner = 1;

    internal static void Open(GardenGame game, GardenGameView gameView) => Panel.Open<UIPetAdoptAndEquipDialog>("pets/adopt", dialog =>
    {
        dialog.onAdoptRequested = () =>
            gameView.ViewEventPetAdoptRequested?.Invoke(EventDataPool.instance.GetViewEventPetAdoptRequestedData());
        // The pet is looked up when a bear is chosen, not when the dialog opens, so eventPet must
        // still be set at that moment.
        dialog.onEquipRequested = bear => game.EquipPet(bear, game.petEventManager.eventPet!.templateId);
        dialog.Initialize(game, gameView);
    });

    public static void Initialize(GardenGame game, GardenGameView gameView, UIPetAdoptAndEquipDialog dialog)
    {
        dialog.petInfo!.Initialize(game, gameView, game.petEventManager.eventPet);
        dialog.avatarInfo0!.Initialize(game, gameView, game.avatarManager.you);
        dialog.avatarInfo1!.Initialize(game, gameView, game.avatarManager.partner);
        ShowCompanion(game, gameView, dialog.petInfo0!, game.avatarManager.you);
        ShowCompanion(game, gameView, dialog.petInfo1!, game.avatarManager.partner);
        ShowStep(dialog, dialog.adoptPanel!, "PetEvent/MayIStay", game);
    }

    public static void OnScreenButtonPress(GardenGame game, GardenGameView gameView, UIPetAdoptAndEquipDialog dialog) =>
        dialog.textTyper!.Skip();

    public static void OnAdoptButtonClick(GardenGame game, GardenGameView gameView, UIPetAdoptAndEquipDialog dialog) =>
        dialog.onAdoptRequested?.Invoke();

    public static void OnEquipButtonClick(GardenGame game, GardenGameView gameView, UIPetAdoptAndEquipDialog dialog) =>
        ShowStep(dialog, dialog.chooseAvatarPanel!, "PetEvent/WithWhom", game);

    public static void OnNotEquipButtonClick(GardenGame game, GardenGameView gameView, UIPetAdoptAndEquipDialog dialog) =>
        dialog.RequestClose();

    public static void OnAvatar0ButtonClick(GardenGame game, GardenGameView gameView, UIPetAdoptAndEquipDialog dialog) =>
        dialog.onEquipRequested?.Invoke(You);

    public static void OnAvatar1ButtonClick(GardenGame game, GardenGameView gameView, UIPetAdoptAndEquipDialog dialog) =>
        dialog.onEquipRequested?.Invoke(Partner);

    public static void OnModelEventPetAdopted(GardenGame game, GardenGameView gameView, UIPetAdoptAndEquipDialog dialog,
        ModelEventPetAdoptedData data)
    {
        dialog.vfxAdopted!.SetActive(true);
        Tween.Punch(dialog.petInfo!.Transform, 0.3f, 0.7f);
        // If the player already has a pet of this kind that accompanies a bear, there is nothing to choose.
        if (game.avatarManager.IsPetEquipped(data.templateId, out _))
            dialog.RequestClose();
        else
            ShowStep(dialog, dialog.equipPanel!, "PetEvent/Adopted", game);
    }

    /// <summary>
    /// Closes on a change to either bear, as the data isn't examined. This is also how the dialog
    /// ends after an avatar button was pressed.
    /// </summary>
    public static void OnModelEventEquippedPetChanged(GardenGame game, GardenGameView gameView, UIPetAdoptAndEquipDialog dialog,
        ModelEventEquippedPetChangedData data) => dialog.RequestClose();

    /// <summary>
    /// Fills the slot with the pet that already goes with this bear. A missing bear, a bear without
    /// a pet ID and an ID for which GetPet returns null all hide the slot.
    /// </summary>
    private static void ShowCompanion(GardenGame game, GardenGameView gameView, UIPetInfo info, Avatar? bear)
    {
        Pet? companion = bear?.petId is { } id ? game.petManager.GetPet(id) : null;
        // Switches the parent, so that anything else placed around the pet info disappears with
        // it.
        info.Transform.Parent!.GameObject.SetActive(companion != null);
        if (companion != null)
            info.Initialize(game, gameView, companion);
    }

    /// <summary>
    /// Shows one step and hides the other two by comparing references. The panel must be one of the
    /// three in the array, or all of them end up hidden.
    /// </summary>
    private static void ShowStep(UIPetAdoptAndEquipDialog dialog, GameObject panel, string term, GardenGame game)
    {
        foreach (GameObject step in new[] { dialog.adoptPanel!, dialog.equipPanel!, dialog.chooseAvatarPanel! })
            step.SetActive(step == panel);
        dialog.textTyper!.Type(new StringParamLoc(term, PetRaising.NameOf(game.petEventManager.eventPet!)));
    }
}
