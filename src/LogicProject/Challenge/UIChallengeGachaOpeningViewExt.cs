/*
 * Runs the panel that shows the rolled contents of the box and lets the player take them or roll
 * again. The two buttons only raise events; the outcome comes back through
 * OnModelEventChallengeGachaItemsUpdated, which tells a taken box from a new roll by
 * DayBox.IsKept. The periodic update keeps the reroll button and the timers current.
 */
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

public static class UIChallengeGachaOpeningViewExt
{
    /// <summary>
    /// Used for both the price and the waiting time, so the button and its timer refer to the same
    /// offer.
    /// </summary>
    private const string Offer = "ChallengeBox";

    internal static void Open(HouseLogicContext context)
    {
        // Nothing opens without a view or when the box has been taken, and then RollGacha is not
        // called either.
        if (context.View is { } view && !DayBox.IsKept(context.Game))
            Panel.Open<UIChallengeGachaOpeningView>("challenge/box_open",
                panel => panel.Initialize(context.Game, view, context.Ai.GetAISubController<ChallengeHouseAISubController>()!.RollGacha(),
                    DayBox.Template?.templateId, showItemListOnly: true));
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeGachaOpeningView panel, IEnumerable<LootChest> chests,
        string? lootboxTemplateId, bool showItemListOnly)
    {
        panel.buyButton?.Initialize(game, gameView, null);
        panel.buyButton?.GetButtonText()?.Text = ScriptLocalization.Challenge.BoxTake;
        panel.rerollButton?.Initialize(game, gameView, TeaBreak.Price(Offer));
        panel.rerollButton?.GetButtonText()?.Text = ScriptLocalization.Challenge.BoxAgain;
        // Rolling again is offered only if the box has something else to give.
        panel.rerollButton?.GameObject.SetActive(DayBox.HasOthers(game));
    }

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIChallengeGachaOpeningView panel)
    {
        panel.rerollButton?.Refresh(game, gameView);
        double wait = TeaBreak.ReadyInSec(game, Offer);
        // The timer needs a remaining wait and a visible reroll button. If the button is missing,
        // the comparison with true fails and the timer stays hidden.
        panel.rerollTimerPanel?.SetActive(wait > 0 && panel.rerollButton?.GameObject.ActiveSelf == true);
        panel.rerollTimerText?.Text = WaitTime.Of(wait);
        panel.endTimerText?.Text = new StringParamLoc("Challenge/EndsIn", TimeLeft.Until(Challenges.Today?.submitEnd ?? 0));
    }

    public static void OnRerollButtonClick(HouseGame game, HouseGameView gameView, UIChallengeGachaOpeningView panel) =>
        gameView.ViewEventChallengeGachaReroll?.Invoke(EventDataPool.instance.GetViewEventChallengeGachaRerollData());

    public static void OnBuyButtonClick(HouseGame game, HouseGameView gameView, UIChallengeGachaOpeningView panel)
    {
        // The purchase is raised while the panel is still open, because the hearts in the handler
        // below fly from its item list.
        gameView.ViewEventChallengeGachaPurchase?.Invoke(EventDataPool.instance.GetViewEventChallengeGachaPurchaseData());
        panel.RequestClose();
    }

    public static void OnModelEventChallengeGachaItemsUpdated(HouseGame game, HouseGameView gameView, UIChallengeGachaOpeningView panel,
        ModelEventChallengeGachaItemsUpdatedData data)
    {
        // A kept box means that the player took the contents, so the shown items stay. Hearts fly
        // if the sum is above zero: items worth 2 and 3 send 5.
        if (DayBox.IsKept(game))
        {
            if (data.items.Sum(item => LootRouter.HeartsWith(game, item)) is > 0 and var hearts)
                LootGain.FlyFrom(panel.itemListPage!, game, gameView, LootChest.ChestHeart(new IdleNum(hearts)));
            return;
        }
        // The box is still open, so these are newly rolled items. They must be stored first, as
        // ShowAll receives the panel and not the items.
        panel.chests_ = data.items;
        UIChestOpeningViewExt.ShowAll(game, gameView, panel);
    }
}
