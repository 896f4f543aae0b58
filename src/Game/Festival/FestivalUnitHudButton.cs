namespace Tolvane.Merrowdale.View;

/// <summary>Button that starts the mini-game of the festival guest who is in the garden.</summary>
public class FestivalUnitHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
