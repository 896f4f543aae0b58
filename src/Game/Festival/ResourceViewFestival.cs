namespace Tolvane.Merrowdale.View;

/// <summary>Counts what the festival is paid with.</summary>
public class ResourceViewFestival : ResourceView
{
    protected override void OnInitialize()
    {
        this.Hook().Call(Game, GameView, this);
        base.OnInitialize();
    }
}
