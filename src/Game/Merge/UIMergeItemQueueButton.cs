using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button with the item that has waited longest to be put on the board. A tap puts it on a free cell.</summary>
public class UIMergeItemQueueButton : Component, IUnloadable
{
    public UIButton? button;
    public UIMergeItemInfo? itemInfo;
    public UIAnchor? anchorAlert;

    public Action? onClick;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public void Unload()
    {
        itemInfo?.Unload();
        anchorAlert?.Unload();
        EventBinding.Stop(this);
        (Game, GameView) = (null, null);
    }
}
