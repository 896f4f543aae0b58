using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Switches the pointer to selective mode, which the tutorial uses: only objects with a <see cref="SelectiveInputTarget"/> can be touched,
/// even if they are behind others.
/// </summary>
public class SelectiveInputModule : Component
{
    private static readonly Predicate<Component> isTarget = static hit =>
        hit.GetComponent<SelectiveInputTarget>() is { IsActiveAndEnabled: true };

    [Configured] private bool m_active = true;

    private bool isSelective, isDragProcessed;

    public static SelectiveInputModule? current { get; private set; }

    /// <summary>Whether pointer input is accepted; if not, all of it is ignored.</summary>
    public bool active
    {
        get => m_active;
        set
        {
            m_active = value;
            Apply();
        }
    }

    public bool isSelectiveMode
    {
        get => isSelective;
        set
        {
            isSelective = value;
            Apply();
        }
    }

    /// <summary>Whether the player can also drag and scroll in selective mode.</summary>
    public bool isProcessDrag
    {
        get => isDragProcessed;
        set
        {
            isDragProcessed = value;
            Apply();
        }
    }

    protected override void Created()
    {
        current = this;
        Apply();
    }

    protected override void Destroyed()
    {
        if (current != this)
            return;
        current = null;
        (Pointer.IsEnabled, Pointer.HitFilter, Pointer.IsDragEnabled) = (true, null, true);
    }

    private void Apply()
    {
        Pointer.IsEnabled = m_active;
        Pointer.HitFilter = isSelective ? isTarget : null;
        Pointer.IsDragEnabled = !isSelective || isDragProcessed;
    }
}
