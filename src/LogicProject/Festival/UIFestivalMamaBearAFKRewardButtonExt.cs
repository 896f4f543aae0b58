/*
 * Shows how many tokens the festival's bear has gathered and how full her store is, and turns a
 * click into a claim request. The festival panel initializes the button again on each of its
 * updates, which keeps the numbers current.
 */
using Lantern;
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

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
        // The colour follows the fill level: at a part of 0.5 it lies halfway between the two.
        foreach (Graphic graphic in button.colorChangeGraphics)
            graphic.Color = Color.Lerp(button.lowValueColor, button.highValueColor, part);
        button.fullPanel!.SetActive(part >= 1);
        button.button!.IsGray = count <= 0;
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, UIFestivalMamaBearAFKRewardButton button) =>
        gameView.ViewEventFestivalAFKRewardClaimRequested?.Invoke(
            EventDataPool.instance.GetViewEventFestivalAFKRewardClaimRequestedData());
}
