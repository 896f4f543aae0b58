using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Animation on the loading screen: the bears walk along a path on the map, from the old garden to the new one.</summary>
public class MovingWay : Component
{
    /// <summary>
    /// The path on the map is a cosine wave, measured in canvas units. Top and Bottom: the heights at which the walk starts and ends.
    /// Swing: the amplitude. Land: half the wavelength.
    /// </summary>
    private const float Top = 520, Bottom = -430, Swing = 243, Land = 640;

    /// <summary>Duration of the walk, about as long as loading takes. If loading takes longer, the bears wait at the new house.</summary>
    private const float WalkSec = 2.6f;

    public Image? oldGarden, newGarden;
    public RectTransform? movers;
    public RectTransform[] lands = [];

    private float way;

    /// <summary>Loads the sprites now, because the data of the old garden is unloaded after this frame.</summary>
    protected override void Created()
    {
        if (Core.GameModes.instance?.gardenGame is not { } game)
            return;
        int main = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0),
            sub = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        newGarden!.Sprite = PictureOf(main, sub);
        ChapterTemplate.GetLastChapter(main, sub, out int oldMain, out int oldSub);
        oldGarden!.Sprite = PictureOf(oldMain, oldSub);
        foreach (RectTransform land in lands)
            foreach (Transform piece in land.Children)
                GardenPrestigeCellExt.ShowLand(piece.GetComponent<Image>()!,
                    piece.GameObject.Name == "Way" ? "renovation/land" : "renovation/land_side", main);
    }

    protected override void EachFrame()
    {
        way = Math.Min(1, way + Math.Min(Clock.UnscaledDelta, 0.05f) / WalkSec);
        float height = Top + (Bottom - Top) * way;
        movers!.AnchoredPosition = new Vector2(Swing * MathF.Cos(MathF.PI * height / Land), height);
    }

    private static Sprite? PictureOf(int main, int sub) =>
        ChapterTemplate.GetChapterByIndex(main)?.GetSubChapterByIndex(sub) is { } garden ? Icons.OfGarden(garden) : null;
}
