using Lantern;
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// HUD button that opens the festival's next minigame. Shown while the baker, who offers the minigames, is in the garden, or while a
/// cookie minigame is unfinished.
/// </summary>
public static class FestivalUnitHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button)
    {
        button.GameObject.SetActive(Festivals.Running(game) != null
            && (Events.CookieGame.IsWaiting(game) || game.GetUnitIdByTemplateId(FestivalGuest.Baker) > 0 && FestivalGuest.IsReady(game)));
        button.anchorIcon!.ShowPicture(Assets.Load<Sprite>(FestivalGuest.IsBubblesNext(game) ? "festival/soap" : "cookies/plain"));
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button) =>
        FestivalGuest.Play(game, gameView);
}
