/*
 * Contains the parts of the race's store: a stall that passes its offer set to one card, a
 * progress bar for guaranteed boxes, and a label that follows a resource. The hooks decide what is
 * shown. The progress bar and the label register for a game event in Initialize and remove that
 * handler in Destroyed, so Initialize has to run before they react to anything.
 */
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The stall of the race, with the clothes that count.</summary>
public class UIRaceStallView : GamePanel<BaseGame, BaseGameView>
{
    public StoreItemRaceSetCell? setCell;

    public void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOfferSetBase offerSet)
    {
        Bind(game, gameView);
        // The cell must be assigned here, although Unloading accepts a missing one.
        setCell!.Initialize(game, gameView, offerSet);
    }

    protected override void Unloading() => setCell?.Unload();
}

/// <summary>What is sold for the race, as one card.</summary>
public class StoreItemRaceSetCell : StoreItemSetCell
{
    public Label? HeaderLabel;
    public StoreItemRaceGuaranteedBoxProgressbar? ProgressbarView;

    /// <summary>
    /// Hides the base method instead of overriding it, so a call through a StoreItemSetCell
    /// variable skips the hook.
    /// </summary>
    public new void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOfferSetBase offerSet)
    {
        // Runs before the base method, so the base already sees what the hook changed.
        this.Hook().Call(game, gameView, this, offerSet);
        base.Initialize(game, gameView, offerSet);
    }
}

/// <summary>After so many boxes something good is certain; here is how far it is.</summary>
public class StoreItemRaceGuaranteedBoxProgressbar : Component
{
    public UIButton? ClaimKeysButton;
    public UIChestInfoList? KeyRewardsPanel;
    public Label? KeysCountText;
    public UIFillBarMulti? KeysBar;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        game.ModelEventFeaturedLootBoxOpenedGuaranteedProgress.Set(OnModelEventFeaturedLootBoxOpenedGuaranteedProgress, true);
        this.Hook().Call(game, gameView, this);
    }

    public void OnClaimButtonClick() => this.Hook().Call(Game, GameView, this);

    protected override void Destroyed()
    {
        // Game is null if Initialize never ran; then there is no handler to remove.
        if (Game == null)
            return;
        this.Hook("OnDestroy").Call(Game, GameView, this);
        Game.ModelEventFeaturedLootBoxOpenedGuaranteedProgress.Set(OnModelEventFeaturedLootBoxOpenedGuaranteedProgress, false);
    }

    private void OnModelEventFeaturedLootBoxOpenedGuaranteedProgress(ModelEventFeaturedLootBoxOpenedGuaranteedProgressData data) => this.Hook().Call(Game, GameView, this, data);
}

/// <summary>A number that follows what the player has of something that is paid with. What is won of it flies there.</summary>
public class StoreItemPriceFlyUpReciever : LootFlyUpReceiver
{
    public Label? Label;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public LootChest? Loot { get; private set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, LootChest? loot)
    {
        // Without a game or view, nothing changes. If no earlier call succeeded, Game stays null
        // and Destroyed does nothing.
        if (game == null || gameView == null)
            return;
        (Game, GameView, Loot) = (game, gameView, loot);
        // A label that is already assigned is kept; otherwise the one on this object is used.
        Label ??= GetComponent<Label>();
        game.ModelEventResourceUpdated.Set(OnModelEventResourceUpdated, true);
        this.Hook().Call(game, gameView, this, loot);
    }

    protected override void Destroyed()
    {
        if (Game == null)
            return;
        // Game, GameView and Loot are still set here, so the hook can use them for its cleanup.
        this.Hook("OnDestroy").Call(Game, GameView, this, Loot);
        Game.ModelEventResourceUpdated.Set(OnModelEventResourceUpdated, false);
    }

    /// <summary>
    /// The hook gets the stored loot instead of the event's data.
    /// </summary>
    private void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(Game, GameView, this, Loot);
}
