/*
 * Links the pet event and the pets of the house to their views: the HUD button, the feeding panel,
 * the coat choice, the name dialog and the pet icon. The pet being raised is
 * petEventManager.eventPet, while those living in the house are in petManager. Feeding, adopting
 * and renaming are sent as view events, and the panels redraw or close when the model's events
 * come back. Only the coat is chosen by a direct call to PetRaising.
 */
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Pets;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The button is there only while an event runs that the player may know of, and it leads to the
/// feeding panel.
/// </summary>
public static class PetHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, PetHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, PetHudButton button)
    {
        // If pets aren't known yet or the gate is shut, the running event counts as none and the
        // button hides.
        PetEventDef? running = PetRaising.IsKnown(game) && HudGate.IsOpen(game, "Pet") ? PetRaising.Running(game) : null;
        button.GameObject.SetActive(running != null);
        if (running == null)
            return;
        button.timerText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(running.endAt - ServerTime.Unix));
        // The alert shows if the event hasn't been opened, a coat waits, the pet can be adopted,
        // or the biscuits in hand reach the next level. With 20 needed and 12 XP, 8 biscuits are
        // enough.
        button.anchorAlert!.AddOrRemoveChild(!game.petEventManager.wasEventOpened || PetRaising.IsCoatToChoose(game) || PetRaising.CanAdopt(game)
            || !PetRaising.IsGrown(game) && PetRaising.Biscuits(game) >= PetRaising.BiscuitsTo(game.petEventManager.petLvl) - game.petEventManager.petXp);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, PetHudButton button) => Open(game, gameView);

    /// <summary>Found biscuits are told in the garden, where nobody sees them otherwise.</summary>
    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, PetHudButton button, ModelEventResourceUpdatedData data)
    {
        // Spent biscuits, and finds while the button is hidden, aren't announced.
        if (data.specType != SpecType.PetFood || data.newValue <= data.oldValue || !button.GameObject.IsActive)
            return;
        Panel.Say("PetEvent/Found", data.newValue - data.oldValue);
        Tween.Punch(button.Transform, 0.2f, 0.4f);
    }

    /// <summary>The young one leads to its panel, a friend of the house to its own.</summary>
    internal static void Tap(GardenGame game, GardenGameView gameView, string petId)
    {
        // The running event's pet is tested first, so it opens the feeding panel; an id that is
        // known nowhere does nothing.
        if (PetRaising.Running(game)?.petTemplateId == petId)
            Open(game, gameView);
        else if (game.petManager.GetPet(petId) is { } friend)
            UIPetInfoViewExt.Open(game, gameView, friend);
    }

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        if (PetRaising.Running(game) == null)
            return;
        // Ends the first of the alert's reasons; the button shows that at its next update.
        game.petEventManager.wasEventOpened = true;
        Panel.Open<UIPetIncubatorView>("pets/pet", panel => panel.Initialize(game, gameView, isLastChance: false));
    }
}

/// <summary>Held down, the button feeds biscuit after biscuit.</summary>
public static class UIPetIncubatorViewExt
{
    /// <summary>
    /// The number of biscuits asked for with each press tick.
    /// </summary>
    internal const int Bite = 5;

