using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The front of a piece that somebody can sit or lie in: it covers who is inside.</summary>
public class HouseDecorFrontOverlay : Component
{
    public SortingGroup? sortingGroup;

    /// <summary>Whose front it is; told by the rules.</summary>
    [RuntimeOnly] public HouseDecorSprite? owner;

    protected override void Created() => this.Hook("OnInitialize").Call(this);

    protected override void LateFrame() => this.Hook("OnUpdate").Call(this, Clock.Delta);
}
