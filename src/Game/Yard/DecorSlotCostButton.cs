using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A button with the price of one upgrade, shown beside a place in the yard. Not used by the shipped logic module.</summary>
public class DecorSlotCostButton : Component, IUnloadable
{
    public UIWidget? widget;
    public UIButton? button;
    public UIResourceInfo? uiCost;

    public YardGame? Game { get; private set; }

    public YardGameView? GameView { get; private set; }

    public DecorSlotView? DecorSlotView { get; private set; }

    public LootChoice? UpgradeChoice { get; private set; }

    public virtual void Initialize(YardGame game, YardGameView gameView, DecorSlotView decorSlotView, LootChoice upgradeChoice)
    {
        (Game, GameView, DecorSlotView, UpgradeChoice) = (game, gameView, decorSlotView, upgradeChoice);
        this.Hook().Call(game, gameView, this, decorSlotView, upgradeChoice);
    }

    public virtual void Unload()
    {
        uiCost?.Unload();
        (Game, GameView, DecorSlotView, UpgradeChoice) = (null, null, null, null);
    }
}
