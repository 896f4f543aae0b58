using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>The houses join the bar when the garden has settled in.</summary>
public static class ToHouseHudButtonExt
{
    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, ToHouseHudButton button)
    {
        bool isOpen = HouseGate.IsOpen(game);
        button.GameObject.SetActive(isOpen);
        button.anchorNew?.AddOrRemoveChild(isOpen && NewRooms.IsAny(game));
    }
}
