/*
 * Fills a list cell with the loot box and passes its setup to a hook. Initialize stores the game
 * first and calls the hook last. OnUnload releases gachaInfo and the event binding before the base
 * class cleans up.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The challenge's loot box, as a cell in the list of decor.</summary>
public class UIChallengeGachaCell : EnhancedGridCell
{
    public UIChallengeInfoGacha? gachaInfo;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnUnload()
    {
        gachaInfo?.Unload();
        EventBinding.Stop(this);
        (Game, GameView) = (null, null);
        base.OnUnload();
    }
}
