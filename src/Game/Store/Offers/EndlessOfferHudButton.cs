namespace Tolvane.Merrowdale.View;

/// <summary>The way to the endless offer.</summary>
public class EndlessOfferHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
