namespace Tolvane.Merrowdale.View;

/// <summary>The counter of a merge event currency.</summary>
public class ResourceViewMerge : ResourceView
{
    protected override void OnInitialize()
    {
        this.Hook().Call(Game, GameView, this);
        base.OnInitialize();
    }
}
