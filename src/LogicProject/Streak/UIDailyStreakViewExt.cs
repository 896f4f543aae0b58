using System.Collections;
using Lantern;
using Tolvane.Merrowdale.Streak;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel of the daily streak. If days were missed, it offers to repair the streak or to start over.</summary>
public static class UIDailyStreakViewExt
{
    private const float StampSec = 0.22f, StampHeight = 1.8f, WeekSec = 1.05f;

    public static void Initialize(BaseGame game, BaseGameView gameView, UIDailyStreakView view)
    {
        DailyStreakManager streak = game.dailyStreakManager;
        bool isBroken = DailyStreak.IsBroken(streak);
        view.advancePanel!.SetActive(!isBroken);
        view.breakPanel!.SetActive(isBroken);
        // The question comes back only on the next day or start.
        view.AllowTapToClose(!isBroken);
        view.streakDayStrike?.SetActive(isBroken);
        view.patternImage!.Color = isBroken ? view.brokenColor : view.keptColor;
        view.calendarIdleParticles!.GameObject.SetActive(!isBroken);
        view.streakDayText!.Text = new StringParamLoc("Streak/Title", streak.curStreakDay);
        ShowWait(streak, view);
        int before = StreakTable.GoldProfitPct(Math.Max(0, streak.curStreakDay - 1)), now = StreakTable.GoldProfitPct(streak.curStreakDay);
        view.riseArrow!.SetActive(now != before);
        view.oldGoldProfitText!.Text = now != before ? new StringParamLoc("Streak/Percent", before) : ScriptLocalization.Streak.AllGold;
        view.newGoldProfitText!.Text = new StringParamLoc("Streak/Percent", now);
        view.outlookText!.Text = new StringParamLoc("Streak/Outlook", StreakTable.GoldProfitPct(streak.curStreakDay + 1),
            StreakTable.GoldProfitPct(1));
        view.continueText!.Text = CommonUtil.LString(view.IsDayNew ? "Button/Claim" : "Button/Close");
        view.giftInfo!.GameObject.SetActive(view.IsDayNew);
        view.giftInfo.Initialize(game, SpecType.Gems, LootChest.ChestGems(StreakTable.Gems(streak.curStreakDay)).dropCount);
        // Show the seven days of the streak's current week or, if the streak is broken, the last seven days.
        long first = DailyStreak.Today
            - (isBroken ? view.weekCells.Length - 1 : (Math.Max(1, streak.curStreakDay) - 1) % view.weekCells.Length) * DailyStreak.DaySec;
        for (int i = 0; i < view.weekCells.Length; i++)
            view.weekCells[i].Initialize(game, gameView, first + i * DailyStreak.DaySec);
        view.repairChargesView!.Initialize(game, gameView);
        view.useChargeButton!.GameObject.SetActive(DailyStreak.DaysWithoutPatch(streak) == 0);
        view.repairButton!.GameObject.SetActive(DailyStreak.DaysWithoutPatch(streak) > 0);
        view.repairButton.Initialize(game, gameView, DailyStreak.RepairPrice(game));
    }

    /// <summary>Plays the animation that stamps today, after the row of days has appeared.</summary>
    public static void OnOpen(BaseGame game, BaseGameView gameView, UIDailyStreakView view)
    {
        if (Array.Find(view.weekCells, static c => c.DayStart == DailyStreak.Today && c.stampPanel!.ActiveSelf) is { } today)
            view.StartRoutine(Stamp(view, today));
    }

    /// <summary>Updates the panel. If a new day begins while it is open, one more day may be missing, and the repair costs more.</summary>
    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, UIDailyStreakView view)
    {
        if (Array.Exists(view.weekCells, static c => c.DayStart == DailyStreak.Today && c.currentDayPanel!.ActiveSelf))
            ShowWait(game.dailyStreakManager, view);
        else
            Initialize(game, gameView, view);
    }

    public static void OnContinueButtonClick(BaseGame game, BaseGameView gameView, UIDailyStreakView view)
    {
        if (view.IsDayNew)
            LootGain.FlyFrom(view.giftInfo!, game, gameView, LootChest.ChestGems(StreakTable.Gems(game.dailyStreakManager.curStreakDay)));
        view.RequestClose();
    }

    /// <summary>
    /// Starts a new streak. The player must confirm first, because the gold bonus of the old one is lost and takes weeks to come back.
    /// </summary>
    public static void OnStartOverButtonClick(BaseGame game, BaseGameView gameView, UIDailyStreakView view)
    {
        var question = new StringParamLoc("Streak/AskStartOver", StreakTable.GoldProfitPct(game.dailyStreakManager.curStreakDay),
            StreakTable.GoldProfitPct(1));
        Panel.Ask("Button/StartOver", question,
            () => (gameView as GardenGameView)?.ViewEventDailyStreakStartOverRequested?.Invoke(
                EventDataPool.instance.GetViewEventDailyStreakStartOverRequestedData()), isDestructive: true);
    }

    public static void OnRepairButtonClick(BaseGame game, BaseGameView gameView, UIDailyStreakView view)
    {
        if (view.repairButton!.Cost is { } price && OfferPurchase.IsDear(price))
            OfferPurchase.AskDear(game, gameView, price, [], RepairAtThisPrice, about: view.outlookText!.Text);
        else
            Repair();

        // If a new day has begun while the question was open, the repair may cost more: the button behind the question shows the new price.
        void RepairAtThisPrice()
        {
            if (DailyStreak.RepairPrice(game) == price)
                Repair();
        }

        void Repair() => (gameView as GardenGameView)?.ViewEventDailyStreakRepairRequested?.Invoke(
            EventDataPool.instance.GetViewEventDailyStreakRepairRequestedData());
    }

    public static void OnUseChargeButtonClick(BaseGame game, BaseGameView gameView, UIDailyStreakView view) =>
        (gameView as GardenGameView)?.ViewEventDailyStreakRepairWithChargeRequested?.Invoke(
            EventDataPool.instance.GetViewEventDailyStreakRepairWithChargeRequestedData());

    public static void OnModelEventDailyStreakChanged(BaseGame game, BaseGameView gameView, UIDailyStreakView view,
        ModelEventDailyStreakChangedData data)
    {
        view.IsDayNew = true;
        Initialize(game, gameView, view);
    }

    private static void ShowWait(DailyStreakManager streak,
        UIDailyStreakView view) => view.streakLabelText!.Text = DailyStreak.IsBroken(streak)
        ? new StringParamLoc("Streak/Missed", DailyStreak.DaysMissed(streak))
        : new StringParamLoc("Streak/Tomorrow", StreakTable.GoldProfitPct(streak.curStreakDay + 1), WaitTime.Until(DailyStreak.Tomorrow));

    private static IEnumerator Stamp(UIDailyStreakView view, DailyStreakCellView day)
    {
        Transform stamp = day.stampRoot!.Transform;
        day.stampRoot.SetActive(false);
        yield return Wait.Seconds(WeekSec);
        day.stampRoot.SetActive(true);
        Tween.Run(stamp, StampSec, Ease.InQuad, t => stamp.LocalScale = new(1 + StampHeight * (1 - t)), () =>
        {
            Audio.AudioTrigger.PlaySound("star");
            Tween.Punch(view.calendarBounceTarget!, 0.04f, 0.4f);
            view.streakVfxPool!.Get()!.Transform.Position = stamp.Position;
            view.heroBeatAnim!.Play();
        });
    }
}
