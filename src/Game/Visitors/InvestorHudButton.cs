namespace Tolvane.Merrowdale.View;

/// <summary>Aunt Truffle is at the door.</summary>
public class InvestorHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);
}
