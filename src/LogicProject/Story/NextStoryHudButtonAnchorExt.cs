namespace Tolvane.Merrowdale.View;

/// <summary>The button is there while somebody waits at the door with a story.</summary>
public static class NextStoryHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, NextStoryHudButtonAnchor anchor) =>
        Stories.WaitingVisitor(game) != null;
}
