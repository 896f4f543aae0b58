/*
 * Drives the HUD buttons for the visitors, the running boosts, the golden hour and the crate.
 * Buttons for units and items follow model events after an initial search, while the boost and
 * golden hour buttons recompute their content at each periodic update. Clicks mostly raise a view
 * event; a boost that is running gets a tooltip through the shared Explain method instead.
 * BoostVisitor supplies the unit template and the boost key for a boost type, so the buttons and
 * the dialog agree on them.
 */
using Tolvane.Merrowdale.AI;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Aunt Truffle's button is there while she is.</summary>
public static class InvestorHudButtonExt
{
    /// <summary>
    /// A null game makes the comparison false, which hides the button.
    /// </summary>
    public static void OnInitialize(GardenGame? game, GardenGameView? gameView, InvestorHudButton button) =>
        button.GameObject.SetActive(game?.GetUnitIdByTemplateId("InvestorUnitTemplate") >= 0);

    public static void OnModelEventUnitEntered(GardenGame game, GardenGameView gameView, InvestorHudButton button, ModelEventUnitEnteredData data)
    {
        if (data.unit.Template is InvestorUnitTemplate)
            button.GameObject.SetActive(true);
    }

    public static void OnModelEventUnitExited(GardenGame game, GardenGameView gameView, InvestorHudButton button, ModelEventUnitExitedData data)
    {
        if (data.unit.Template is InvestorUnitTemplate)
            button.GameObject.SetActive(false);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, InvestorHudButton button) =>
        gameView.ViewEventInvestorRewardDialogOpen?.Invoke(EventDataPool.instance.GetViewEventInvestorRewardDialogOpenData());
}

/// <summary>Wendel's and Skipper's buttons.</summary>
public static class BoostHudButtonAnchorExt
{
    /// <summary>
    /// A negative id means that no unit of this template is present.
    /// </summary>
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, BoostHudButtonAnchor anchor) => game.GetUnitIdByTemplateId(BoostVisitor.UnitOf(anchor.boostType)) >= 0;
}

public static class BoostHudButtonExt
{
    /// <summary>
    /// Sends only the type; the unit and the boost key are derived from it with BoostVisitor.
    /// </summary>
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, BoostHudButton button) =>
        gameView.ViewEventBoostDialogOpen?.Invoke(EventDataPool.instance.GetViewEventBoostDialogOpenData(button.boostType));
}

/// <summary>Boosts that run, with their time.</summary>
public static class BuffBoostHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, BuffBoostHudButtonAnchor anchor) => Boosts.IsRunning(game, BoostVisitor.BoostOf(anchor.boostType));
}

public static class BuffBoostHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, BuffBoostHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, BuffBoostHudButton button)
    {
        string boost = BoostVisitor.BoostOf(button.boostType);
        button.multText!.Text = new StringParamLoc("Word/Times", Balance.BoostRow.All[boost].Value);
        // The cast drops fractions, so 59.9 seconds are shown as 59.
        button.timeText!.Text = TimeUtil.SecTo24HrFormat((int)Boosts.SecLeft(game, boost));
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, BuffBoostHudButton button)
    {
        // The factor comes from the boost's row here, while the golden hour passes its perk value
        // to Explain, because heart perks can change it.
        string boost = BoostVisitor.BoostOf(button.boostType);
        Explain(game, button, boost, Balance.BoostRow.All[boost].Value);
    }

    /// <summary>What a running boost does, and how long it will.</summary>
    internal static void Explain(GardenGame game, HeadsUpDisplayButton button, string boost, double factor) => TooltipSubView.instance?.OpenTooltip(button.Transform,
        CommonUtil.LString("Boost/" + boost), new StringParamLoc($"Boost/{boost}Des", factor, TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(Boosts.SecLeft(game, boost)))));
}

