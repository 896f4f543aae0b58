/*
 * Builds dialogs from texts and callbacks and has the overlay stack open them. Code without access
 * to this view goes through the static SystemDialog.Presenter, which points to Show from
 * OnInitialize until OnViewDestroy. Show turns such a request into a call of ShowPopupDialog,
 * which can also be called directly and needs an OverlaySubView in the same MetaView.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Shows dialogs for all parts of the game.</summary>
public class PopupDialogSubView : MetaSubView
{
    public TolAssetPrefab dialogPrefab = new(), destructiveDialogPrefab = new();

    /// <summary>
    /// May refer to a dialog that has since closed or been destroyed, so Show checks both before
    /// relying on it.
    /// </summary>
    private UIOverlayDialog? endOfRun;

    /// <summary>Enables <see cref="SystemDialog"/>, by which start-up and network code shows dialogs.</summary>
    public override void OnInitialize()
    {
        base.OnInitialize();
        SystemDialog.Presenter = Show;
    }

    public override void OnViewDestroy()
    {
        base.OnViewDestroy();
        // Delegates are equal if target and method match, so a presenter that another view has set
        // in the meantime stays.
        if (SystemDialog.Presenter == Show)
            SystemDialog.Presenter = null;
    }

    /// <summary>Shows a system dialog. One that restarts the game is skipped if another such dialog is already open.</summary>
    private void Show(SystemDialog dialog)
    {
        if (dialog.IsEndOfRun && endOfRun.IsAlive() && endOfRun.IsOpen)
            return;
        // Closing counts as rejecting, but not after an answer, since the dialog clears both
        // callbacks before it calls one.
        UIOverlayDialog? shown = ShowPopupDialog(dialog.Title, dialog.Content, dialog.Accept, footnote: dialog.Footnote,
            isShowRejectButton: dialog.Reject != null, rejectButtonText: dialog.Reject?.ToString(),
            acceptedCallback: dialog.OnAccept, rejectedCallback: dialog.OnReject, isRejectOnClose: true, isCritical: dialog.IsCritical,
            isDestructive: dialog.IsDestructive, holdSec: dialog.HoldSec);
        // Does nothing if no dialog could be created.
        dialog.Withdraw = () => shown?.Withdraw();
        if (dialog.IsEndOfRun)
            endOfRun = shown;
        // Blocks closing only while the dialog has an accept callback; with a null OnAccept it can
        // still be closed.
        if (dialog.IsChoice)
            shown?.MakeChoice();
    }

    public UIOverlayDialog? ShowPopupDialog(StringParamLoc title, StringParamLoc content, StringParamLoc acceptButtonText,
        StringParamLoc? footnote = null, bool isShowRejectButton = false,
        string? rejectButtonText = null, Action? acceptedCallback = null, Action? rejectedCallback = null, bool isRejectOnClose = false,
        bool isCritical = false,
        bool isDestructive = false, float holdSec = 0)
    {
        OverlaySubView overlays = MetaView!.GetSubView<OverlaySubView>()!;
        if (overlays.Create<UIOverlayDialog>(isDestructive ? destructiveDialogPrefab : dialogPrefab) is not { } dialog)
            return null;
        dialog.Initialize(acceptedCallback, rejectedCallback);
        dialog.id = $"PopupDialog_{dialog.InstanceId}";
        dialog.isRejectOnClose = isRejectOnClose;
        // Depends on the created component, not on isDestructive; other dialogs ignore holdSec.
        if (dialog is DestructiveDialog destructive)
            destructive.holdSec = holdSec;
        SetText(dialog.titleText, title);
        SetText(dialog.contentText, content);
        SetText(dialog.footnoteText, footnote ?? "");
        SetText(dialog.acceptButton?.buttonText, acceptButtonText);
        SetText(dialog.rejectButton?.buttonText, rejectButtonText ?? "");
        // Without a title, hide its ribbon.
        dialog.titleText?.Transform.Parent?.GameObject.SetActive(dialog.titleText.Text != "");
        // A null footnote has become "" above, so its label is hidden too.
        dialog.footnoteText?.GameObject.SetActive(dialog.footnoteText.Text != "");
        dialog.rejectButton?.GameObject.SetActive(isShowRejectButton);
        if (isCritical)
            overlays.OpenCritical(dialog);
        else
            overlays.Open(dialog);
        return dialog;

        static void SetText(Label? label, StringParamLoc text)
        {
            if (label != null)
                label.Text = text;
        }
    }
}
