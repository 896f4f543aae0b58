using Lantern;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

public static class CookieCrackerGameViewExt
{
    public static void Initialize(this CookieCrackerGameView view, GardenGame game, GardenGameView gameView, UnitStateFestCookieCracker state) =>
        new CookieGame(game, gameView, view, state).Begin();

    public static void OnViewDigRequested(this CookieCrackerGameView view, Vector2Int pos) => view.viewDigRequested?.Invoke(pos);
}
