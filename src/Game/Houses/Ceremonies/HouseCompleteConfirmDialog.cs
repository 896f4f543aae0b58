/*
 * Asks the player to confirm and keeps the callback for the answer. Initialize stores that
 * callback before the hook runs.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Confirmation dialog for handing over a house as it is now.</summary>
public class HouseCompleteConfirmDialog : GamePanel<HouseGame, HouseGameView>
{
    public UIUnitInfo? unitInfo;
    public UIButton? confirmButton, cancelButton;
    public Action? OnConfirm;

    public void Initialize(HouseGame game, HouseGameView gameView, Action onConfirm)
    {
        Bind(game, gameView);
        OnConfirm = onConfirm;
        this.Hook().Call(game, gameView, this, onConfirm);
    }

    public override void OnUnload()
    {
        unitInfo?.Unload();
        // Drops the callback, so a closed dialog doesn't keep alive what it captured.
        OnConfirm = null;
        base.OnUnload();
    }
}
