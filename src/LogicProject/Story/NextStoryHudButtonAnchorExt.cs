namespace Tolvane.Merrowdale.View;

/// <summary>Shown while a visitor waits at the door with a story.</summary>
public static class NextStoryHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, NextStoryHudButtonAnchor anchor) =>
        Stories.WaitingVisitor(game) != null;
}
