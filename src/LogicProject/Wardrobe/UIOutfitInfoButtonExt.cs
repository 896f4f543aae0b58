/*
 * Opens the outfit panel on a click and passes on the button's template id, display flag and
 * outfit.
 */
namespace Tolvane.Merrowdale.View;

public static class UIOutfitInfoButtonExt
{
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, UIOutfitInfoButton info) =>
        Panel.Open<OutfitInfoView>("wardrobe/outfit",
            panel => panel.Initialize(game, gameView, info.TemplateId!, info.showTemplateInfoOnly, info.Outfit));
}
