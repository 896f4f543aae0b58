using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>List cell for a piece of decor in the daily shop, which can be sold out.</summary>
public class UIDecorShopDecorCell : UIHouseDecorCell
{
    public GameObject? soldOutPanel;
    public Label? soldOutText;
    public bool isSoldOut;

    public override void Refresh()
    {
        base.Refresh();
        ApplyShopState();
    }

    public void ApplyShopState() => this.Hook("Initialize").Call(Game, GameView, this);

    protected override void Activated()
    {
        base.Activated();
        this.Hook("ApplySoldOutAnimation").Call(this);
    }
}
