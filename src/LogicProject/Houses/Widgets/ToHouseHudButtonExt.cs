using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the button to the houses once the player has unlocked them.</summary>
public static class ToHouseHudButtonExt
{
    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, ToHouseHudButton button)
    {
        bool isOpen = HouseGate.IsOpen(game);
        button.GameObject.SetActive(isOpen);
        button.anchorNew?.AddOrRemoveChild(isOpen && NewRooms.IsAny(game));
    }
}
