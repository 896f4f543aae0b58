namespace Tolvane.Merrowdale.View;

/// <summary>HUD buttons for Wendel and Skipper, each visible while that visitor is in the lounge.</summary>
public static class BoostHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, BoostHudButtonAnchor anchor) =>
        game.GetUnitIdByTemplateId(BoostVisitor.UnitOf(anchor.boostType)) >= 0;
}
