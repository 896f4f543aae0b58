namespace Tolvane.Merrowdale.View;

/// <summary>Shows each running boost with its remaining time.</summary>
public static class BuffBoostHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, BuffBoostHudButtonAnchor anchor) =>
        Boosts.IsRunning(game, BoostVisitor.BoostOf(anchor.boostType));
}
