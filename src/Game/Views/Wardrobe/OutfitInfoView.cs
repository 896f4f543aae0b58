/*
 * Shows one outfit in an overlay, with buttons to upgrade it, equip it or take it off. Initialize
 * stores what is shown, subscribes to the garden's outfit events and calls a hook; later events
 * and clicks go to hooks with the stored Game and GameView. Clicks are heard between Activated and
 * Deactivated, model events until OnUnload. OnUnload stops the animation, releases the parts, ends
 * listening and clears the references, in that order.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One piece of clothing: what it does, who may wear it, and how it gets better.</summary>
public class OutfitInfoView : UIOverlay
{
    public UIOutfitInfo? outfitInfo;
    public float levelUpScaleTime = 0.5f;
    public Curve levelUpScaleCurve = Curve.Constant(1);
    public UIObjectPool? levelUpVfxPool;
    public GameObject? buttonsPanel;
    public UIAnchor? anchorUpgradeAlert;
    public UIAvatarIcon? avatarIconYou, avatarIconPartner, avatarIconRemove;
    public UIButton? upgradeButton, equipYouButton, equipPartnerButton, removeOutfitButton;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? OutfitTemplateId { get; private set; }

    public Outfit? Outfit { get; private set; }

    public bool ShowTemplateInfoOnly { get; private set; }

    /// <summary>
    /// Listen depends on Game, so the properties are set before it. The hook comes last and finds
    /// the view filled and listening. A null outfit is allowed, for showing a template that has no
    /// instance.
    /// </summary>
    public void Initialize(BaseGame game, BaseGameView? gameView, string outfitTemplateId, bool showTemplateInfoOnly, Outfit? outfit)
    {
        (Game, GameView, OutfitTemplateId, ShowTemplateInfoOnly, Outfit) = (game, gameView, outfitTemplateId, showTemplateInfoOnly, outfit);
        Listen(isListening: true);
        this.Hook().Call(game, gameView, this, outfitTemplateId, showTemplateInfoOnly, outfit);
    }

    public void PlayLevelUpAnim() => this.Hook().Call(this);

    public void StopLevelUpAnim() => this.Hook().Call(this);

    public override void OnUnload()
    {
        // Runs first, while the outfit, its parts and the pooled effects are still there for the
        // hook to work with.
        StopLevelUpAnim();
        outfitInfo?.Unload();
        anchorUpgradeAlert?.Unload();
        avatarIconYou?.Unload();
        avatarIconPartner?.Unload();
        avatarIconRemove?.Unload();
        levelUpVfxPool?.ReleaseAll();
        // Needs Game to find the events it leaves, so it stands before the line that sets Game to
        // null.
        Listen(isListening: false);
        (Game, GameView, OutfitTemplateId, Outfit) = (null, null, null, null);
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
        // Outfit events exist on the garden game; for another game the view is shown without
        // following changes.
        if (Game is not GardenGame garden)
            return;
        garden.ModelEventOutfitLvl.Set(OnModelEventOutfitLvl, isListening);
        garden.ModelEventOutfitShardCountChanged.Set(OnModelEventOutfitShardCountChanged, isListening);
        garden.ModelEventOutfitEquipped.Set(OnModelEventOutfitEquipped, isListening);
    }

    /// <summary>
    /// Clicks are kept apart from Listen because they follow the overlay's activation and not its
    /// data: a deactivated view still hears model events.
    /// </summary>
    private void ListenToButtons(bool isListening)
    {
        upgradeButton?.onClick.Set(OnUpgradeButtonClick, isListening);
        equipYouButton?.onClick.Set(OnEquipYouButtonClick, isListening);
        equipPartnerButton?.onClick.Set(OnEquipPartnerButtonClick, isListening);
        removeOutfitButton?.onClick.Set(OnRemoveOutfitButtonClick, isListening);
    }

    private void OnModelEventOutfitLvl(ModelEventOutfitLvlData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventOutfitShardCountChanged(ModelEventOutfitShardCountChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventOutfitEquipped(ModelEventOutfitEquippedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnUpgradeButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnEquipYouButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnEquipPartnerButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnRemoveOutfitButtonClick() => this.Hook().Call(Game, GameView, this);
}
