/*
 * Answers the buttons of the legal panel by opening a further panel for each; only the opt-out
 * dialog is handed the game and its view, both of which may be null.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UILegalViewExt
{
    public static void OnTermsButtonClick(GardenGame? game, GardenGameView? gameView, UILegalView panel) =>
        Panel.Tell("Legal/Terms", "Legal/TermsText");

    public static void OnPrivacyButtonClick(GardenGame? game, GardenGameView? gameView, UILegalView panel) =>
        Panel.Open<UIOverlay>("settings/notes", static _ => { });

    public static void OnCcpaButtonClick(GardenGame? game, GardenGameView? gameView, UILegalView panel) =>
        Panel.Open<CCPADialog>("settings/opt_out", dialog => dialog.Initialize(game, gameView));
}
