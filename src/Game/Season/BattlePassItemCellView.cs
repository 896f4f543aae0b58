/*
 * Shows a tier of the season pass and offers delegates for unlocking it and for claiming its two
 * rewards. Initialize stores which tier it is and lets a hook draw it. OnUnload resets that state
 * and the delegates, so that the cell can be used for another tier.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One tier of the season: its number, the free reward on the left and the one for pass owners on the right.</summary>
public class BattlePassItemCellView : EnhancedGridCell
{
    public GameObject? completedPanel, incompletePanel, inProgressPanel;
    public Label? progressText;
    public UIButton? unlockTierButton;
    public UIChestInfo? uiUnlockCost;
    public Graphic? topProgressBar, botProgressBar;
    public Color doneColor = Color.White, openColor = Color.White;
    public Label? tierNumText;

    public UIChestInfo? freeChestInfo;
    public UIButton? freeClaimButton;
    public GameObject? freeClaimedPanel, freeCanClaimPanel;

    public UIChestInfo? premChestInfo;
    /// <summary>
    /// The handler's name is spelled out here, as it says Premium where the field says prem.
    /// </summary>
    [Calls("OnPremiumClaimButtonClick")] public UIButton? premClaimButton;
    public GameObject? premClaimedPanel, premLockedPanel, premCanClaimPanel;

    /// <summary>
    /// OnUnload sets these to null, so they have to be assigned again when the cell is reused.
    /// </summary>
    public Action<int>? onUnlockTierRequested, onFreeRewardClaimRequested, onPremRewardClaimRequested;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public string? BattlePassId { get; private set; }

    /// <summary>Index of the tier that the cell shows; -1 for none.</summary>
    public int RewardTierIndex { get; private set; } = -1;

    public void Initialize(GardenGame game, GardenGameView gameView, string battlePassId, int rewardTierIndex, int curBattlePassPoint)
    {
        (Game, GameView, BattlePassId, RewardTierIndex) = (game, gameView, battlePassId, rewardTierIndex);
        // The points are passed on but not stored, so rules that run later can't read them from
        // the cell.
        this.Hook().Call(game, gameView, this, battlePassId, rewardTierIndex, curBattlePassPoint);
    }

    public override void OnUnload()
    {
        (Game, GameView, BattlePassId, RewardTierIndex) = (null, null, null, -1);
        (onUnlockTierRequested, onFreeRewardClaimRequested, onPremRewardClaimRequested) = (null, null, null);
        // The tier and the delegates are already cleared, so nothing that runs during these
        // unloads can send a claim through this cell.
        freeChestInfo?.Unload();
        premChestInfo?.Unload();
        uiUnlockCost?.Unload();
        base.OnUnload();
    }
}
