using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>From the old garden to the new one on the map, while the game loads behind it: whoever moves is as far as the loading is.</summary>
public class MovingWay : Component
{
    /// <summary>The path swings to both sides once on its way down.</summary>
    private const float Top = 520, Bottom = -430, Swing = 225, LongestPace = 0.6f;

    public Image? oldGarden, newGarden, bar;
    public RectTransform? movers;

    private float way;

    protected override void FirstFrame()
    {
        if (Core.GameModes.instance?.gardenGame is not { } game)
            return;
        int main = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0), sub = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        newGarden!.Sprite = PictureOf(main, sub);
        ChapterTemplate.GetLastChapter(main, sub, out int oldMain, out int oldSub);
        oldGarden!.Sprite = PictureOf(oldMain, oldSub);
    }

    protected override void EachFrame()
    {
        way = Math.Min(bar!.FillAmount, way + LongestPace * Math.Min(Clock.UnscaledDelta, 0.05f));
        movers!.AnchoredPosition = new Vector2(-Swing * MathF.Sin(way * MathF.Tau), Top + (Bottom - Top) * way);
    }

    private static Sprite? PictureOf(int main, int sub) =>
        ChapterTemplate.GetChapterByIndex(main)?.GetSubChapterByIndex(sub) is { } garden ? Icons.OfGarden(garden) : null;
}
