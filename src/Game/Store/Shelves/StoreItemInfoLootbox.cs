using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a loot box for sale. The info button opens a panel with the possible contents and their probabilities.</summary>
public class StoreItemInfoLootbox : TimedStoreItemInfo
{
    public Label? boxNameText, itemCountText;
    public GameObject? resetTimerPanel;
    public UITimer? resetTimer;
    public UIButton? infoButton;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    protected override void UpdateSlowly() => OnUpdateFourFPS();

    private void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}
