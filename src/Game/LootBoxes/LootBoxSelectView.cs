using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's boxes: open the one in front, or all of them.</summary>
public class LootBoxSelectView : UIOverlay
{
    public GameObject? multiBoxPanel;
    public UIObjectPool? multiLooBoxPool;
    public UIButton? multiOpenButton;
    public UIChestInfo? singleLootBoxInfo;
    public UIButton? singleOpenButton, infoButton;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        game.ModelEventLootBoxOpened.Set(OnModelEventLootBoxOpened, true);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnUnload()
    {
        multiLooBoxPool?.ReleaseAll();
        singleLootBoxInfo?.Unload();
        Game?.ModelEventLootBoxOpened.Set(OnModelEventLootBoxOpened, false);
        (Game, GameView) = (null, null);
        base.OnUnload();
    }

    protected override void ListenToButtons(bool isListening)
    {
        multiOpenButton?.onClick.Set(OnMultiOpenButtonClick, isListening);
        singleOpenButton?.onClick.Set(OnSingleOpenButtonClick, isListening);
        infoButton?.onClick.Set(OnInfoButtonClick, isListening);
    }

    private void OnMultiOpenButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnSingleOpenButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnInfoButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnModelEventLootBoxOpened(ModelEventLootBoxOpenedData eventData) => this.Hook().Call(Game, GameView, this, eventData);
}
