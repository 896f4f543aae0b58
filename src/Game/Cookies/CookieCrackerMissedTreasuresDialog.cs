/*
 * Carries the offer of more forks between the cookie game and a hook that fills the dialog. The
 * caller sets the callbacks and calls Initialize with the treasures, the fork counts and the
 * price. Closing runs the base step and then a hook, and unloading drops the callbacks and the
 * price.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Dialog that offers more forks, which the player needs to break cookies. Opens when none is left but some sweets are still hidden.
/// </summary>
public class CookieCrackerMissedTreasuresDialog : GamePanel<BaseGame, BaseGameView>
{
    public CookieCrackerCollectedTreasureListView? treasureListView;
    [Calls("OnWatchAdsButtonClick")] public UICostButton? adsButton;
    [Calls("OnUseGemsButtonClick")] public UICostButton? gemsButton;
    [Calls("RequestClose")] public UIButton? cancelButton;

    [RuntimeOnly] public Action? onWatchAdsButtonClick, onUseGemsButtonClick, onCancel;

    public LootChest? GemsCost { get; private set; }

    public bool IsContinue { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, List<CookieCrackerTreasure> foundTreasures,
        List<CookieCrackerTreasure> hiddenTreasures, int adsMovesCount, int gemsMovesCount, LootChest gemCost)
    {
        // Only the price is kept for later; the lists and counts just pass through to the hook.
        GemsCost = gemCost;
        Bind(game, gameView);
        // The hook is named explicitly, as OnInitialize differs from this method's name.
        this.Hook("OnInitialize").Call(game, gameView, this, foundTreasures, hiddenTreasures, adsMovesCount, gemsMovesCount, gemCost);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        treasureListView?.Unload();
        // Released so that the dialog does not keep the caller's objects alive.
        onWatchAdsButtonClick = onUseGemsButtonClick = onCancel = null;
        GemsCost = null;
        base.OnUnload();
    }
}
