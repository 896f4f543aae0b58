/*
 * Shows the house template's default challenge pieces, a single one in its own panel and several
 * through a pool.
 */
namespace Tolvane.Merrowdale.View;

public static class UIChallengeInfoFeaturedDecorsExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoFeaturedDecors info)
    {
        // Without a template the array is empty: the single panel is hidden and the pool, emptied
        // below, stays empty.
        string[] lent = [.. info.GetHouseTemplate()?.defaultChallengeDecors.Select(static piece => piece.key) ?? []];
        info.singleDecorPanel?.SetActive(lent.Length == 1);
        info.multiDecorPool?.ReleaseAll();
        if (lent.Length == 1)
            info.singleDecorInfo?.Initialize(game, gameView, lent[0]);
        else
            foreach (string id in lent)
                info.multiDecorPool?.Get<UIHouseDecorInfo>()?.Initialize(game, gameView, id);
    }
}
