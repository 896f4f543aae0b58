namespace Tolvane.Merrowdale.View;

/// <summary>Shows that Aunt Truffle, the investor, is visiting.</summary>
public class InvestorHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);
}