    public static void Initialize(GardenGame game, GardenGameView gameView, UIPetIncubatorView view) => Show(game, gameView, view);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        // The event can end while the panel is open, and then there is nothing left to feed.
        if (PetRaising.Running(game) is not { } running)
        {
            view.RequestClose();
            return;
        }
        view.timerText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(running.endAt - ServerTime.Unix));
        // Only the front panel opens the coat choice; otherwise each update would lay another one
        // on top.
        if (PetRaising.IsCoatToChoose(game) && OverlaySubView.instance?.GetFrontOverlay() == view)
            Panel.Open<UIPetEvolveCeremony>("pets/coat", panel => panel.Initialize(game, gameView));
    }

    public static void OnFeedButtonPressTick(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        // These checks decide only whether a biscuit is seen flying; the request is sent either
        // way.
        if (PetRaising.Biscuits(game) > 0 && !PetRaising.IsGrown(game) && !PetRaising.IsCoatToChoose(game))
            PetMeadow.FlyBiscuit(view);
        gameView.ViewEventPetFeedRequested?.Invoke(EventDataPool.instance.GetViewEventPetFeedRequestedData(Bite));
    }

    public static void OnAdoptButtonClick(GardenGame game, GardenGameView gameView, UIPetIncubatorView view) =>
        gameView.ViewEventPetAdoptRequested?.Invoke(EventDataPool.instance.GetViewEventPetAdoptRequestedData());

    public static void OnNameEditButtonClick(GardenGame game, GardenGameView gameView, UIPetIncubatorView view) => UIPetNameChangeDialogExt.Open(game, gameView, game.petEventManager.eventPet!);

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, UIPetIncubatorView view, ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.PetFood)
            Show(game, gameView, view);
    }

    /// <summary>
    /// The panel belongs to one event, so it closes instead of changing over to another.
    /// </summary>
    public static void OnModelEventPetEventIdChanged(GardenGame game, GardenGameView gameView, UIPetIncubatorView view, ModelEventPetEventIdChangedData data) => view.RequestClose();

    public static void OnModelEventPetXpUpdated(GardenGame game, GardenGameView gameView, UIPetIncubatorView view, ModelEventPetXpUpdatedData data) => Show(game, gameView, view);

    public static void OnModelEventPetLvlRewardClaimed(GardenGame game, GardenGameView gameView, UIPetIncubatorView view, ModelEventPetLvlRewardClaimedData data)
    {
        Panel.Say("PetEvent/Prize");
        LootGain.FlyFrom(view.petInfo!, game, gameView, data.reward);
        Show(game, gameView, view);
    }

    public static void OnModelEventPetChoiceChanged(GardenGame game, GardenGameView gameView, UIPetIncubatorView view, ModelEventPetChoiceChangedData data)
    {
        Show(game, gameView, view);
        Tween.Punch(view.petInfo!.Transform, 0.25f, 0.6f);
    }

    public static void OnModelEventPetAdopted(GardenGame game, GardenGameView gameView, UIPetIncubatorView view, ModelEventPetAdoptedData data)
    {
        Panel.Say("PetEvent/Adopted", PetRaising.NameOf(game.petEventManager.eventPet!));
        Show(game, gameView, view);
    }

    public static void OnModelEventPetNameChanged(GardenGame game, GardenGameView gameView, UIPetIncubatorView view, ModelEventPetNameChangedData data) => Show(game, gameView, view);

    /// <summary>
    /// Redraws the whole panel from the current state, so each event handler can call it without
    /// telling what changed.
    /// </summary>
    private static void Show(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        PetEventManager state = game.petEventManager;
        // Without a pet there is nothing to draw, and the panel stays as it was.
        if (state.eventPet is not { } pet)
            return;
        int needed = PetRaising.BiscuitsTo(state.petLvl);
        bool isGrown = PetRaising.IsGrown(game);
        view.petInfo!.Initialize(game, gameView, pet);
        PetMeadow.Show(game, view);
        // The name can be typed by the player, so rich text is turned off before the name is set,
        // or tags in it would be read as formatting.
        view.nameText!.RichText = false;
        view.nameText.Text = PetRaising.NameOf(pet);
        // Levels are shown one higher than they are stored, so 0 appears as 1; AdoptFrom is
        // treated the same way below.
        view.evolveAndLevelText!.Text = new StringParamLoc("PetEvent/Level", state.petLvl + 1);
        // 7 XP of 20 fills 0.35 of the bar; the cast keeps the fraction. A grown pet has no next
        // level, so its bar is full.
        view.curLevelBar!.FillAmount = isGrown ? 1 : state.petXp / (float)needed;
        view.curXpText!.Text = isGrown ? "" : new StringParamLoc("Quest/Progress", state.petXp, needed);
        view.foodCountText!.Text = new IdleNum(PetRaising.Biscuits(game)).ToString();
        view.cratesValueText!.Text = new StringParamLoc("PetEvent/Hungry", state.GetFloorCrateCharges());
        view.feedButton!.GameObject.SetActive(!isGrown);
        view.adoptButton!.GameObject.SetActive(PetRaising.CanAdopt(game));
        // Takes the button's place and tells why there is none: the pet already lives here, or its
        // level is too low.
        view.adoptText!.GameObject.SetActive(!PetRaising.CanAdopt(game));
        ShowHome(game, gameView, view);
        view.adoptText.Text = PetRaising.IsHome(game) ? CommonUtil.LString("PetEvent/AtHome") : new StringParamLoc("PetEvent/AdoptFrom", PetRaising.AdoptFrom + 1);
    }

    /// <summary>Those who moved in earlier.</summary>
    private static void ShowHome(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        // The cards go back first, or each redraw would add the same pets again.
        view.homePool!.ReleaseAll();
        foreach (Pet friend in game.petManager.GetAllPets())
        {
            UIPetCard card = view.homePool.Get<UIPetCard>()!;
            card.petInfo!.Initialize(game, gameView, friend);
            // Assigned rather than added, so a reused card loses its old handler and opens only
            // the pet it now shows.
            card.OnClick = () => UIPetInfoViewExt.Open(game, gameView, friend);
        }
    }
}

