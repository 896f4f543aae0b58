using System.Collections;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The garden on the screen.</summary>
public partial class GardenGameView : BaseGameView
{
    public new GardenGame? Game => base.Game as GardenGame;

    /// <summary>Shows a change of the garden. What takes longer than a moment comes back as a routine.</summary>
    public void OnModelEventGeneric(EventData eventData)
    {
        IEnumerator? playing = Hook.Named("Tolvane.Merrowdale.View.GardenModelEventViewHandler", "GetAndPlay").Ask((IEnumerator?)null, Game, this, eventData);
        if (playing != null)
            StartRoutine(playing);
    }

    /// <summary>Steps come sixty times a second for everybody: they go straight to the figure.</summary>
    public void OnModelEventUnitMoved(ModelEventUnitMovedData data) => units?.GetUnitView(data.unit.instanceId)?.MoveTo(data.to.X, data.to.Y);

    public override void OnInitialize() => units = GetSubView<UnitsSubView>();

    private UnitsSubView? units;
}
