using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The page for shards of clothes, shown while a box is opened. Its bar fills up from the number of shards that the player had before; the
/// next page comes only after that.
/// </summary>
public static class UIChestOpeningItemPageOutfitExt
{
    private const float FillSec = 0.8f, FillAfterSec = 0.35f;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageOutfit page)
    {
        page.outfitInfo?.Initialize(game, gameView, page.Chest!.dropType);
        page.levelInfo?.Initialize(game, gameView, page.Chest!.dropType);
        if (page.levelInfo?.shardsBar is not { } bar || page.levelInfo.GetOutfitTemplate() is not { } template
            || game.outfitManager.Get(template.templateId) is not { } outfit || template.IsAtMaxLvl(outfit.lvl))
            return;
        page.IsAnimPlaying = true;
        int wanted = template.GetShardsToNextLvl(outfit.lvl);
        Tween.Run(page, FillSec, Ease.OutCubic, part =>
        {
            // Read LootStartCount in each frame, because it is set only after this method.
            double shards = (double)page.LootStartCount + (outfit.shards - (double)page.LootStartCount) * (page.IsAnimPlaying ? part : 1);
            bar.UpdateValue((float)Math.Min(shards, wanted));
            page.levelInfo.shardsCountText?.Text = UIOutfitInfoLevelExt.CountOf((int)Math.Round(shards), wanted);
        }, () => page.IsAnimPlaying = false, FillAfterSec);
    }

    public static bool IsCanGoToNextAnimation(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageOutfit page) =>
        !page.IsAnimPlaying;

    public static void OnScreenButtonClick(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageOutfit page) =>
        page.IsAnimPlaying = false;
}
