/*
 * Keeps the alert on the heart button in step with whether a level can be bought. OnInitialize
 * works this out from the game, and both event handlers simply run it again, after a change in
 * hearts or a level-up.
 */
namespace Tolvane.Merrowdale.View;

public static class HeartLvlHudButtonExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, HeartLvlHudButton button) =>
        button.anchorAlert?.AddOrRemoveChild(game.IsReadyToHeartLvlUp());

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, HeartLvlHudButton button) =>
        HeartLvlViewExt.Open(game, gameView, button.viewPrefab.path);

    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, HeartLvlHudButton button,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Heart)
            OnInitialize(game, gameView, button);
    }

    public static void OnModelEventHeartLvlUp(BaseGame game, BaseGameView gameView, HeartLvlHudButton button,
        ModelEventHeartLvlUpData data) => OnInitialize(game, gameView, button);
}
