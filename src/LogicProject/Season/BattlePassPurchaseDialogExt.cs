/*
 * Offers the plain and the elite pass of one season. Initialize fills in the gardener and the
 * elite extras, and Show then sets prices, buttons and purchased panels by the player's pass
 * level. A click leads through Purchase to a question, whose callback raises a view event. The
 * dialog closes when one of the two pass products is reported as purchased, or when its season no
 * longer runs.
 */
using Tolvane.Merrowdale.Season;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class BattlePassPurchaseDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BattlePassPurchaseDialog dialog, string battlePassId)
    {
        BattlePassDef season = BattlePassDef.GetById(battlePassId)!;
        string? company = season.GetBattlePassEliteGuest();
        dialog.eliteUnit!.Initialize(game, gameView, company);
        dialog.eliteUnitText!.Text = new StringParamLoc("Season/Company",
            new StringParamLoc(UnitTemplate.GetUnitById(company)?.name ?? ""));
        // Points bring nothing any more once the player has reached the last tier.
        bool isFull = SeasonPass.Reached(game.battlePassManager, season) + 1 >= season.rewardTiers.Length;
        // The gardener is left out because eliteUnit already shows it. With 30 tiers, reaching
        // index 29 makes isFull true and drops the points as well.
        LootChest[] presents = Array.FindAll(season.elitePassBonus,
            b => b.specType != SpecType.BattlePassStaff && !(isFull && b.specType == SpecType.BattlePassPts));
        // Slots without a present get null, and presents beyond the number of slots aren't shown.
        for (int i = 0; i < dialog.eliteRewards.Length; i++)
            dialog.eliteRewards[i].Initialize(game, gameView, i < presents.Length ? presents[i] : null);
        Show(game, gameView, dialog);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, BattlePassPurchaseDialog dialog)
    {
        // The id check also closes the dialog if another season has taken over.
        if (SeasonPass.Running(game) is { } season && season.id == dialog.BattlePassId)
            dialog.timerText!.Text = TimeLeft.Until(season.endAt);
        else
            dialog.RequestClose();
    }

    public static void OnPurchaseButtonClick(GardenGame game, GardenGameView gameView, BattlePassPurchaseDialog dialog) =>
        Purchase(game, gameView, dialog.purchaseButton!, isElite: false);

    public static void OnElitePurchaseButtonClick(GardenGame game, GardenGameView gameView, BattlePassPurchaseDialog dialog) =>
        Purchase(game, gameView, dialog.elitePurchaseButton!, isElite: true);

    public static void OnModelEventTolStorePurchased(GardenGame game, GardenGameView gameView, BattlePassPurchaseDialog dialog,
        ModelEventTolStorePurchasedData data)
    {
        if (!IsPass(data.offerId))
            return;
        Panel.Say("Season/Thanks");
        dialog.RequestClose();
    }

    private static bool IsPass(string productId) =>
        BattlePassGardenAISubControllerExt.Product(isElite: false)?.GetId() == productId
            || BattlePassGardenAISubControllerExt.Product(isElite: true)?.GetId() == productId;

    private static void Show(GardenGame game, GardenGameView gameView, BattlePassPurchaseDialog dialog)
    {
        int level = game.battlePassManager.GetPremiumLvl(isCheckSeasonActive: false);
        dialog.purchaseButton!.Initialize(game, gameView, BattlePassGardenAISubControllerExt.Product(isElite: false)?.ToLootChest());
        // For a player with the plain pass, ProductFor returns the plain product, so the button
        // shows the price of the upgrade.
        dialog.elitePurchaseButton!.Initialize(game, gameView,
            BattlePassGardenAISubControllerExt.ProductFor(game, isElite: true)?.ToLootChest());
        if (SeasonPass.HasPass(game.battlePassManager))
            dialog.elitePurchaseButton.GetComponentInChildren<TermLabel>(includeInactive: true)!.SetTerm("Season/GetCompany");
        // A player at PREMIUM_LVL_PREMIUM sees the plain pass as purchased but can still buy the
        // elite one.
        dialog.purchaseButton.GameObject.SetActive(level < BattlePassManager.PREMIUM_LVL_PREMIUM);
        dialog.purchasedPanel!.SetActive(level >= BattlePassManager.PREMIUM_LVL_PREMIUM);
        dialog.elitePurchaseButton.GameObject.SetActive(level < BattlePassManager.PREMIUM_LVL_ELITE);
        dialog.elitePurchasedPanel!.SetActive(level >= BattlePassManager.PREMIUM_LVL_ELITE);
    }

    /// <summary>
    /// Buys an edition of the pass, after a question. The question names the pass and the gardener who comes with it, because the products
    /// themselves contain only one or two plain passes.
    /// </summary>
    private static void Purchase(GardenGame game, GardenGameView gameView, UICostButton button, bool isElite)
    {
        var goods = new List<LootChest>();
        // Without a pass, the plain edition lists the pass, and the elite one adds the gardener. A
        // player who upgrades sees only the gardener.
        if (!SeasonPass.HasPass(game.battlePassManager))
            goods.Add(LootChest.ChestBattlePass(isElite: false));
        if (isElite && SeasonPass.Running(game)?.GetBattlePassEliteGuest() is { } company)
            goods.Add(LootChest.ChestBattlePassStaff(company));
        // The cost is the one that Show gave the button, so Show must have run before. The event
        // carries only the edition, not a price or product.
        OfferPurchase.AskDear(game, gameView, button.Cost!, goods, () => gameView.ViewEventBattlePassPurchase?.Invoke(
            EventDataPool.instance.GetViewEventBattlePassPurchaseData(isElite)));
    }
}
