using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Everybody whom a mode shows.</summary>
public class UnitsSubView : BaseGameSubView
{
    public GameObjectPool? unitViewPool;

    public Action<ViewEventUnitClickedData>? ViewEventUnitClicked;

    /// <summary>Those who get their frame: a rule may bring somebody in or send somebody away meanwhile.</summary>
    private readonly List<UnitView> present = [];

    public Dictionary<long, UnitView> UnitViews { get; } = [];

    public UnitView? GetUnitView(long instanceId) => UnitViews.GetValueOrDefault(instanceId);

    public UnitView? CreateUnitView(BaseGame game, BaseGameView gameView, Unit unit, PlacementSettings placementSettings) =>
        gameView.GetSubView<RoomSubView>()?.GetRoomView(unit.roomTemplateId ?? "") is { } roomView ? CreateUnitViewInRoomView(game, gameView, unit, roomView, placementSettings, null) : null;

    public UnitView? CreateUnitViewInRoomView(BaseGame game, BaseGameView gameView, Unit unit, BaseRoomView roomView, PlacementSettings placementSettings, HouseUnit? houseUnit) =>
        this.Hook().Ask((UnitView?)null, game, gameView, this, unit, roomView, placementSettings, houseUnit);

    public override void OnInitialize()
    {
        ViewEventUnitClicked = data => GameView?.ViewEventUnitClicked?.Invoke(data);
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUpdate(float deltaTime)
    {
        present.Clear();
        present.AddRange(UnitViews.Values);
        foreach (UnitView view in present)
            if (view.Unit != null)
                view.OnUpdate(Game!, GameView!, deltaTime);
    }

    public override void OnUnload()
    {
        unitViewPool?.ReleaseAll();
        UnitViews.Clear();
    }
}