/// <summary>The golden hour's lantern.</summary>
public static class AdBoostHudButtonExt
{
    /// <summary>
    /// Finished quests needed before the lantern appears. A finished garden is enough as well.
    /// </summary>
    private const int FromQuest = 11;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, AdBoostHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, AdBoostHudButton button)
    {
        bool isKnown = Income.GardenProgress.QuestsDone(game) >= FromQuest || Income.GardenProgress.GardensFinished(game) > 0;
        button.GameObject.SetActive(isKnown);
        bool isRunning = Boosts.IsRunning(game, Boosts.GoldenHour);
        button.boostActivePanel!.SetActive(isRunning);
        // While a golden hour runs, the panel with its remaining time is shown instead of the
        // offer, even if the player could extend it.
        bool isOffered = !isRunning && GoldenHour.IsReady(game);
        button.durationText!.GameObject.SetActive(isOffered);
        button.boostText!.Text = new StringParamLoc("Word/Times", HeartPerks.Of(game, SpecType.Perk_AdBoostMul));
        // Sec includes the heart perks, so the label promises the same time that
        // GoldenHour.Request adds.
        if (isOffered)
            button.durationText.Text = "+" + TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(GoldenHour.Sec(game)));
        if (isRunning)
        {
            double left = Boosts.SecLeft(game, Boosts.GoldenHour);
            button.activeTimeText!.Text = TimeUtil.SecTo24HrFormat((int)left);
            // Extending can leave more time than one golden hour lasts, so the bar is capped. If
            // one lasts 900 seconds, 1350 left gives 1.5 and a full bar, and 450 left gives half a
            // bar.
            button.activeTimeBar!.FillAmount = Math.Min(1, (float)(left / GoldenHour.Sec(game)));
        }
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, AdBoostHudButton button)
    {
        // Being ready is tested before running, so that a click during a golden hour asks for an
        // extension when one is available. The tooltip appears only if none is ready, and the
        // message with the waiting time only if nothing is running either.
        if (GoldenHour.IsReady(game))
            gameView.ViewEventWatchAdBoostRequested?.Invoke(EventDataPool.instance.GetViewEventWatchAdBoostRequestedData());
        else if (Boosts.IsRunning(game, Boosts.GoldenHour))
            BuffBoostHudButtonExt.Explain(game, button, Boosts.GoldenHour, HeartPerks.Of(game, SpecType.Perk_AdBoostMul));
        else
            Panel.Say("Tea/NoneLeft", TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(TeaBreak.ReadyInSec(game, Boosts.GoldenHour))));
    }
}

/// <summary>The crate's button leads to its floor and opens it.</summary>
public static class ExtraGardenerHudButtonExt
{
    public static void OnInitialize(GardenGame? game, GardenGameView? gameView, ExtraGardenerHudButton button)
    {
        // Finds a crate that was dropped before the button existed. With several crates the last
        // one found is kept.
        foreach (Floor floor in game?.floorManager.floors.Values ?? Enumerable.Empty<Floor>())
            foreach (Item item in floor.itemsManager.items.Values)
                if (item.templateId == ItemTemplate.Crate)
                    (button.CrateFloorId, button.CrateInstanceId) = (floor.floorId, item.instanceId);
        // An instance id of 0 stands for no crate.
        button.GameObject.SetActive(button.CrateInstanceId != 0);
    }

    public static void OnModelEventItemDropped(GardenGame game, GardenGameView gameView, ExtraGardenerHudButton button, ModelEventItemDroppedData data)
    {
        // Other items raise this event too, and an item that can't be found is ignored as well.
        if (game.GetItem(data.itemInstanceId)?.templateId != ItemTemplate.Crate)
            return;
        (button.CrateFloorId, button.CrateInstanceId) = (data.floorId, data.itemInstanceId);
        button.GameObject.SetActive(true);
    }

    public static void OnModelEventItemRemoved(GardenGame game, GardenGameView gameView, ExtraGardenerHudButton button, ModelEventItemRemovedData data)
    {
        // Only the remembered crate hides the button; its ids are cleared so that later removals
        // don't match it.
        if (data.item.instanceId != button.CrateInstanceId)
            return;
        (button.CrateFloorId, button.CrateInstanceId) = (null, 0);
        button.GameObject.SetActive(false);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, ExtraGardenerHudButton button) =>
        gameView.ViewEventItemPressed?.Invoke(EventDataPool.instance.GetViewEventItemPressedData(button.CrateInstanceId));
}

internal static class BoostVisitor
{
    /// <summary>
    /// These template ids must match the units that the boost visits create, or the buttons and
    /// Visit.LookAway won't find them.
    /// </summary>
    internal static string UnitOf(BoostType type) => type == BoostType.HarvestSpd ? "WendelBoostUnitTemplate" : "SkipperBoostUnitTemplate";

    /// <summary>
    /// Anything but HarvestSpd is treated as MvSpd, so a third boost type would need its own case
    /// in both methods.
    /// </summary>
    internal static string BoostOf(BoostType type) => type == BoostType.HarvestSpd ? Boosts.HarvestSpd : Boosts.MvSpd;
}
