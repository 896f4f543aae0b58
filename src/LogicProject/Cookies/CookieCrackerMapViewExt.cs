using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

public static class CookieCrackerMapViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, CookieCrackerMapView view, CookieCrackerMap map) => CookieTray.Lay(view, map);
}
