namespace Tolvane.Merrowdale.View;

/// <summary>Holds that button while the offer runs.</summary>
public class EndlessOfferHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
