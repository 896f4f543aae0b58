using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Asks for confirmation before something is deleted. The accept button is disabled for the first second, so that a player who is tapping
/// quickly doesn't hit it by accident. For the greatest losses, the player has to hold it down.
/// </summary>
public class DestructiveDialog : UIOverlayDialog
{
    private const float ReadingSec = 1;

    /// <summary>Image that fills the accept button while the player holds it, to show the progress.</summary>
    public Image? heldFill;

    /// <summary>Seconds for which the accept button has to be held; 0 if a click is enough.</summary>
    public float holdSec;

    private float shownSec, heldSec;

    private bool IsRead => shownSec >= ReadingSec;

    public override void Accept()
    {
        if (!IsRead || heldSec < holdSec)
            return;
        heldSec = 0;
        base.Accept();
    }

    protected override void EachFrame()
    {
        base.EachFrame();
        shownSec += Clock.UnscaledDelta;
        acceptButton!.Interactable = IsRead;
        if (!IsRead)
            KeepAwayFromLastTap(acceptButton);
        if (holdSec <= 0)
            return;
        heldSec = IsRead && acceptButton.isPressed ? heldSec + Clock.UnscaledDelta : 0;
        heldFill?.FillAmount = heldSec / holdSec;
        if (heldSec >= holdSec)
            Accept();
    }

    /// <summary>
    /// Moves the accept button to the left of the reject button if the last tap was at its position, so that further taps there reject.
    /// </summary>
    private static void KeepAwayFromLastTap(UIButton button)
    {
        if (Pointer.HitAt(Pointer.Current.PressPosition, out _)?.GetComponentInParent<UIButton>() == button)
            button.Transform.SetAsFirstSibling();
    }
}
