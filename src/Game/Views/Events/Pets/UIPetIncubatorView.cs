/*
 * Connects the pet panel and its HUD button to the garden game, with hooks deciding what they show
 * and do. Initialize binds the panel to the game and runs the first hook. From then on model
 * events, button input and regular updates each reach a hook with the current game and view. Two
 * kinds of listeners are kept apart: those on the buttons follow activation, those on the game go
 * through Listen.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The pet of the week: it is fed, grows, changes its coat and moves in.</summary>
public class UIPetIncubatorView : GardenOverlay
{
    public Label? timerText, nameText, evolveAndLevelText, curXpText, foodCountText, cratesValueText;
    public UIPetInfo? petInfo;
    public Image? curLevelBar;
    public UIButtonLongPress? feedButton;
    public UIButton? adoptButton, nameEditButton;
    public Label? adoptText;

    /// <summary>Small cards of the pets that live here already.</summary>
    public UIObjectPool? homePool;

    public ItemStackView? foodStackView;
    public Transform? foodFlyUpSrc, foodFlyUpTarget;
    public UIObjectPool? foodFlyUpPool;
    public PetPropView? propView;

    public bool IsLastChance { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, bool isLastChance)
    {
        // Set before Bind and the hook, so that both already find the new value.
        IsLastChance = isLastChance;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        // Game isn't checked here, so the hook must cope with null if updates come before binding.
        this.Hook().Call(Game, GameView, this);
    }

    /// <summary>
    /// Gives back what the panel borrowed: nested views are unloaded and pooled objects released.
    /// Each field is optional, so a layout without one of them still releases the rest.
    /// </summary>
    protected override void Release()
    {
        petInfo?.Unload();
        foodStackView?.Unload();
        foodFlyUpPool?.ReleaseAll();
        homePool?.ReleaseAll();
    }

    /// <summary>
    /// Game must be set before this is called. Each event appears once, for adding and removing
    /// alike, so the two can't drift apart.
    /// </summary>
    protected override void Listen(bool isListening)
    {
        Game!.ModelEventResourceUpdated.Set(OnModelEventResourceUpdated, isListening);
        Game.ModelEventPetEventIdChanged.Set(OnModelEventPetEventIdChanged, isListening);
        Game.ModelEventPetLvlRewardClaimed.Set(OnModelEventPetLvlRewardClaimed, isListening);
        Game.ModelEventPetXpUpdated.Set(OnModelEventPetXpUpdated, isListening);
        Game.ModelEventPetChoiceChanged.Set(OnModelEventPetChoiceChanged, isListening);
        Game.ModelEventPetAdopted.Set(OnModelEventPetAdopted, isListening);
        Game.ModelEventPetNameChanged.Set(OnModelEventPetNameChanged, isListening);
    }

    protected override void Activated()
    {
        base.Activated();
        // The buttons are heard only while the panel is active; Deactivated passes false through
        // the same method, so listeners don't pile up.
        ListenToButtons(true);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        ListenToButtons(false);
    }

    private void ListenToButtons(bool isListening)
    {
        // Feeding listens to press ticks and the other two buttons to clicks, so the feeding hook
        // runs once for each tick, not once for each click.
        feedButton?.onPressTick.Set(OnFeedButtonPressTick, isListening);
        adoptButton?.onClick.Set(OnAdoptButtonClick, isListening);
        nameEditButton?.onClick.Set(OnNameEditButtonClick, isListening);
    }

    private void OnFeedButtonPressTick() => this.Hook().Call(Game, GameView, this);

    private void OnAdoptButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnNameEditButtonClick() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// The handlers from here on differ only in their event: each passes its data on with the
    /// current game and view, so a reaction is changed in the hook.
    /// </summary>
    private void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventPetEventIdChanged(ModelEventPetEventIdChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventPetLvlRewardClaimed(ModelEventPetLvlRewardClaimedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventPetXpUpdated(ModelEventPetXpUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventPetChoiceChanged(ModelEventPetChoiceChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventPetAdopted(ModelEventPetAdoptedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventPetNameChanged(ModelEventPetNameChangedData data) => this.Hook().Call(Game, GameView, this, data);
}

/// <summary>Leads to the pet of the week.</summary>
public class PetHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;
    public Label? timerText;

    /// <summary>
    /// Doesn't call the base method, and neither do the update, click and unload below, so whatever
    /// the base does in them doesn't happen for this button.
    /// </summary>
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => anchorAlert?.Unload();

    /// <summary>
    /// Needs a garden game, as GardenGame is used without a null check.
    /// </summary>
    protected override void Listen(bool isListening) => GardenGame!.ModelEventResourceUpdated.Set(OnModelEventResourceUpdated, isListening);

    /// <summary>
    /// Lets the hook react as soon as a resource changes, without waiting for the next regular
    /// update.
    /// </summary>
    private void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}
