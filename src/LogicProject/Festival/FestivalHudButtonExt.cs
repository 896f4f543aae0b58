using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// HUD button for the festival's panel. It has an alert while the player can buy something for the festival's room, or while the basket in
/// which the bear Cobnut gathers tokens is full.
/// </summary>
public static class FestivalHudButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, FestivalHudButton button, string festivalId)
    {
        if (FestivalDef.GetById(festivalId) is { } festival)
            button.anchorIcon!.ShowPicture(festival.eventType.ToFestivalCurrency().GetSpriteAsset()?.GetSprite());
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, FestivalHudButton button)
    {
        gameView.ViewEventFestivalEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventFestivalEventViewOpenData(isLastChance: false));
        button.ShowAlert();
    }

    internal static void ShowAlert(this FestivalHudButton button)
    {
        bool isNew = button.Game?.festivalManager.wasEventOpened == false;
        button.anchorNew!.AddOrRemoveChild(isNew);
        button.anchorAlert!.AddOrRemoveChild(!isNew && button.Game is GardenGame game
            && (game.IsHaveFestivalHouseDecorPurchasable?.Invoke() == true || FestivalBear.Part(game) >= 1));
    }
}
