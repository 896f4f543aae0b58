using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Leads to the festival.</summary>
public class FestivalHudButton : Component, IUnloadable
{
    public UIButton? button;
    public UIAnchor? anchorIcon, anchorAlert, anchorNew;
    public Label? timerText;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? FestivalId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string festivalId)
    {
        (Game, GameView, FestivalId) = (game, gameView, festivalId);
        this.Hook().Call(game, gameView, this, festivalId);
    }

    public void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    public void OnModelEventFestivalChanged(ModelEventFestivalChangedData data) => this.Hook().Call(Game, GameView, this, data);

    public void OnModelEventTolStoreUpdated(ModelEventTolStoreUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    public void OnModelEventTolStorePurchased(ModelEventTolStorePurchasedData data) => this.Hook().Call(Game, GameView, this, data);

    public void Unload()
    {
        anchorIcon?.Unload();
        anchorAlert?.Unload();
        anchorNew?.Unload();
        FestivalId = null;
    }

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);

    private void OnButtonClick() => this.Hook().Call(Game, GameView, this);
}

/// <summary>The festival's button, with those of its offers.</summary>
public class FestivalHudButtons : HeadsUpDisplayButton
{
    public UIAnchor? anchorButton;
    public UIObjectPool? offerButtonPool;

    public FestivalHudButton? FestivalButton { get; set; }

    /// <summary>The offers that are shown, by their ids.</summary>
    public Dictionary<string, StoreOfferHudButton> OfferToButton { get; } = [];

    public override bool HasAlert => FestivalButton is { anchorAlert.IsHaveChild: true } or { anchorNew.IsHaveChild: true };

    public override void OnButtonClick() => FestivalButton?.button?.onClick.Invoke();

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        anchorButton?.Unload();
        FestivalButton = null;
        offerButtonPool?.ReleaseAll();
        OfferToButton.Clear();
    }
}

/// <summary>Says that a guest of the festival is in the garden.</summary>
public class FestivalUnitHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>Counts what the festival is paid with.</summary>
public class ResourceViewFestival : ResourceView
{
    protected override void OnInitialize()
    {
        this.Hook().Call(Game, GameView, this);
        base.OnInitialize();
    }
}

/// <summary>What Mama Bear has put aside for the festival while nobody looked.</summary>
public class UIFestivalMamaBearAFKRewardButton : Component, IUnloadable
{
    public UIButton? button;
    public UIResourceInfo? resourceInfo;
    public UIFillBarMulti? progressBar;
    public GameObject? fullPanel;
    public Color lowValueColor = Color.White, highValueColor = new(1, 0, 0, 1);
    public List<Graphic> colorChangeGraphics = [];

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public long UnitInstanceId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, long unitInstanceId)
    {
        (Game, GameView, UnitInstanceId) = (game, gameView, unitInstanceId);
        this.Hook().Call(game, gameView, this, unitInstanceId);
    }

    public void Unload()
    {
        resourceInfo?.Unload();
        (Game, GameView, UnitInstanceId) = (null, null, 0);
    }

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);

    private void OnButtonClick() => GameView?.ViewEventFestivalAFKRewardClaimRequested?.Invoke(EventDataPool.instance.GetViewEventFestivalAFKRewardClaimRequestedData());
}