/// <summary>
/// Lets the player pick the next coat; the options are told apart by their index alone.
/// </summary>
public static class UIPetEvolveCeremonyExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view)
    {
        Pet pet = game.petEventManager.eventPet!;
        // Each option is a new pet made only for the picture, one evolution further on, with i as
        // its coat. After one evolution, the second option is built with 2 and 1.
        for (int i = 0; i < view.uiOptions.Length; i++)
            view.uiOptions[i].petInfo!.Initialize(game, gameView, Pet.CreateNew(pet.templateId, game.petEventManager.petEvolveTimes + 1, i));
    }

    public static void OnOptionButtonClick(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view, int optionIndex)
    {
        // The index must mean the same here as in Initialize, or the player gets another coat than
        // the one tapped.
        PetRaising.ChooseCoat(game, optionIndex);
        view.RequestClose();
    }
}

/// <summary>
/// Checks the name while it is typed and passes it on through a callback, so the dialog itself
/// changes no pet.
/// </summary>
public static class UIPetNameChangeDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog, Pet pet)
    {
        dialog.inputField!.maxLength = UINameChangeDialog.NAME_LENGTH_MAX;
        dialog.inputField.Text = PetRaising.NameOf(pet);
        dialog.inputField.Begin();
        // Called directly so that the button and the warning suit the name already in the field.
        OnInputChanged(game, gameView, dialog, dialog.inputField.Text);
    }

    public static void OnInputChanged(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog, string input)
    {
        bool fits = PlayerName.Fits(input);
        dialog.confirmButton!.buttonState = fits ? ButtonState.Normal : ButtonState.Disabled;
        // An empty field gets no warning, as the player has only just begun.
        dialog.warningText!.Text = fits || input == "" ? "" : new StringParamLoc("Settings/NameLength", UINameChangeDialog.NAME_LENGTH_MIN);
    }

    /// <summary>
    /// The last argument tells the model whether the name is for the event's pet or for one of the
    /// house.
    /// </summary>
    internal static void Open(GardenGame game, GardenGameView gameView, Pet pet) =>
        Panel.Open<UIPetNameChangeDialog>("pets/name", dialog => dialog.Initialize(game, gameView, pet, name => gameView.ViewEventPetNameChangeRequested?.Invoke(
            EventDataPool.instance.GetViewEventPetNameChangeRequestedData(pet.templateId, name, pet == game.petEventManager.eventPet))));

    public static void OnConfirmButtonClick(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog) => dialog.OnNameChangeRequested?.Invoke(dialog.inputField!.Text.Trim());

    /// <summary>
    /// The dialog closes when the model reports a new name, not at the click, so it stays open if
    /// no change comes.
    /// </summary>
    public static void OnModelEventPetNameChanged(GardenGame game, GardenGameView gameView, UIPetNameChangeDialog dialog, ModelEventPetNameChangedData data) => dialog.RequestClose();
}

public static class UIPetInfoIconExt
{
    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIPetInfoIcon info)
    {
        // An icon without a pet or a figure is left as it is.
        if (info.Pet is not { } pet || info.figure == null)
            return;
        info.figure.Look = Assets.Load<RigLook>(PetLooks.Of(pet));
        info.figure.Play("idle");
    }

    public static void OnUnload(BaseGame game, BaseGameView? gameView, UIPetInfoIcon info) { }
}

/// <summary>A pet that has been fed for some days.</summary>
internal static class PetPreview
{
    /// <summary>
    /// Sets up a state to look at: an event must be active, and its pet gets the given level and
    /// some biscuits.
    /// </summary>
    internal static void Fill(GardenGame game, int level)
    {
        PetEventManager state = game.petEventManager;
        PetEventDef active = PetEventDef.GetActive()!;
        // The reset comes before the pet and level are set, so that it can't undo them.
        if (state.eventId != active.id)
            state.ResetToNewEvent(active.id);
        // Keeps a pet that is already being raised.
        state.eventPet ??= Pet.CreateNew(active.petTemplateId, 0, 0);
        (state.petLvl, state.petXp) = (level, 21);
        state.ModPetFood(64);
        // Adds a pet only to an empty house, so a second call doesn't add another.
        if (game.petManager.GetPetCount() == 0)
            game.petManager.AddPet(Pet.CreateNew("BristlePetUnitTemplate", 2, 1));
    }
}
