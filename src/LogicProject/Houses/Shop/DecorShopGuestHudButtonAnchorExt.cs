/*
 * Shows the garden's shop button only while houses are open and the offers are fresh.
 */
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

public static class DecorShopGuestHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, DecorShopGuestHudButtonAnchor anchor) =>
        HouseGate.IsOpen(game) && DecorShop.IsFresh(game);
}
