using Lantern;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Common behaviour of all buttons that buy levels while they are held: they pause at each star so that the player sees it, and show how
/// much gold is missing.
/// </summary>
internal static class HeldButton
{
    private const float StarRestSec = 0.6f, TellEverySec = 1.75f;

    private const string Topic = "Shortage";

    private static IdleNum missed;
    private static double restUntil, toldAt = double.MinValue;

    private static UI.UIButton? button;

    /// <summary>Whether the player holds the upgrade button, which itself chooses what to buy.</summary>
    internal static bool IsDown => button is { isPressed: true };

    internal static bool IsResting => Clock.Time < restUntil;

    /// <summary>Called when a press starts. It buys at once, even if the previous press has just reached a star.</summary>
    /// <param name="chooser">The large upgrade button; null if the pressed button buys levels for one floor only.</param>
    internal static void Press(UI.UIButton? chooser = null) => (button, restUntil, toldAt) = (chooser, 0, double.MinValue);

    internal static void RestAtStar() => restUntil = Clock.Time + StarRestSec;

    /// <summary>Buys one level for a floor, or shows how long it takes to afford it.</summary>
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
        string text = UIFloorUnlockWidgetExt.Shortage(game, price);
        UI.SystemTextSubView.instance?.ShowNews(Topic, text, UI.ReadingTime.Of(text));
    }

    /// <summary>Removes the message about missing gold once there is enough.</summary>
    internal static void Follow(GardenGame game)
    {
        if (missed.isZero || missed > game.GetResourceCount(SpecType.Gold))
            return;
        missed = IdleNum.zero;
        UI.SystemTextSubView.instance?.TakeBack(Topic);
    }
}
