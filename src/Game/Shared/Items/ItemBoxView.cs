namespace Tolvane.Merrowdale.View;

/// <summary>A place where items gather.</summary>
public abstract class ItemBoxView : GardenObjectView
{
    public SelectableObject? selectableObj;
    public UIItemBoxView? UiItemBoxView;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public ItemBoxDef? ItemBoxDef { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, ItemBoxDef itemBoxDef, PlacementSettings placementSettings)
    {
        (Game, GameView, ItemBoxDef) = (game, gameView, itemBoxDef);
        Hearing.Start(this, game, gameView);
        game.ModelEventItemBoxUpdated.Unsubscribe(OnModelEventItemBoxUpdated);
        game.ModelEventItemBoxUpdated.Subscribe(OnModelEventItemBoxUpdated);
        OnInitialize(roomView, itemBoxDef.itemBoxId, placementSettings);
        UiItemBoxView?.Initialize(game, gameView, this);
        OnInitialize();
    }

    public virtual void OnClicked() { }

    public virtual void OnInitialize() { }

    public virtual void OnModelEventItemBoxUpdated(ModelEventItemBoxUpdatedData data) { }

    public override void OnUnload()
    {
        Hearing.Stop(this);
        UiItemBoxView?.Unload();
        Game?.ModelEventItemBoxUpdated.Unsubscribe(OnModelEventItemBoxUpdated);
        (Game, GameView, ItemBoxDef) = (null, null, null);
    }

    protected override void Activated() => selectableObj?.onClick.AddListener(OnClicked);

    protected override void Deactivated() => selectableObj?.onClick.RemoveListener(OnClicked);
}
