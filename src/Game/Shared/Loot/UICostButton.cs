using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A button that shows its price, if it has one: an amount, or a tea break (the game's replacement for a rewarded ad). It can offer a
/// second price beside the first.
/// </summary>
public class UICostButton : Component, IUnloadable, ICostly
{
    public UIButton? button;
    public Label? buttonText;
    public UIAnchor? anchorAlert;

    public GameObject? nonAdsCostPanel;
    public UIChestInfo? costInfo;
    public Label? costText;
    public Color enoughTextColor = Color.White, notEnoughTextColor = new(1, 0.3608f, 0.3608f, 1);

    public GameObject? adsCostPanel;
    public UIAdsInfo? adsInfo;
    public Label? adsText;

    public GameObject? altCostPanel;
    public UIChestInfo? altCostInfo;
    public Label? altCostText;

    /// <summary>
    /// Called on a click if the player can pay the price; otherwise the rules show what is missing. If the module has no rule for clicks,
    /// it is called on each click.
    /// </summary>
    public Action? onClick;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public LootChest? Cost { get; private set; }

    public LootChest? AltCost { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, LootChest? cost, LootChest? altCost = null)
    {
        if (cost != Cost)
            button?.ChangeMeaning();
        (Game, GameView, Cost, AltCost) = (game, gameView, cost, altCost);
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, cost, altCost);
    }

    public virtual void Unload()
    {
        EventBinding.Stop(this);
        anchorAlert?.Unload();
        costInfo?.Unload();
        adsInfo?.Unload();
        altCostInfo?.Unload();
        (Game, GameView, Cost, AltCost) = (null, null, null, null);
    }

    protected override void Destroyed() => Unload();

    /// <summary>Handles a click. Also works if <see cref="Initialize"/> was never called; such a button has no price.</summary>
    private void OnButtonClick()
    {
        // Make the pointer ignore presses for a moment, so that a double click doesn't buy twice.
        button?.ChangeMeaning();
        HookRef rule = this.Hook();
        if (rule.Exists(argumentCount: 3))
            rule.Call(Game, GameView, this);
        else
            onClick?.Invoke();
    }
}

/// <summary>Confirmation dialog for an expensive purchase. It may offer a second way to pay.</summary>
public class CostConfirmDialog : UIOverlayDialog
{
    [Calls("Accept")] public UICostButton? costButton;
    [Calls("AcceptAltCost")] public UICostButton? altCostButton;

    /// <summary>Pool of the widgets that show what the player is about to buy.</summary>
    public UIObjectPool? itemPool;

    private Action? altCostCallback_;

    public void Initialize(Action? acceptCallback, Action? rejectCallback, Action? altCostCallback)
    {
        Initialize(acceptCallback, rejectCallback);
        altCostCallback_ = altCostCallback;
    }

    public override void Accept()
    {
        altCostCallback_ = null;
        base.Accept();
    }

    public override void Reject()
    {
        altCostCallback_ = null;
        base.Reject();
    }

    public virtual void AcceptAltCost()
    {
        altCostCallback_?.Invoke();
        if (isStayOpenOnAcceptOrReject)
            return;
        altCostCallback_ = null;
        Initialize(null, null);
        RequestClose();
    }

    public override void OnUnload()
    {
        costButton?.Unload();
        altCostButton?.Unload();
        itemPool?.ReleaseAll();
        base.OnUnload();
    }
}
