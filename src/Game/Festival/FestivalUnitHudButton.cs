namespace Tolvane.Merrowdale.View;

/// <summary>The button for a festival guest who is in the garden.</summary>
public class FestivalUnitHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
