namespace Tolvane.Merrowdale.View;

/// <summary>Says that a guest of the festival is in the garden.</summary>
public class FestivalUnitHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
