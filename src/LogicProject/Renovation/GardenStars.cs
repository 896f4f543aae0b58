using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the stars that crops can reach in a garden. Those that all of its crops have reached are bright.</summary>
internal static class GardenStars
{
    private static readonly Color pale = new(0.55f, 0.5f, 0.62f, 0.45f);

    internal static int Reached(GardenGame game)
    {
        int lowest = Income.GardenProgress.LowestFloorLvl(game);
        return Star.All.Count(s => s.CropLvl <= lowest);
    }

    internal static void Show(UIObjectPool pool, GardenTemplate garden, int reached)
    {
        pool.ReleaseAll();
        int all = Star.All.Count(s => s.CropLvl <= (int)garden.gardenMaxLvlType);
        for (int i = 0; i < all; i++)
            pool.Get<Image>()!.Color = i < reached ? Color.White : pale;
    }
}
