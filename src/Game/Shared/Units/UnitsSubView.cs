using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Holds the views of a mode's units.</summary>
public class UnitsSubView : BaseGameSubView
{
    public GameObjectPool? unitViewPool;

    public Action<ViewEventUnitClickedData>? ViewEventUnitClicked;

    /// <summary>The views to update in this frame. They are copied to this list, since a rule may add or remove units meanwhile.</summary>
    private readonly List<UnitView> present = [];

    public Dictionary<long, UnitView> UnitViews { get; } = [];

    public UnitView? GetUnitView(long instanceId) => UnitViews.GetValueOrDefault(instanceId);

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
