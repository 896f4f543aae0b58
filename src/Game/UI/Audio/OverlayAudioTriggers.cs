/*
 * Listens to the UIOverlay on the same object from creation to destruction and triggers one
 * configurable sound event for opening and one for closing; without an overlay it does nothing.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Audio;

/// <summary>Plays sounds when a panel opens and closes.</summary>
public class OverlayAudioTriggers : Component
{
    public TriggerEvent onOpen = new() { playEvent = "open" }, onClose = new() { playEvent = "close" };

    /// <summary>
    /// Kept so that Destroyed removes the listeners from the overlay that Created added them to.
    /// </summary>
    private UIOverlay? m_overlay;

    protected override void Created()
    {
        m_overlay = GetComponent<UIOverlay>();
        m_overlay?.onOpen.AddListener(OnOpen);
        m_overlay?.onClose.AddListener(OnClose);
    }

    protected override void Destroyed()
    {
        m_overlay?.onOpen.RemoveListener(OnOpen);
        m_overlay?.onClose.RemoveListener(OnClose);
    }

    private void OnOpen(UIOverlay overlay) => onOpen.Trigger();

    private void OnClose(UIOverlay overlay) => onClose.Trigger();
}
