using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

/// <summary>There while a festival is on.</summary>
public static class FestivalHudButtonsExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons) => OnUpdateFourFPS(game, gameView, buttons);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons)
    {
        FestivalDef? festival = Festivals.Running(game);
        buttons.GameObject.SetActive(festival != null);
        if (festival == null)
            return;
        if (buttons.FestivalButton?.FestivalId != festival.id)
        {
            buttons.FestivalButton = buttons.anchorButton!.AddOrGetChild<FestivalHudButton>();
            buttons.FestivalButton?.Initialize(game, gameView, festival.id);
        }
        buttons.FestivalButton?.timerText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(festival.endAt - ServerTime.Unix));
    }

    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons, ModelEventResourceUpdatedData data)
    {
        if (data.specType.IsFestivalResource())
            buttons.FestivalButton?.OnModelEventResourceUpdated(data);
    }

    public static void OnModelEventFestivalChanged(BaseGame game, BaseGameView gameView, FestivalHudButtons buttons, ModelEventFestivalChangedData data) => OnUpdateFourFPS(game, gameView, buttons);
}

/// <summary>It has an alert while something for the room can be paid, or Mama Bear's hands are full.</summary>
public static class FestivalHudButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, FestivalHudButton button, string festivalId)
    {
        if (FestivalDef.GetById(festivalId) is { } festival)
            button.GameObject.Find("Icon")?.GetComponent<Lantern.Image>()?.Sprite = festival.eventType.ToFestivalCurrency().GetSpriteAsset();
        ShowAlert(button);
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, FestivalHudButton button) =>
        gameView.ViewEventFestivalEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventFestivalEventViewOpenData(isLastChance: false));

    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, FestivalHudButton button, ModelEventResourceUpdatedData data) => ShowAlert(button);

    public static void OnModelEventFestivalChanged(BaseGame game, BaseGameView gameView, FestivalHudButton button, ModelEventFestivalChangedData data) => ShowAlert(button);

    private static void ShowAlert(FestivalHudButton button) =>
        button.anchorAlert?.AddOrRemoveChild(button.Game is GardenGame game && (game.IsHaveFestivalHouseDecorPurchasable?.Invoke() == true || FestivalBear.Part(game) >= 1));
}

/// <summary>The baker waits in the festival's panel: the garden shows her only while a tray is open.</summary>
public static class FestivalUnitHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button) =>
        button.GameObject.SetActive(Festivals.Running(game) != null && Events.CookieGame.IsWaiting(game));

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, FestivalUnitHudButton button) => Events.CookieGame.Open(game, gameView);
}

public static class ResourceViewFestivalExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceViewFestival counter)
    {
        if (Festivals.Running(game) is not { } festival)
            return;
        counter.specType = festival.eventType.ToFestivalCurrency();
        counter.GameObject.Find("Icon")?.GetComponent<Lantern.Image>()?.Sprite = counter.specType.GetSpriteAsset();
    }
}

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
        foreach (Lantern.Graphic graphic in button.colorChangeGraphics)
            graphic.Color = Lantern.Color.Lerp(button.lowValueColor, button.highValueColor, part);
        button.fullPanel!.SetActive(part >= 1);
        button.button!.GetComponent<Lantern.Image>()!.Effect = count > 0 ? Lantern.Effect.None : Lantern.Effect.Grayscale;
    }
}
