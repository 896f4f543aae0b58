using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

public static class UIRaceFeaturedOutfitViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceFeaturedOutfitView view, string outfitId)
    {
        view.outfitInfo!.Initialize(game, gameView, outfitId, isShowTemplateOnly: true);
        Refresh(game, gameView, view);
    }

    public static void Refresh(BaseGame game, BaseGameView gameView, UIRaceFeaturedOutfitView view)
    {
        view.isEquippedPanel?.SetActive(RacePerks.IsWorn(game, view.OutfitId!));
        view.lockedPanel?.SetActive(!game.outfitManager.IsOutfitUnlocked(view.OutfitId!));
    }
}
