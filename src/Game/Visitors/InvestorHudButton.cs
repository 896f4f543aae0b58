namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the offer of Aunt Truffle, the investor. Only shown while she is visiting.</summary>
public class InvestorHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);
}
