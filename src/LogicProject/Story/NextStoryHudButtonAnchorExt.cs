namespace Tolvane.Merrowdale.View;

/// <summary>HUD button for a story. Shown while a visitor waits in the lounge to tell the story.</summary>
public static class NextStoryHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, NextStoryHudButtonAnchor anchor) =>
        Stories.WaitingVisitor(game) != null;
}
