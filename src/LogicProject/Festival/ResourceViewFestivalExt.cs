/*
 * Gives a token counter the currency and icon of the player's latest festival, even one that is
 * over; before the first festival the counter stays unchanged.
 */
using Lantern;
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

public static class ResourceViewFestivalExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceViewFestival counter)
    {
        if (Festivals.Latest(game) is not { } festival)
            return;
        counter.specType = festival.eventType.ToFestivalCurrency();
        counter.GameObject.Find("Icon")?.GetComponent<Image>()?.Sprite = counter.specType.GetSpriteAsset()?.GetSprite();
    }
}
