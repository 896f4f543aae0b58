namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the endless offer.</summary>
public class EndlessOfferHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
