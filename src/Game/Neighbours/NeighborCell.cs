using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A pair of bears who would come over.</summary>
public class NeighborCell : EnhancedGridCell
{
    public UIAvatarIcon? avatar0, avatar1;
    public UIButton? infoButton, buttonFree;
    public Label? totalLvlText, goldText;
    public UICostButton? buttonCost, buttonAds;
    public NeighborGearSlotView?[] gearSlots0 = [], gearSlots1 = [];
    public Action? onClick;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public Neighbor? Neighbor { get; private set; }

    /// <summary>The panel that was opened from here; it goes with the cell.</summary>
    public NeighborInfoView? InfoView { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, Neighbor neighbor)
    {
        (Game, GameView, Neighbor) = (game, gameView, neighbor);
        this.Hook().Call(game, gameView, this, neighbor);
    }

    public override void OnUnload()
    {
        avatar0?.Unload();
        avatar1?.Unload();
        foreach (NeighborGearSlotView? slot in gearSlots0.Concat(gearSlots1))
            slot?.Unload();
        if (InfoView.IsAlive())
            InfoView.RequestClose();
        buttonCost?.Unload();
        buttonAds?.Unload();
        (InfoView, onClick, Game, GameView, Neighbor) = (null, null, null, null, null);
        base.OnUnload();
    }

    protected override void Activated()
    {
        infoButton?.onClick.AddListener(OnInfoButtonClick);
        buttonFree?.onClick.AddListener(OnFreeButtonClick);
        buttonCost?.onClick = OnCostButtonClick;
        buttonAds?.onClick = OnAdsButtonClick;
    }

    protected override void Deactivated()
    {
        infoButton?.onClick.RemoveListener(OnInfoButtonClick);
        buttonFree?.onClick.RemoveListener(OnFreeButtonClick);
        buttonCost?.onClick = null;
        buttonAds?.onClick = null;
    }

    private void OnInfoButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnFreeButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnCostButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnAdsButtonClick() => this.Hook().Call(Game, GameView, this);
}
