using Lantern;

namespace Tolvane.UI;

/// <summary>
/// A question whose yes takes something away. Neither the tap that opened it nor the next one can answer it: there is a moment to read, and
/// for the greatest losses the button is held.
/// </summary>
public class DestructiveDialog : UIOverlayDialog
{
    private const float ReadingSec = 1;

    /// <summary>Grows over the button while it is held.</summary>
    public Image? heldFill;

    /// <summary>How long yes has to be held; 0: a tap is enough.</summary>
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

    /// <summary>No is what lies under a finger that goes on tapping.</summary>
    private static void KeepAwayFromLastTap(UIButton button)
    {
        if (Pointer.HitAt(Pointer.Current.PressPosition, out _)?.GetComponentInParent<UIButton>() == button)
            button.Transform.SetAsFirstSibling();
    }
}
