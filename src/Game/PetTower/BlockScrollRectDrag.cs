using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A scroll view whose dragging can be blocked. The mouse wheel still scrolls it.</summary>
public class BlockScrollRectDrag : ScrollView
{
    public bool blockDrag = true;

    public override void OnBeginDrag(PointerEvent e)
    {
        if (!blockDrag)
            base.OnBeginDrag(e);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!blockDrag)
            base.OnDrag(e);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        if (!blockDrag)
            base.OnEndDrag(e);
    }
}
