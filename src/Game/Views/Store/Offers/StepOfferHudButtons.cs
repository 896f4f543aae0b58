/*
 * Puts two offers on the screen, the endless offer and the decor series, with a button and an
 * anchor for each. The anchor answers in IsDisplayButton whether its button is to be shown; the
 * button takes care of setup, updates, clicks and its alert anchor. Both listen to the same
 * changed and purchased events with handlers of their own, so one event reaches the hooks of both.
 * What is decided and drawn is left to those hooks.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The way to the endless offer.</summary>
public class EndlessOfferHudButton : HeadsUpDisplayButton
{
    public Label? timerText;
    public UIAnchor? anchorAlert;
    public Animator? alertAnim;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    /// <summary>
    /// The two parameters are not used: the hook gets the garden-typed properties in place of the
    /// general game and view.
    /// </summary>
    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => anchorAlert?.Unload();

    protected override void Listen(bool isListening)
    {
        // The exclamation mark checks nothing at run time: a GardenGame is needed to start
        // listening and also to stop.
        GardenGame!.ModelEventEndlessOfferChanged.Set(OnModelEventEndlessOfferChanged, isListening);
        GardenGame.ModelEventEndlessOfferPurchased.Set(OnModelEventEndlessOfferPurchased, isListening);
    }

    private void OnModelEventEndlessOfferChanged(ModelEventEndlessOfferChangedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventEndlessOfferPurchased(ModelEventEndlessOfferPurchasedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}

/// <summary>Holds that button while the offer runs.</summary>
public class EndlessOfferHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override void OnInitialize()
    {
        // The base setup runs first, so that the hook meets an anchor that is already initialised.
        base.OnInitialize();
        this.Hook().Call(GardenGame, GardenGameView, this);
    }

    /// <summary>
    /// No answer is kept here: the hook is asked again at each call, so the result can change as
    /// the offer starts or ends.
    /// </summary>
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);

    protected override void Listen(bool isListening)
    {
        // These handlers belong to the anchor. Taking them off leaves those of the button in
        // place, so each must be told to stop by itself.
        GardenGame!.ModelEventEndlessOfferChanged.Set(OnModelEventEndlessOfferChanged, isListening);
        GardenGame.ModelEventEndlessOfferPurchased.Set(OnModelEventEndlessOfferPurchased, isListening);
    }

    private void OnModelEventEndlessOfferChanged(ModelEventEndlessOfferChangedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventEndlessOfferPurchased(ModelEventEndlessOfferPurchasedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}

/// <summary>The way to the series of furniture.</summary>
public class DecorSeriesHudButton : HeadsUpDisplayButton
{
    public Label? timerText;
    public UIAnchor? anchorAlert;
    public Animator? alertAnim;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => anchorAlert?.Unload();

    /// <summary>
    /// Both events follow the same flag. A new event added here is then removed by the same call
    /// that removes the others.
    /// </summary>
    protected override void Listen(bool isListening)
    {
        GardenGame!.ModelEventDecorSeriesChanged.Set(OnModelEventDecorSeriesChanged, isListening);
        GardenGame.ModelEventDecorSeriesPurchased.Set(OnModelEventDecorSeriesPurchased, isListening);
    }

    private void OnModelEventDecorSeriesChanged(ModelEventDecorSeriesChangedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventDecorSeriesPurchased(ModelEventDecorSeriesPurchasedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}

/// <summary>Holds that button while a series runs.</summary>
public class DecorSeriesHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override void OnInitialize()
    {
        base.OnInitialize();
        this.Hook().Call(GardenGame, GardenGameView, this);
    }

    /// <summary>
    /// Works as in the endless offer's anchor, but the hook gets this anchor, and so decides for
    /// the series alone.
    /// </summary>
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);

    protected override void Listen(bool isListening)
    {
        GardenGame!.ModelEventDecorSeriesChanged.Set(OnModelEventDecorSeriesChanged, isListening);
        GardenGame.ModelEventDecorSeriesPurchased.Set(OnModelEventDecorSeriesPurchased, isListening);
    }

    private void OnModelEventDecorSeriesChanged(ModelEventDecorSeriesChangedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventDecorSeriesPurchased(ModelEventDecorSeriesPurchasedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}
