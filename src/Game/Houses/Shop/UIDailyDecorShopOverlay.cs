/*
 * Connects the shop's overlay to a house and hands each stage of its life to a hook. Initialize
 * stores the house game and its view, and the later callbacks pass that pair on, so it must run
 * before OnOpen for the hooks to get a house. After OnUnload both are null again.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The daily decor shop: a room in which to try the decor, and the offers.</summary>
public class UIDailyDecorShopOverlay : UIOverlay
{
    public UIDailyDecorShopStoreView? storeView;
    public Camera? houseCamera;
    public Anchor? anchorHouseView;
    public UIAnchor? anchorResourceList;

    public HouseGame? HouseGame { get; private set; }

    public HouseGameView? HouseGameView { get; private set; }

    public void Initialize(HouseGame houseGame, HouseGameView houseGameView)
    {
        (HouseGame, HouseGameView) = (houseGame, houseGameView);
        this.Hook().Call(houseGame, houseGameView, this);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        this.Hook().Call(HouseGame, HouseGameView, this);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        this.Hook().Call(HouseGame, HouseGameView, this);
    }

    /// <summary>Lets the rules decide whether the shop closes.</summary>
    public override void OnCloseButtonClick() => this.Hook().Call(HouseGame, HouseGameView, this);

    public override void OnUnload()
    {
        // The hook runs before the references are cleared, because it receives them as arguments.
        this.Hook().Call(HouseGame, HouseGameView, this);
        (HouseGame, HouseGameView) = (null, null);
        base.OnUnload();
    }
}
