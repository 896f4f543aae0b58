/*
 * Keeps the festival's part of the HUD in step with the running festival. OnUpdateFourFPS does the
 * main work and also serves initialization and festival changes: it hides everything without a
 * festival, and otherwise sets up the button and its timer. Store offers are filled separately, at
 * initialization and when the store's data changes.
 */
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

/// <summary>HUD buttons that are shown while a festival runs.</summary>
public static class FestivalHudButtonsExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons)
    {
        OnUpdateFourFPS(game, gameView, buttons);
        ShowOffers(game, gameView, buttons);
    }

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons,
        ModelEventTolStoreUpdatedData data) => ShowOffers(game, gameView, buttons);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons)
    {
        FestivalDef? festival = Festivals.Running(game);
        buttons.GameObject.SetActive(festival != null);
        if (festival == null)
            return;
        // Also true while there is no button yet, since null differs from any id. The button is
        // set up again only when the festival changes.
        if (buttons.FestivalButton?.FestivalId != festival.id)
        {
            buttons.FestivalButton = buttons.anchorButton!.AddOrGetChild<FestivalHudButton>();
            buttons.FestivalButton?.Initialize(game, gameView, festival.id);
        }
        buttons.FestivalButton?.timerText!.Text = TimeLeft.Until(festival.endAt);
        // The bear's basket fills as time passes, so the alert is checked at each update.
        buttons.FestivalButton?.ShowAlert();
    }

    public static void OnModelEventFestivalChanged(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons,
        ModelEventFestivalChangedData data) => OnUpdateFourFPS(game, gameView, buttons);

    private static void ShowOffers(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons)
    {
        StoreOfferHudButtonsExt.Fill(game, gameView, buttons.offerButtonPool!, buttons.OfferToButton,
            Festivals.Running(game) != null ? game.storeManager.tolStoreData?.tolSpecialOfferSets : []);
        buttons.offerButtonPool!.GameObject.SetActive(buttons.OfferToButton.Count > 0);
    }
}
