/*
 * Has CookieTray.Lay build the holes, cookies and sweets from the map's current state.
 */
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

public static class CookieCrackerMapViewExt
{
    public static void Initialize(this CookieCrackerMapView view, BaseGame game, BaseGameView gameView, CookieCrackerMap map) =>
        CookieTray.Lay(view, map);
}
