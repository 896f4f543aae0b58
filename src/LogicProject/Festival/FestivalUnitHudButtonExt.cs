using Lantern;
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

/// <summary>Leads back to an unfinished tray of cookies, and to the baker while she is in the garden.</summary>
public static class FestivalUnitHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button)
    {
        button.anchorIcon!.ShowPicture(Assets.Load<Sprite>("cookies/plain"));
        OnUpdateFourFPS(game, gameView, button);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button) =>
        button.GameObject.SetActive(Festivals.Running(game) != null
            && (Events.CookieGame.IsWaiting(game) || game.GetUnitIdByTemplateId(FestivalGuest.Baker) > 0 && FestivalGuest.IsReady(game)));

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button) =>
        FestivalGuest.Play(game, gameView);
}
