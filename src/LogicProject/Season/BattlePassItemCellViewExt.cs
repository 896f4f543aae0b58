/*
 * Fills a row with its tier's number and rewards, then sets whatever depends on points through
 * UpdateProgress. UpdateProgress also runs alone when points change, and reads the game, season
 * and tier from the row itself. Clicks check the player's means and then call the row's callbacks,
 * which BattlePassScrollerExt sets; nothing is paid or granted here.
 */
using Lantern;
using Tolvane.Merrowdale.Season;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A row of the season pass with the rewards of one tier. Rewards that can be taken glow; a tap on one also takes those of all earlier
/// tiers.
/// </summary>
public static class BattlePassItemCellViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BattlePassItemCellView row, string battlePassId,
        int rewardTierIndex, int curBattlePassPoint)
    {
        BattlePassDef season = BattlePassDef.GetById(battlePassId)!;
        BattlePassRewardTier tier = season.rewardTiers[rewardTierIndex];
        row.tierNumText!.Text = (rewardTierIndex + 1).ToString(System.Globalization.CultureInfo.InvariantCulture);
        row.freeChestInfo!.Initialize(game, gameView, tier.freeItem);
        row.premChestInfo!.Initialize(game, gameView, tier.premItem);
        // Needs row.Game, row.BattlePassId and row.RewardTierIndex, so these must be set before
        // this call.
        row.UpdateProgress(curBattlePassPoint);
    }

    public static void UpdateProgress(this BattlePassItemCellView row, int curBattlePassPoint)
    {
        BattlePassManager pass = row.Game!.battlePassManager;
        BattlePassDef season = BattlePassDef.GetById(row.BattlePassId)!;
        // Here reached is the index of the last tier that the points cover. If it is 2, rows 0 to
        // 2 are completed, row 3 offers the unlock button, and later rows are incomplete without
        // it.
        int step = row.RewardTierIndex, reached = season.GetRewardIndexByPoints(curBattlePassPoint);
        row.completedPanel!.SetActive(step <= reached);
        row.incompletePanel!.SetActive(step > reached);
        row.unlockTierButton!.GameObject.SetActive(step == reached + 1);
        row.inProgressPanel!.SetActive(step == reached + 1);
        if (step == reached + 1)
        {
            LootChest? price = SeasonPass.Skip(season, curBattlePassPoint).Price;
            row.uiUnlockCost!.Initialize(row.Game, row.GameView, price);
            // A null price leaves the button in colour.
            row.unlockTierButton.IsGray = price != null && !row.Game.IsHaveEnough(price);
        }
        (int have, int need) = SeasonPass.Progress(season, curBattlePassPoint);
        row.progressText!.Text = new StringParamLoc("Quest/Progress", have, need);
        row.topProgressBar!.GameObject.SetActive(step > 0);
        row.topProgressBar.Color = step <= reached ? row.doneColor : row.openColor;
        row.botProgressBar!.GameObject.SetActive(step + 1 < season.rewardTiers.Length);
        // The lower bar leads to the next tier, so it needs step < reached. With reached at 2, row
        // 2 has a done upper bar and an open lower one, which matches the open upper bar of row 3.
        row.botProgressBar.Color = step < reached ? row.doneColor : row.openColor;
        // Taking a tier takes the earlier ones too, so one comparison with the last taken index is
        // enough.
        row.freeClaimedPanel!.SetActive(step <= SeasonPass.Taken(pass, isPremium: false));
        row.freeCanClaimPanel!.SetActive(SeasonPass.CanTake(pass, season, step, isPremium: false));
        row.premClaimedPanel!.SetActive(step <= SeasonPass.Taken(pass, isPremium: true));
        row.premCanClaimPanel!.SetActive(SeasonPass.CanTake(pass, season, step, isPremium: true));
        row.premLockedPanel!.SetActive(!SeasonPass.HasPass(pass));
    }

    /// <summary>Updates the row, and animates it if its tier has just been reached.</summary>
    public static void OnBattlePassPointReceived(this BattlePassItemCellView row, int oldValue, int newValue, long timeStamp)
    {
        row.UpdateProgress(newValue);
        // True only for the change that crosses the requirement: for 200 points, 190 to 210
        // animates, 200 to 210 doesn't.
        if (BattlePassDef.GetById(row.BattlePassId)!.rewardTiers[row.RewardTierIndex].req is var wanted && oldValue < wanted
            && wanted <= newValue)
            Tween.Punch(row.completedPanel!.Transform.Parent!);
    }

    public static void OnUnlockTierButtonClick(GardenGame game, GardenGameView gameView, BattlePassItemCellView row)
    {
        // The price is worked out again from the current points. A null price skips the shortage
        // check, so the request goes on.
        if (SeasonPass.Skip(BattlePassDef.GetById(row.BattlePassId!)!, game.battlePassManager.battlePassPoints).Price is { } price
            && !game.IsHaveEnough(price))
            UICostButtonExt.TellShortage(game, row, price);
        else
            row.onUnlockTierRequested?.Invoke(row.RewardTierIndex);
    }

    public static void OnFreeClaimButtonClick(GardenGame game, GardenGameView gameView, BattlePassItemCellView row)
    {
        if (IsReached(game, row))
            row.onFreeRewardClaimRequested?.Invoke(row.RewardTierIndex);
    }

    public static void OnPremiumClaimButtonClick(GardenGame game, GardenGameView gameView, BattlePassItemCellView row)
    {
        // Without the pass, the purchase dialog opens even for a tier that isn't reached.
        if (!SeasonPass.HasPass(game.battlePassManager))
            Panel.Open<BattlePassPurchaseDialog>("season/buy", panel => panel.Initialize(game, gameView, row.BattlePassId!));
        else if (IsReached(game, row))
            row.onPremRewardClaimRequested?.Invoke(row.RewardTierIndex);
    }

    /// <summary>Whether the tier is reached. If it isn't, shows a message with the missing points.</summary>
    private static bool IsReached(GardenGame game, BattlePassItemCellView row)
    {
        // Wrapped as a chest so that points go through the same check and shortage message as a
        // price.
        LootChest points = LootChest.ChestBattlePassPts(BattlePassDef.GetById(row.BattlePassId!)!.rewardTiers[row.RewardTierIndex].req);
        bool isReached = game.IsHaveEnough(points);
        if (!isReached)
            UICostButtonExt.TellShortage(game, row, points);
        return isReached;
    }
}
