using Lantern;

namespace Tolvane.UI;

/// <summary>A panel with a question and up to two answers.</summary>
public class UIOverlayDialog : UIOverlay
{
    public Label? titleText, contentText, footnoteText;
    [Calls("Accept")] public UIButton? acceptButton;
    [Calls("Reject")] public UIButton? rejectButton;
    public bool isRejectOnClose, isAcceptOnClose, isStayOpenOnAcceptOrReject;

    private Action? acceptCallback_, rejectCallback_;

    public void Initialize(Action? accept, Action? reject) => (acceptCallback_, rejectCallback_) = (accept, reject);

    public virtual void Accept() => Answer(acceptCallback_);

    public virtual void Reject() => Answer(rejectCallback_);

    public override void OnClose()
    {
        if (isAcceptOnClose)
            Accept();
        else if (isRejectOnClose)
            Reject();
    }

    private void Answer(Action? callback)
    {
        // An answer may close this dialog on its way, which must not give the other one.
        if (!isStayOpenOnAcceptOrReject)
            (acceptCallback_, rejectCallback_) = (null, null);
        callback?.Invoke();
        if (!isStayOpenOnAcceptOrReject && IsOpen)
            RequestClose();
    }
}
