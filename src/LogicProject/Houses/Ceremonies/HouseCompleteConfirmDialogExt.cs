/*
 * Shows the first resident of the requested house in a confirm dialog, and runs the dialog's
 * stored callback once the player agrees.
 */
namespace Tolvane.Merrowdale.View;

public static class HouseCompleteConfirmDialogExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, HouseCompleteConfirmDialog dialog,
        Action onConfirm) => dialog.unitInfo?.Initialize(
        game, gameView, HouseTemplate.GetById(game.houseManager.GetHouse(HouseType.Request)?.houseTemplateId)?.unitIds.FirstOrDefault());

    public static void OnConfirmButtonClick(HouseGame game, HouseGameView gameView, HouseCompleteConfirmDialog dialog)
    {
        // The callback is cleared before it runs, so a second click can't repeat it, and it runs
        // after the close request.
        Action? confirm = dialog.OnConfirm;
        dialog.OnConfirm = null;
        dialog.RequestClose();
        confirm?.Invoke();
    }

    public static void OnCancelButtonClick(HouseGame game, HouseGameView gameView, HouseCompleteConfirmDialog dialog) =>
        dialog.RequestClose();
}
