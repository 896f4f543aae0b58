/*
 * Keeps the HUD's progress text and its two anchors up to date. Refresh runs at the start and
 * after the events for upgraded and updated decor, and recalculates everything from the game, so
 * there is no count to keep in step. A click opens the prestige panel, even in an unfinished yard.
 */
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that shows how much of the yard is built. It opens the panel from which the player moves to the next yard.</summary>
public static class YardPrestigeHudButtonExt
{
    public static void OnInitialize(YardGame game, YardGameView gameView, YardPrestigeHudButton button) => Refresh(game, button);

    public static void OnModelEventDecorSlotUpgraded(YardGame game, YardGameView gameView, YardPrestigeHudButton button,
        ModelEventDecorSlotUpgradedData data) => Refresh(game, button);

    public static void OnModelEventDecorUpdated(YardGame game, YardGameView gameView, YardPrestigeHudButton button,
        ModelEventDecorUpdatedData data) => Refresh(game, button);

    public static void OnButtonClick(YardGame game, YardGameView gameView, YardPrestigeHudButton button) =>
        Panel.Open<YardPrestigeView>(button.prestigeViewPrefab.path, panel => panel.Initialize(game, gameView));

    private static void Refresh(YardGame game, YardPrestigeHudButton button)
    {
        button.anchorCanPrestige?.AddOrRemoveChild(game.IsYardFullyUpgarded());
        button.anchorCannotPrestige?.AddOrRemoveChild(!game.IsYardFullyUpgarded());
        button.button?.buttonText?.Text = Steps(game);
    }

    /// <summary>
    /// Tiers start at 0, hence the + 1; a place without a slot adds -1 + 1 = 0. Chosen tier 2 at
    /// one of two places with 4 tiers each gives "3/8".
    /// </summary>
    internal static string Steps(YardGame game) =>
        $"{Places.Of(game).Sum(place => (game.decorSlotsManager.GetDecorSlotById(place.templateId)?.choosenTier ?? -1) + 1)}/{Places.Of(game).Sum(static place => place.tiers.Count)}";
}
