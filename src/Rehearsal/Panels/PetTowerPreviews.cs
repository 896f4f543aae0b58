/*
 * Shows the pet tower with a pet at level 3, and the dialog for leaving it. That dialog gets
 * made-up data with one loot of each type from all lines, so no climb is needed.
 */
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

internal sealed class PetTowerPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("tower", static (game, view) => PetTower.Open(game, view)) { Before = PetPreviews.Raise(3) },
        new("tower leave", static (game, view) => Panel.Open<UITowerExitDialog>("pet_tower/leave", panel => panel.Initialize(game, view,
            new PetTowerData { Loot = [.. TowerLine.All.SelectMany(static line => line.Loot).DistinctBy(static loot => loot.specType)] },
            TowerLine.BestFrom(0)))),
    ];
}
