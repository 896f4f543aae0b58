namespace Tolvane.Merrowdale.View;

/// <summary>Boosts that run, with their time.</summary>
public static class BuffBoostHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, BuffBoostHudButtonAnchor anchor) =>
        Boosts.IsRunning(game, BoostVisitor.BoostOf(anchor.boostType));
}
