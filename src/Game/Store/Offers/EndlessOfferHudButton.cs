namespace Tolvane.Merrowdale.View;

/// <summary>Opens the endless offer.</summary>
public class EndlessOfferHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
