using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A button that says what pressing it costs: nothing, a tea break or a price.</summary>
public class UICostButton : Component, IUnloadable
{
    public UIButton? button;
    public Label? buttonText, costText;
    public Image? costIcon;
    public GameObject? costPanel;
    public UIAdsInfo? adsInfo;
    public Color enoughTextColor = Color.White, notEnoughTextColor = new(1, 0.62f, 0.55f, 1);

    /// <summary>Run when the price can be paid; a press without enough says what is missing.</summary>
    public Action? onClick;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public LootChest? Cost { get; private set; }

    public LootChest? AltCost { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, LootChest? cost, LootChest? altCost = null)
    {
        (Game, GameView, Cost, AltCost) = (game, gameView, cost, altCost);
        this.Hook().Call(game, gameView, this, cost, altCost);
    }

    public void Refresh(BaseGame game, BaseGameView? gameView) => this.Hook().Call(game, gameView, this);

    public Label? GetButtonText() => buttonText;

    public Label? GetCostText() => costText;

    public void Unload()
    {
        adsInfo?.Unload();
        (Game, GameView, Cost, AltCost) = (null, null, null, null);
    }

    private void OnButtonClick() => this.Hook().Call(Game, GameView, this);

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);
}

/// <summary>Asks once more before something dear is bought; there may be another way to pay.</summary>
public class CostConfirmDialog : UIOverlayDialog
{
    public UICostButton? costButton, altCostButton;

    private Action? altCostCallback_;

    public void Initialize(Action? acceptCallback, Action? rejectCallback, Action? altCostCallback)
    {
        Initialize(acceptCallback, rejectCallback);
        altCostCallback_ = altCostCallback;
        costButton?.onClick = Accept;
        altCostButton?.onClick = AcceptAltCost;
    }

    public virtual void AcceptAltCost()
    {
        Action? pay = altCostCallback_;
        altCostCallback_ = null;
        Initialize(null, null);
        pay?.Invoke();
        RequestClose();
    }

    public override void OnUnload()
    {
        costButton?.Unload();
        altCostButton?.Unload();
    }
}
