/*
 * Decides whether the HUD button appears and binds it to the active event. A change of the event
 * id makes the anchor check its conditions again.
 */
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the button while the cooking school is open, to players who have finished enough gardens.</summary>
public static class MergeHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, MergeHudButtonAnchor anchor) =>
        MergeEventDef.GetActive() != null && HudGate.IsOpen(game, "School", gardens: School.FromGarden);

    /// <summary>
    /// Expects IsDisplayButton to have been true, because GetActive() must not be null here.
    /// </summary>
    public static void InitializeHudButton(GardenGame game, GardenGameView gameView, MergeHudButtonAnchor anchor) =>
        (anchor.HudButton as MergeHudButton)?.Initialize(game, gameView, MergeEventDef.GetActive()!.id);

    public static void OnModelEventMergeEventIdChanged(GardenGame game, GardenGameView gameView, MergeHudButtonAnchor anchor,
        ModelEventMergeEventIdChangedData data) => anchor.CheckAndUpdateButtonDisplay();
}
