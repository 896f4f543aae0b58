namespace Tolvane.Merrowdale.View;

/// <summary>Holds the <see cref="EndlessOfferHudButton"/> while the offer runs.</summary>
public class EndlessOfferHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
