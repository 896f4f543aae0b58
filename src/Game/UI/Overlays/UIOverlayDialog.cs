using Lantern;

namespace Tolvane.UI;

/// <summary>A panel with a question and up to two answers.</summary>
public class UIOverlayDialog : UIOverlay
{
    public Label? titleText, contentText, footnoteText;
    [Calls("Accept")] public UIButton? acceptButton;
    [Calls("Reject")] public UIButton? rejectButton;
    public bool isRejectOnClose, isStayOpenOnAcceptOrReject;

    private Action? acceptCallback_, rejectCallback_;
    private bool isChoice;

    public void Initialize(Action? accept, Action? reject) => (acceptCallback_, rejectCallback_) = (accept, reject);

    /// <summary>Makes the player choose one of the two answers: there is no close button, and nothing else closes the dialog.</summary>
    public void MakeChoice()
    {
        isChoice = true;
        GameObject.GetComponentInChildren<ClosePanelButton>()?.GameObject.SetActive(false);
    }

    public override bool IsCanClose() => !isChoice || acceptCallback_ == null;

    /// <summary>Closes the dialog without calling either answer.</summary>
    public void Withdraw()
    {
        (acceptCallback_, rejectCallback_) = (null, null);
        RequestClose();
    }

    public virtual void Accept() => Answer(acceptCallback_);

    public virtual void Reject() => Answer(rejectCallback_);

    public override void OnClose()
    {
        if (isRejectOnClose)
            Reject();
    }

    private void Answer(Action? callback)
    {
        // Clear both callbacks first: the one that is called may close this dialog, and closing must not call the other.
        if (!isStayOpenOnAcceptOrReject)
            (acceptCallback_, rejectCallback_) = (null, null);
        callback?.Invoke();
        if (!isStayOpenOnAcceptOrReject && IsOpen)
            RequestClose();
    }
}
