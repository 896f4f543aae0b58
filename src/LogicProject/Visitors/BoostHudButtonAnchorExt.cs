namespace Tolvane.Merrowdale.View;

/// <summary>The buttons for Wendel and Skipper, visible while they are here.</summary>
public static class BoostHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, BoostHudButtonAnchor anchor) =>
        game.GetUnitIdByTemplateId(BoostVisitor.UnitOf(anchor.boostType)) >= 0;
}
