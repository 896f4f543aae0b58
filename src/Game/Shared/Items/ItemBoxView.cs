using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class for the view of a place where items are collected.</summary>
public abstract class ItemBoxView : GardenObjectView
{
    [Calls("OnClicked")] public SelectableObject? selectableObj;
    public UIItemBoxView? UiItemBoxView;

    /// <summary>Prefab of the label for a box that has no label of its own. The shipped logic module doesn't use it.</summary>
    [MayBeMissing] public TolAssetPrefab? uiItemBoxViewPrefab;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public ItemBoxDef? ItemBoxDef { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, ItemBoxDef itemBoxDef,
        PlacementSettings placementSettings)
    {
        (Game, GameView, ItemBoxDef) = (game, gameView, itemBoxDef);
        EventBinding.Start(this, game, gameView);
        game.ModelEventItemBoxUpdated.Subscribe(OnModelEventItemBoxUpdated);
        OnInitialize(roomView, itemBoxDef.itemBoxId, placementSettings);
        UiItemBoxView?.Initialize(game, gameView, this);
        OnInitialize();
    }

    public virtual void OnClicked() { }

    public virtual void OnInitialize() { }

    /// <summary>
    /// Calls the rule for all kinds of boxes, if the logic module has one. Overrides also call the rule for their own kind of box.
    /// </summary>
    public virtual void OnModelEventItemBoxUpdated(ModelEventItemBoxUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    public override void OnUnload()
    {
        EventBinding.Stop(this);
        Game?.ModelEventItemBoxUpdated.Unsubscribe(OnModelEventItemBoxUpdated);
        UiItemBoxView = Unloading.End(UiItemBoxView, this);
        (Game, GameView, ItemBoxDef) = (null, null, null);
    }
}
