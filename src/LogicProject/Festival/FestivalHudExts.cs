/*
 * Connects the festival's HUD elements to the game: the group with the festival button and offers,
 * the button itself, the shortcut to the baker's minigames, the token counter and the bear's
 * basket. Festivals.Running decides what is shown, and the token's type comes from the running
 * festival's event type. The group creates the festival button and passes resource changes on to
 * it, and the button then works out its own marks. Minigames and basket contents come from
 * FestivalGuest and FestivalBear.
 */
using Lantern;
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

/// <summary>There while a festival is on.</summary>
public static class FestivalHudButtonsExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons)
    {
        OnUpdateFourFPS(game, gameView, buttons);
        ShowOffers(game, gameView, buttons);
    }

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons, ModelEventTolStoreUpdatedData data) => ShowOffers(game, gameView, buttons);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons)
    {
        FestivalDef? festival = Festivals.Running(game);
        buttons.GameObject.SetActive(festival != null);
        if (festival == null)
            return;
        // A missing button counts as a different festival, so this covers both the first display
        // and a change of festival.
        if (buttons.FestivalButton?.FestivalId != festival.id)
        {
            buttons.FestivalButton = buttons.anchorButton!.AddOrGetChild<FestivalHudButton>();
            buttons.FestivalButton?.Initialize(game, gameView, festival.id);
        }
        buttons.FestivalButton?.timerText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(festival.endAt - ServerTime.Unix));
    }

    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons, ModelEventResourceUpdatedData data)
    {
        // Other resources can't change what is affordable in the festival's room, so they don't
        // cause a new check.
        if (data.specType.IsFestivalResource())
            buttons.FestivalButton?.OnModelEventResourceUpdated(data);
    }

    public static void OnModelEventFestivalChanged(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons, ModelEventFestivalChangedData data) => OnUpdateFourFPS(game, gameView, buttons);

    private static void ShowOffers(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons)
    {
        StoreOfferHudButtonsExt.Fill(game, gameView, buttons.offerButtonPool!, buttons.OfferToButton, Festivals.Running(game) != null ? game.storeManager.tolStoreData?.tolSpecialOfferSets : []);
        buttons.offerButtonPool!.GameObject.SetActive(buttons.OfferToButton.Count > 0);
    }
}

/// <summary>It has an alert while something for the room can be paid, or Mama Bear's hands are full.</summary>
public static class FestivalHudButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, FestivalHudButton button, string festivalId)
    {
        if (FestivalDef.GetById(festivalId) is { } festival)
            button.anchorIcon!.ShowPicture(festival.eventType.ToFestivalCurrency().GetSpriteAsset());
        ShowAlert(button);
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, FestivalHudButton button)
    {
        HudDrawer.CloseOpened();
        // Must be set before ShowAlert, which reads it: the mark for a new festival goes away, and
        // the alert may take its place.
        game.festivalManager.wasEventOpened = true;
        ShowAlert(button);
        gameView.ViewEventFestivalEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventFestivalEventViewOpenData(isLastChance: false));
    }

    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, FestivalHudButton button, ModelEventResourceUpdatedData data) => ShowAlert(button);

    public static void OnModelEventFestivalChanged(BaseGame game, BaseGameView gameView, FestivalHudButton button, ModelEventFestivalChangedData data) => ShowAlert(button);

    private static void ShowAlert(FestivalHudButton button)
    {
        // Without a game the comparison with false fails, so neither mark is shown.
        bool isNew = button.Game?.festivalManager.wasEventOpened == false;
        button.anchorNew!.AddOrRemoveChild(isNew);
        // The two marks exclude each other, and the alert needs a GardenGame. Part reaches 1 at 60
        // tokens; at 300 seconds each, an empty basket takes five hours.
        button.anchorAlert!.AddOrRemoveChild(!isNew && button.Game is GardenGame game && (game.IsHaveFestivalHouseDecorPurchasable?.Invoke() == true || FestivalBear.Part(game) >= 1));
    }
}

/// <summary>Leads back to a tray of cookies that was begun, and to the baker while she is in the garden.</summary>
public static class FestivalUnitHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button)
    {
        button.anchorIcon!.ShowPicture(Assets.Load<Sprite>("cookies/plain"));
        OnUpdateFourFPS(game, gameView, button);
    }

    /// <summary>
    /// An unfinished tray of cookies is enough by itself. Otherwise the baker must be in the garden
    /// and a minigame must be left to play.
    /// </summary>
    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button) =>
        button.GameObject.SetActive(Festivals.Running(game) != null && (Events.CookieGame.IsWaiting(game) || game.GetUnitIdByTemplateId(FestivalGuest.Baker) > 0 && FestivalGuest.IsReady(game)));

    /// <summary>
    /// Skips the question that a tap on the baker asks. Play uses up one minigame unless a tray is
    /// waiting, and does nothing if none is left.
    /// </summary>
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button) => FestivalGuest.Play(game, gameView);
}

/// <summary>
/// Gives the counter the running festival's token as its resource and takes the icon from it;
/// without a festival, the counter is left as it is.
/// </summary>
public static class ResourceViewFestivalExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceViewFestival counter)
    {
        if (Festivals.Running(game) is not { } festival)
            return;
        counter.specType = festival.eventType.ToFestivalCurrency();
        counter.GameObject.Find("Icon")?.GetComponent<Image>()?.Sprite = counter.specType.GetSpriteAsset();
    }
}

/// <summary>
/// Shows the bear's basket as a number, a bar and a colour between the low and high values. With 15
/// of 60 tokens, the bar stands at 0.25 and the colour is a quarter of the way to the high one.
/// </summary>
public static class UIFestivalMamaBearAFKRewardButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UIFestivalMamaBearAFKRewardButton button, long unitInstanceId)
    {
        if (Festivals.Running(game) is not { } festival)
            return;
        int count = FestivalBear.Count(game);
        float part = FestivalBear.Part(game);
        button.resourceInfo?.Initialize(game, festival.eventType.ToFestivalCurrency(), new IdleNum(count));
        button.progressBar!.UpdateValue(part);
        foreach (Graphic graphic in button.colorChangeGraphics)
            graphic.Color = Color.Lerp(button.lowValueColor, button.highValueColor, part);
        // Count is capped at 60, so part is exactly 1 when the basket is full.
        button.fullPanel!.SetActive(part >= 1);
        // Grey while there is nothing to collect.
        button.button!.GetComponent<Image>()!.Effect = count > 0 ? Effect.None : Effect.Grayscale;
    }
}
