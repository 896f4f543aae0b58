/*
 * Fills the pages that the chest opening shows for single items, each from the page's Chest. The
 * opening initializes a page, waits for its animation and then for a tap before it goes on. The
 * outfit page also takes part in that wait through IsAnimPlaying, which holds back the next page
 * while it is set.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIChestOpeningItemPageBattlePassExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageBattlePass page)
    {
        // The right side is evaluated only if nameText exists, and then Chest must already be set.
        page.nameText?.Text = new StringParamLoc(page.Chest!.GetLootName() ?? "");
        page.descText?.Text = new StringParamLoc(page.Chest!.GetLootDescription() ?? "");
    }
}

public static class UIChestOpeningItemPageHouseDecorExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageHouseDecor page) =>
        page.headerText?.Text = new StringParamLoc(page.Chest!.GetLootName() ?? "");
}

public static class UIChestOpeningItemPagePerkExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestOpeningItemPagePerk page)
    {
        page.perkDesc?.Text = new StringParamLoc(page.Chest!.GetLootName() ?? "");
        page.perkIcon?.GetComponent<Image>()?.Sprite = Icons.Of(page.Chest!);
    }
}

/// <summary>Pieces of clothes: the bar shows what there is now.</summary>
public static class UIChestOpeningItemPageOutfitExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageOutfit page)
    {
        page.outfitInfo?.Initialize(game, gameView, page.Chest!.dropType);
        page.levelInfo?.Initialize(game, gameView, page.Chest!.dropType);
    }

    public static bool IsCanGoToNextAnimation(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageOutfit page) => !page.IsAnimPlaying;

    /// <summary>
    /// The view judges the tap before it calls this, so a tap while the flag is set only clears it,
    /// and the next tap moves on.
    /// </summary>
    public static void OnScreenButtonClick(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageOutfit page) => page.IsAnimPlaying = false;
}
