/*
 * Shows the steps of a renovation: the finished garden, the map, the ceremony and the
 * housewarming. Each works on the garden as it is; the map and the ceremony don't finish it first.
 * FinishGarden also serves QuestPreviews.
 */
using Tolvane.Merrowdale.Renovation;

namespace Tolvane.Merrowdale.View;

internal sealed class RenovationPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("finished garden", static (game, _) => FinishGarden(game)) { HasNoPanel = true },
        new("map", static (game, view) => Panel.Open<GardenPrestigeView>("renovation/map", panel => panel.Initialize(game, view))),
        new("ceremony", static (game, view) => Panel.Open<GardenPrestigeCeremonyView>("renovation/ceremony",
            panel => panel.Initialize(game, view, game.GetPrestigeRewards()))),
        new("housewarming", static (game, view) =>
        {
            // Begins the housewarming first, so that the panel opens on one that is under way.
            Housewarming.Begin(game);
            HousewarmingPanel.Open(game, view);
        }),
    ];

    /// <summary>Raises every floor to the level needed for a renovation.</summary>
    internal static void FinishGarden(GardenGame game)
    {
        // Floors that the player doesn't have yet are added on the way. If prestigeAllFloorLvl is
        // 100, a floor at 40 goes to 99, and one at 99 or above stays as it is.
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (game.floorManager.GetOrAddFloor(def.defId).lvl < game.Template.prestigeAllFloorLvl - 1)
                GardenGameExt.RaiseLvl(game, def.defId, game.Template.prestigeAllFloorLvl - 1, []);
    }
}
