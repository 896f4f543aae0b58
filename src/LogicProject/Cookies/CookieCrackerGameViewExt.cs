/*
 * Starts a CookieGame on the opened view. Both casts need the garden kinds of game and view, and
 * throw for any other kind.
 */
using Lantern;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

public static class CookieCrackerGameViewExt
{
    public static void Initialize(
        this CookieCrackerGameView view, BaseGame game, BaseGameView gameView, UnitStateFestCookieCracker state) =>
        new CookieGame((GardenGame)game, (GardenGameView)gameView, view, state).Begin();

    public static void OnViewDigRequested(this CookieCrackerGameView view, Vector2Int pos) => view.viewDigRequested?.Invoke(pos);
}
