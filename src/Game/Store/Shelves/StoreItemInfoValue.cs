using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the offer's discount; hidden without one.</summary>
public class StoreItemInfoValue : StoreItemInfo
{
    public Label? valueText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
