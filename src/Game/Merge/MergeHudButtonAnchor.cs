namespace Tolvane.Merrowdale.View;

/// <summary>Holds that button while there is an event.</summary>
public class MergeHudButtonAnchor : RuledHudButtonAnchor
{
    public override void InitializeHudButton()
    {
        base.InitializeHudButton();
        this.Hook().Call(GardenGame, GardenGameView, this);
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
