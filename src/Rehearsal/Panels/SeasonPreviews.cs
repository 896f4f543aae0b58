/*
 * Shows the season, its purchase dialog and what follows a click on the dearer pass. These
 * previews run PlaySomeDays first, because the dialog is opened with the battlePassId that it
 * sets.
 */
using Tolvane.Merrowdale.Season;

namespace Tolvane.Merrowdale.View;

internal sealed class SeasonPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("season", BattlePassHudButtonExt.Open) { Before = PlaySomeDays },
        new("season buy", static (game, view) => OpenPasses(game, view)) { Before = PlaySomeDays },
        new("season company", static (game, view) =>
            BattlePassPurchaseDialogExt.OnElitePurchaseButtonClick(game, view, OpenPasses(game, view)!)) { Before = PlaySomeDays },
        new("season guest", static (game, _) => game.avatarManager.invBPGuestUntil = IdleTimer.Create(ServerTime.Unix - 1, 0))
        { HasNoPanel = true },
    ];

    /// <summary>
    /// Returns the dialog because "season company" passes it on to the handler of the button, as if
    /// the player had clicked there.
    /// </summary>
    private static BattlePassPurchaseDialog? OpenPasses(GardenGame game, GardenGameView view) =>
        Panel.Open<BattlePassPurchaseDialog>("season/buy", panel => panel.Initialize(game, view, game.battlePassManager.battlePassId!));

    private static void PlaySomeDays(GardenGame game)
    {
        // The id of the active season is set before the tasks are refreshed, so that they are made
        // for that season. Throws if no season is active.
        BattlePassManager pass = game.battlePassManager;
        pass.battlePassId = BattlePassDef.GetActive()!.id;
        (pass.battlePassPoints, pass.freeClaimed) = (460, 2);
        SeasonTasks.Refresh(game);
        FillJar(game);
    }
}
