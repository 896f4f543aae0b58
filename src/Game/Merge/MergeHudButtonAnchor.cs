namespace Tolvane.Merrowdale.View;

/// <summary>Anchor that shows the <see cref="MergeHudButton"/> while a merge event runs.</summary>
public class MergeHudButtonAnchor : RuledHudButtonAnchor
{
    public override void InitializeHudButton()
    {
        base.InitializeHudButton();
        this.Hook().Call(GardenGame, GardenGameView, this);
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
