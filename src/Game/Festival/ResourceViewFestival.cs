namespace Tolvane.Merrowdale.View;

/// <summary>The counter of the festival's currency.</summary>
public class ResourceViewFestival : ResourceView
{
    protected override void OnInitialize()
    {
        this.Hook().Call(Game, GameView, this);
        base.OnInitialize();
    }
}
