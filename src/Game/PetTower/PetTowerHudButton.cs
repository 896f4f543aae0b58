namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the pets' tower. Only shown while the tower is available.</summary>
public class PetTowerHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
