/*
 * Fills a heart level display from the game state: level text, progress bar and alert badge. A
 * level-up event runs the same fill again, and a button click goes on to HeartLvlViewExt.Open.
 */
namespace Tolvane.Merrowdale.View;

public static class ResourceHeartLvlViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view)
    {
        // The invariant culture keeps the number's format the same whatever the player's locale
        // is.
        view.heartLvlText!.Text = HeartLvlViewExt.LvlOf(game).ToString(System.Globalization.CultureInfo.InvariantCulture);
        view.progressBar!.FillAmount = HeartLvlViewExt.Share(HeartLvlViewExt.LvlOf(game), HeartLvlViewExt.HeartsOf(game));
        view.anchorAlert?.AddOrRemoveChild(game.IsReadyToHeartLvlUp());
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view) =>
        HeartLvlViewExt.Open(game, gameView);

    /// <summary>
    /// Reads the state again from the game instead of the event data, so the text, bar and badge
    /// can't disagree.
    /// </summary>
    public static void OnModelEventHeartLvlUp(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view,
        ModelEventHeartLvlUpData data) => OnInitialize(game, gameView, view);
}
