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
