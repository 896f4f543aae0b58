using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The front of a piece that a bear can sit or lie in: drawn over the bear.</summary>
public class HouseDecorFrontOverlay : Component
{
    public SortingGroup? sortingGroup;

    /// <summary>The sprite of the whole piece, of which this is the front. Not used by the shipped logic module.</summary>
    [RuntimeOnly] public HouseDecorSprite? owner;

    protected override void Created() => this.Hook("OnInitialize").Call(this);

    protected override void LateFrame() => this.Hook("OnUpdate").Call(this, Clock.Delta);
}
