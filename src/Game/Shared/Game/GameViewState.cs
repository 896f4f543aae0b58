/*
 * Names the views that a state change can request, as ToGardenHudButton does with GardenGame.
 */
namespace Tolvane.Merrowdale.Model;

public enum GameViewState { GardenGame = 0, YardGame = 1, HouseGame = 2 }
