namespace Tolvane.Merrowdale.View;

/// <summary>Opens the pets' tower while it is available.</summary>
public class PetTowerHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
