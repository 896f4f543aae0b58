namespace Tolvane.Merrowdale.View;

/// <summary>Opens the choice of a floor's gardener.</summary>
internal static class GardenerChoice
{
    internal static void Open(GardenGame game, GardenGameView gameView, string floorId) { }
}
