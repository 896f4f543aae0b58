using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A crate that is fuller than usual: more of it for a cup of tea, or for gems.</summary>
public class PetBalloonRareFindDialog : GamePanel<GardenGame, GardenGameView>
{
    public Label? CurrentAmountLabel;
    public UICostButton? TakeButton, GemsButton, AdsButton;
    public UIAnchor? AnchorResourceList;

    public void Initialize(GardenGame game, GardenGameView gameView, IdleNum lootAmount)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, lootAmount);
    }

    protected override void Unloading() => AnchorResourceList?.Unload();
}
