namespace Tolvane.Merrowdale.View;

/// <summary>A counter of what is earned at the merge board.</summary>
public class ResourceViewMerge : ResourceView
{
    protected override void OnInitialize()
    {
        this.Hook().Call(Game, GameView, this);
        base.OnInitialize();
    }
}
