/*
 * Puts the offer's own background into the anchor and makes the layout element as large as that
 * background times layoutScale; without a prefab, the size stays as it is.
 */
namespace Tolvane.Merrowdale.View;

public static class StoreItemInfoBackgroundExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoBackground info)
    {
        info.anchor?.SetPrefab(info.Offer?.offerStorePrefab);
        if (info.Offer?.offerStorePrefab != null && info.anchor?.AddOrGetChild<StoreOfferBackground>() is { } ground)
            info.layoutElement?.preferred = ground.size * info.layoutScale;
    }
}
