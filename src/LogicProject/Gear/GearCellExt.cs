namespace Tolvane.Merrowdale.View;

public static class GearCellExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GearCell cell, long gearId) => cell.gearInfoCell?.Initialize(game, gameView, gearId);

    public static void Refresh(GardenGame game, GardenGameView gameView, GearCell cell) => cell.gearInfoCell?.Refresh(game, gameView, cell.GearId);
}
