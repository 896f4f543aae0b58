namespace Tolvane.Merrowdale.View;

/// <summary>Leads to the pets' tower while it stands.</summary>
public class PetTowerHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
