using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the button to the pet tower while the trainer who brings it is in the lounge.</summary>
public static class PetTowerHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame? game, GardenGameView? gameView, PetTowerHudButtonAnchor anchor) =>
        game != null && PetTrainer.IsHere(game);

    public static void OnModelEventUnitEntered(GardenGame game, GardenGameView gameView, PetTowerHudButtonAnchor anchor,
        ModelEventUnitEnteredData data) => anchor.CheckAndUpdateButtonDisplay();

    public static void OnModelEventUnitExited(GardenGame game, GardenGameView gameView, PetTowerHudButtonAnchor anchor,
        ModelEventUnitExitedData data) => anchor.CheckAndUpdateButtonDisplay();
}
