/*
 * Passes a click on the pet tower's HUD button to PetTrainer.Open.
 */
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

public static class PetTowerHudButtonExt
{
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, PetTowerHudButton button) => PetTrainer.Open(game, gameView);
}
