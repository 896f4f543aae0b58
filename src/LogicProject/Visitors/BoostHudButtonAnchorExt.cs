namespace Tolvane.Merrowdale.View;

/// <summary>Wendel's and Skipper's buttons.</summary>
public static class BoostHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, BoostHudButtonAnchor anchor) =>
        game.GetUnitIdByTemplateId(BoostVisitor.UnitOf(anchor.boostType)) >= 0;
}
