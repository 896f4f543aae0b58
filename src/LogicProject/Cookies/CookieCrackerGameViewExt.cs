using Lantern;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

public static class CookieCrackerGameViewExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, CookieCrackerGameView view, UnitStateFestCookieCracker state) =>
        new CookieGame(game, gameView, view, state).Begin();

    public static void OnViewDigRequested(this CookieCrackerGameView view, Vector2Int pos) => view.viewDigRequested?.Invoke(pos);
}
