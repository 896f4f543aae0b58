using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Cell that opens the store at one type of decor. Shown at the end of the list of the player's decor.</summary>
public class UIHouseDecorGetMoreCell : EnhancedGridButtonCell
{
    public TolAssetSpriteRenderer? icon;
    public Label? text;
    public new Action<HouseDecorType>? onClick;

    public HouseDecorType houseDecorType { get; private set; }

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseDecorType houseDecorType)
    {
        (Game, GameView, this.houseDecorType) = (game, gameView, houseDecorType);
        this.Hook().Call(game, gameView, this, houseDecorType);
    }

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnButtonClick() => onClick?.Invoke(houseDecorType);

    public override void OnUnload()
    {
        (Game, GameView, houseDecorType, onClick) = (null, null, HouseDecorType.None, null);
        base.OnUnload();
    }
}
