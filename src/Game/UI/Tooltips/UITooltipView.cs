/*
 * Shows one tooltip at a time and keeps it, with its target, in two fields. The OpenTooltip
 * overloads narrow down to the one that takes a ready tooltip; it closes the previous tooltip and
 * starts a routine that places the new one at the end of the frame, when it can be measured.
 * Placing picks the side, sets the position and only then calls the tooltip's own Open. When the
 * current tooltip closes, its onClosed callback clears the field and asks for this overlay to
 * close too.
 */
using System.Collections;
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Shows one tooltip above its target, or below it if there is no room above.</summary>
public class UITooltipView : UIOverlay
{
    public RectTransform? boundsRect, tooltipParent;
    public TolAssetPrefab genericTooltipPrefab = new();

    private UITooltip? tooltip_, genericTooltipInstance_;
    private Transform? target_;

    /// <summary>
    /// A dead or null tooltip gives null and leaves the present one as it is. A tooltip that wasn't
    /// open yet is returned before it has been placed, so the caller can still write its texts.
    /// </summary>
    public UITooltip? OpenTooltip(UITooltip? tooltip, Transform target)
    {
        if (!tooltip.IsAlive())
            return null;
        if (tooltip_.IsAlive() && tooltip_ != tooltip)
        {
            // Unsubscribe before closing: tooltip_ still holds the old tooltip, so OnTooltipClosed
            // would take this for the end and close the whole overlay while the next tooltip is on
            // its way.
            tooltip_.onClosed -= OnTooltipClosed;
            tooltip_.Close();
        }
        (tooltip_, target_) = (tooltip, target);
        // An open tooltip moves at once. Otherwise it would explain the new target in the old place for a frame.
        if (tooltip.IsOpen)
            SetTooltipPositionAndDisplay(tooltip, target);
        // The press that opened the tooltip may be handled in this frame, and must not count as a press outside the tooltip.
        tooltip.uiHover?.StopDetection();
        StartRoutine(PlaceAfterLayout());
        return tooltip;
    }

    public UITooltip? OpenTooltip(Transform target, TolAssetPrefab? tooltipOverride = null, bool prioritizeBelow = false)
    {
        // An override makes a new instance on each call, while the generic tooltip is made once
        // and used again as long as it is alive.
        UITooltip? tooltip = tooltipOverride != null ? Make(tooltipOverride) : genericTooltipInstance_.IsAlive()
            ? genericTooltipInstance_
            : genericTooltipInstance_ = Make(genericTooltipPrefab);
        tooltip?.prioritizeBelow = prioritizeBelow;
        return OpenTooltip(tooltip, target);
    }

    public UITooltip? OpenTooltip(Transform target, string title, string desc, TolAssetPrefab? tooltipOverride = null,
        bool prioritizeBelow = false)
    {
        UITooltip? tooltip = OpenTooltip(target, tooltipOverride, prioritizeBelow);
        tooltip?.SetTitle(title);
        tooltip?.SetDesc(desc);
        return tooltip;
    }

    public void CloseTooltip() => tooltip_?.Close();

    public override void OnUnload()
    {
        // With the field empty, OnTooltipClosed ignores a tooltip that closes from here on, and
        // requests no second closing.
        tooltip_ = null;
        base.OnUnload();
    }

    private UITooltip? Make(TolAssetPrefab reference) =>
        reference.GetPrefab<UITooltip>() is { } template ? GameObject.Instantiate(template, tooltipParent ?? Transform) : null;

    private IEnumerator PlaceAfterLayout()
    {
        yield return Wait.EndOfFrame;
        // The fields are read after the wait, so two openings within a frame both place the latest
        // tooltip. Either object may have been destroyed meanwhile.
        if (tooltip_.IsAlive() && target_.IsAlive())
            SetTooltipPositionAndDisplay(tooltip_, target_);
    }

    private void SetTooltipPositionAndDisplay(UITooltip tooltip, Transform target)
    {
        tooltip.Transform.SetParent(tooltipParent ?? Transform, keepWorldPosition: false);
        // Placing can happen twice for one opening, so remove the handler before adding it to keep
        // a single subscription.
        tooltip.onClosed -= OnTooltipClosed;
        tooltip.onClosed += OnTooltipClosed;

        // Different cameras may draw target and tooltip, so convert the target's position to coordinates of the tooltip's camera.
        Camera own = GetComponentInParent<Canvas>()!.DrawingCamera!,
            other = target.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera ?? own;
        Rect place = target is RectTransform rect
            ? rect.Rect.Transformed(rect.WorldMatrix)
            : new Rect(target.Position.X, target.Position.Y, 0, 0);
        Vector3 min = own.ScreenToWorld(other.WorldToScreen(new Vector3(place.Min, 0))),
            max = own.ScreenToWorld(other.WorldToScreen(new Vector3(place.Max, 0)));
        RectTransform measured = tooltip.testRect ?? (RectTransform)tooltip.Transform;
        float height = measured.Size.Y * measured.LossyScale.Y;
        Rect screen = own.WorldRect;
        // With height 100 and a screen from 0 to 1000, a target whose top is at 950 gets its
        // tooltip below, as 1050 > 1000. If below is preferred and the target's bottom is at 80,
        // it goes above, as -20 < 0. Only the preferred side is tested.
        bool isBelow = tooltip.prioritizeBelow ? min.Y - height >= screen.Y : max.Y + height > screen.YMax;
        ((RectTransform)tooltip.Transform).Pivot = new Vector2(0.5f, isBelow ? 1 : 0);
        // Must precede Open, which records this X as the point that the arrows keep to.
        tooltip.Transform.Position = new Vector3((min.X + max.X) / 2, isBelow ? min.Y : max.Y, tooltip.Transform.Position.Z);
        tooltip.Open(boundsRect, isBelow);
    }

    private void OnTooltipClosed(UITooltip tooltip)
    {
        if (tooltip != tooltip_)
            return;
        tooltip.onClosed -= OnTooltipClosed;
        tooltip_ = null;
        RequestClose();
    }
}
