namespace Tolvane.Merrowdale.View;

/// <summary>Anchor that shows the <see cref="EndlessOfferHudButton"/> while the offer runs.</summary>
public class EndlessOfferHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
