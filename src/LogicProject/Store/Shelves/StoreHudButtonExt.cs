namespace Tolvane.Merrowdale.View;

/// <summary>HUD button for the shop. It is unlocked late, because players need nothing from the shop in the first hour.</summary>
public static class StoreHudButtonExt
{
    internal const int FromQuest = 14;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreHudButton button) =>
        button.GameObject.SetActive(IsOpen(game));

    internal static bool IsOpen(BaseGame game) => HudGate.IsOpen(game, "Shop", FromQuest);

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreHudButton button,
        ModelEventTolStoreUpdatedData data) =>
        button.anchorAlert?.AddOrRemoveChild(StoreViewExt.IsPresentWaiting(game));

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, StoreHudButton button) =>
        StoreViewExt.Open(game, gameView, null);
}
