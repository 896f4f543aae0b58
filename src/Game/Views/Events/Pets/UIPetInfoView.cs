/*
 * Shows one pet in an overlay and leaves the decisions to hooks. Initialize stores the game,
 * template id and pet, subscribes to the garden's pet events and then calls a hook. Model events
 * are followed from Initialize to OnUnload, button clicks from Activated to Deactivated. Both
 * kinds of handler pass on the current Game, GameView and the view itself, so those properties are
 * the state they share. UIPetCard is simpler: it sends its button's click to whatever OnClick
 * holds.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A pet that lives with the player: its name, and whom it goes along with.</summary>
public class UIPetInfoView : UIOverlay
{
    public UIPetInfo? petInfo;
    public PetPropView? propView;
    public Label? nameText;
    public GameObject? buttonsPanel;
    public UIAvatarIcon? avatarIconYou, avatarIconPartner, avatarIconRemove;
    public UIButton? nameEditButton, equipYouButton, equipPartnerButton, unequipButton;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? TemplateId { get; private set; }

    public Pet? Pet { get; private set; }

    public bool ShowTemplateInfoOnly { get; private set; }

    /// <summary>
    /// The properties are filled first because Listen reads Game, and because the hook can read
    /// them from the view it is given. Both gameView and pet may be null.
    /// </summary>
    public void Initialize(BaseGame game, BaseGameView? gameView, string petTemplateId, bool showTemplateInfoOnly, Pet? pet)
    {
        (Game, GameView, TemplateId, ShowTemplateInfoOnly, Pet) = (game, gameView, petTemplateId, showTemplateInfoOnly, pet);
        Listen(isListening: true);
        this.Hook().Call(game, gameView, this, petTemplateId, showTemplateInfoOnly, pet);
    }

    public override void OnUnload()
    {
        petInfo?.Unload();
        avatarIconYou?.Unload();
        avatarIconPartner?.Unload();
        avatarIconRemove?.Unload();
        // Must come before Game is cleared: with Game at null, Listen returns at once and the
        // three handlers would stay registered on the garden.
        Listen(isListening: false);
        (Game, GameView, TemplateId, Pet) = (null, null, null, null);
        base.OnUnload();
    }

    protected override void Activated()
    {
        base.Activated();
        ListenToButtons(true);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        ListenToButtons(false);
    }

    private void Listen(bool isListening)
    {
        // With another kind of game, or none, there are no pet events to follow, and the view
        // works without them.
        if (Game is not GardenGame garden)
            return;
        garden.ModelEventOwnedPetUpdated.Set(OnModelEventOwnedPetUpdated, isListening);
        garden.ModelEventEquippedPetChanged.Set(OnModelEventEquippedPetChanged, isListening);
        garden.ModelEventPetNameChanged.Set(OnModelEventPetNameChanged, isListening);
    }

    /// <summary>
    /// A button that is not assigned is skipped, so a layout may leave some out.
    /// </summary>
    private void ListenToButtons(bool isListening)
    {
        nameEditButton?.onClick.Set(OnNameEditButtonClick, isListening);
        equipYouButton?.onClick.Set(OnEquipYouButtonClick, isListening);
        equipPartnerButton?.onClick.Set(OnEquipPartnerButtonClick, isListening);
        unequipButton?.onClick.Set(OnUnequipButtonClick, isListening);
    }

    private void OnModelEventOwnedPetUpdated(ModelEventOwnedPetUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventEquippedPetChanged(ModelEventEquippedPetChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventPetNameChanged(ModelEventPetNameChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnNameEditButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnEquipYouButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnEquipPartnerButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnUnequipButtonClick() => this.Hook().Call(Game, GameView, this);
}

/// <summary>A small card of a pet that lives with the player.</summary>
public class UIPetCard : Component, IUnloadable
{
    public UIPetInfo? petInfo;
    public UIButton? button;

    public Action? OnClick { get; set; }

    public void Unload()
    {
        petInfo?.Unload();
        // Lets go of the owner's callback; a click that still arrives afterwards does nothing.
        OnClick = null;
    }

    protected override void Activated() => button?.onClick.AddListener(Click);

    protected override void Deactivated() => button?.onClick.RemoveListener(Click);

    private void Click() => OnClick?.Invoke();
}
