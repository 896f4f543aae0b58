using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A place where items gather.</summary>
public abstract class ItemBoxView : GardenObjectView
{
    [Calls("OnClicked")] public SelectableObject? selectableObj;
    public UIItemBoxView? UiItemBoxView;

    /// <summary>What rules make the panel of where the box has none of its own.</summary>
    [MayBeMissing] public TolAssetPrefab? uiItemBoxViewPrefab;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public ItemBoxDef? ItemBoxDef { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, ItemBoxDef itemBoxDef,
        PlacementSettings placementSettings)
    {
        (Game, GameView, ItemBoxDef) = (game, gameView, itemBoxDef);
        Hearing.Start(this, game, gameView);
        game.ModelEventItemBoxUpdated.Subscribe(OnModelEventItemBoxUpdated);
        OnInitialize(roomView, itemBoxDef.itemBoxId, placementSettings);
        UiItemBoxView?.Initialize(game, gameView, this);
        OnInitialize();
    }

    public virtual void OnClicked() { }

    public virtual void OnInitialize() { }

    /// <summary>For rules about boxes of all kinds.</summary>
    public virtual void OnModelEventItemBoxUpdated(ModelEventItemBoxUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    public override void OnUnload()
    {
        Hearing.Stop(this);
        Game?.ModelEventItemBoxUpdated.Unsubscribe(OnModelEventItemBoxUpdated);
        UiItemBoxView = Unloading.End(UiItemBoxView, this);
        (Game, GameView, ItemBoxDef) = (null, null, null);
    }
}
