using Lantern;
using Tolvane.Merrowdale.Income;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of a closed floor: its price, and the time until the player can afford it.</summary>
public static class UIFloorUnlockWidgetExt
{
    internal static void Open(GardenGame game, GardenGameView gameView, string floorId) =>
        Panel.Open<FloorUnlockView>("garden/floor_closed", panel => panel.Initialize(game, gameView, floorId));

    public static void Initialize(GardenGame game, GardenGameView gameView, UIFloorUnlockWidget view, string floorId)
    {
        view.cropInfo!.Initialize(game, gameView, floorId);
        view.nameText!.Text = FloorNames.Of(floorId);
        Refresh(game, view);
    }

    public static void OnUnlockButtonClick(GardenGame game, GardenGameView gameView, UIFloorUnlockWidget view, string floorId) =>
        gameView.ViewEventFloorUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventFloorUnlockRequestedData(floorId));

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, UIFloorUnlockWidget view,
        ModelEventFloorLvlUpData data)
    {
        if (data.floorId == view.FloorId)
            view.GameObject.GetComponentInParent<UIOverlay>()?.RequestClose();
    }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, UIFloorUnlockWidget view,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Gold && !game.IsFloorUnlocked(view.FloorId!))
            Refresh(game, view);
    }

    private static void Refresh(GardenGame game, UIFloorUnlockWidget view)
    {
        IdleNum price = game.GetFloorUnlockCost(view.FloorId!), gold = game.GetResourceCount(SpecType.Gold);
        view.uiCost!.Initialize(game, SpecType.Gold, price);
        view.progress!.FillAmount = Math.Min(1, (float)(gold / price).Standard());
        view.unlockButton!.IsGray = gold < price;
        view.timeText!.Text = gold >= price ? new StringParamLoc("Floor/Ready") : Shortage(game, price);
    }

    /// <summary>
    /// Says how much gold is missing and how long it takes to earn it. The player gets gold only when Mama Bear counts the till, so the
    /// shown time is never shorter than the time between two counts.
    /// </summary>
    internal static StringParamLoc Shortage(GardenGame game, IdleNum price)
    {
        IdleNum missing = Belongings.Missing(price, game.GetResourceCount(SpecType.Gold)), rate = GardenIncome.Of(game).RateNow;
        double sec = rate.isZero ? 0 : Math.Max(Rules.TillCountSec, Math.Ceiling((missing / rate).Standard()));
        return sec is > 0 and < 86400
            ? new StringParamLoc("Toast/Short", missing,
                TimeUtil.GetTimeSpanString(TimeSpan.FromSeconds(sec), TimeUtil.TimeSpanFormat.SingleLetter))
            : new StringParamLoc("Word/Short", missing);
    }
}
