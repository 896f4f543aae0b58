using Lantern;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// What every button that grows crops does while it is held: it buys on, rests at each star so that it can be seen, and says what is
/// missing.
/// </summary>
internal static class HeldButton
{
    private const float StarRestSec = 0.6f, TellEverySec = 1.75f;

    private const string Topic = "Shortage";

    private static IdleNum missed;
    private static double restUntil, toldAt = double.MinValue;

    private static UI.UIButton? button;

    /// <summary>A finger lies on the button that chooses for the player.</summary>
    internal static bool IsDown => button is { isPressed: true };

    internal static bool IsResting => Clock.Time < restUntil;

    /// <summary>A finger that has just come down is never kept waiting.</summary>
    internal static void Press(UI.UIButton? chooser = null) => (button, restUntil, toldAt) = (chooser, 0, double.MinValue);

    internal static void RestAtStar() => restUntil = Clock.Time + StarRestSec;

    /// <summary>One level more for a floor, or how long the bears need for it.</summary>
    internal static void Grow(GardenGame game, GardenGameView gameView, string floorId)
    {
        int lvl = game.floorManager.GetOrAddFloor(floorId).lvl;
        if (IsResting || lvl >= FloorPrices.HighestLvl(game))
            return;
        IdleNum price = FloorPrices.Level(game, game.Template.GetFloorDefById(floorId)!, lvl + 1);
        if (price <= game.GetResourceCount(SpecType.Gold))
            gameView.ViewEventFloorLevelUpRequested?.Invoke(EventDataPool.instance.GetViewEventFloorLevelUpRequestedData(floorId, 1));
        else
            TellShortage(game, price);
    }

    internal static void TellShortage(GardenGame game, IdleNum price)
    {
        if (Clock.Time - toldAt < TellEverySec)
            return;
        (toldAt, missed) = (Clock.Time, price);
        UI.SystemTextSubView.instance?.ShowNews(Topic, UIFloorUnlockWidgetExt.Shortage(game, price));
    }

    /// <summary>What is no longer missing need not be read to its end.</summary>
    internal static void Follow(GardenGame game)
    {
        if (missed.isZero || missed > game.GetResourceCount(SpecType.Gold))
            return;
        missed = IdleNum.zero;
        UI.SystemTextSubView.instance?.TakeBack(Topic);
    }
}
