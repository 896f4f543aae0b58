using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>How good an offer is.</summary>
public class StoreItemInfoValue : StoreItemInfo
{
    public Label? valueText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
