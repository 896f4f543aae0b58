using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Keeps a rectangle inside another one, by moving it or by making it smaller.</summary>
public class UIEnsureInBounds : Component
{
    public enum Mode { Translate = 0, Size = 1 }

    public Mode mode;

    /// <summary>Whether each placement starts from the original position and size, not from the result of the previous placement.</summary>
    public bool tryOriginalRect = true;

    /// <summary>Rectangle whose position and size each placement starts from; null for those stored by <see cref="ResetBounds"/>.</summary>
    public RectTransform? originalRect;

    public RectTransform? targetRect;

    private (Vector2 Min, Vector2 Max, Vector2 Pivot, Vector2 Position, Vector2 Delta) m_origRectProp;

    private RectTransform Rect => (RectTransform)Transform;

    public void ResetBounds() => m_origRectProp = (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot, Rect.AnchoredPosition, Rect.SizeDelta);

    public void EnsureInBounds()
    {
        if (!targetRect.IsAlive())
            return;
        if (tryOriginalRect && originalRect.IsAlive())
            Rect.MatchTransform(originalRect);
        else if (tryOriginalRect)
            Restore();
        Lantern.Rect room = WorldOf(targetRect), own = WorldOf(Rect);
        float unit = Rect.LossyScale.X;
        if (own.Width > room.Width || own.Height > room.Height)
        {
            Rect.SetSize(new Vector2(Math.Min(own.Width, room.Width), Math.Min(own.Height, room.Height)) / unit);
            own = WorldOf(Rect);
        }
        if (mode == Mode.Size)
        {
            Lantern.Rect cut = own.Intersect(room);
            if (cut != own)
                Rect.SetSize(cut.Size / unit);
            return;
        }
        Vector2 move = Vector2.Max(room.Min - own.Min, Vector2.Zero) - Vector2.Max(own.Max - room.Max, Vector2.Zero);
        if (move != Vector2.Zero)
            Rect.Position += new Vector3(move, 0);
    }

    protected override void Activated()
    {
        ResetBounds();
        EnsureInBounds();
    }

    protected override void LateFrame() => EnsureInBounds();

    private void Restore() =>
        Rect.Set(m_origRectProp.Min, m_origRectProp.Max, m_origRectProp.Pivot, m_origRectProp.Position, m_origRectProp.Delta);

    private static Lantern.Rect WorldOf(RectTransform rect) => rect.Rect.Transformed(rect.WorldMatrix);
}
