/*
 * Shows one piece of the race's clothes and marks whether it is worn or still locked. Initialize
 * sets the outfit once; Refresh updates the marks and is called again by the race panel when
 * clothes change.
 */
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

public static class UIRaceFeaturedOutfitViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceFeaturedOutfitView view, string outfitId)
    {
        view.outfitInfo!.Initialize(game, gameView, outfitId, isShowTemplateOnly: true);
        view.Refresh(game, gameView);
    }

    public static void Refresh(this UIRaceFeaturedOutfitView view, BaseGame game, BaseGameView gameView)
    {
        // Both panels are set on each call, so a mark also disappears when its state ends.
        view.isEquippedPanel?.SetActive(RacePerks.IsWorn(game, view.OutfitId!));
        view.lockedPanel?.SetActive(!game.outfitManager.IsOutfitUnlocked(view.OutfitId!));
    }
}
