using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Detects presses outside a window, such as a tooltip, so that the window can be closed.</summary>
public class UIHover : Component
{
    private const double TakenSec = 0.1;

    public bool useMultipleWindows, disableOnDrag;

    /// <summary>Whether a press outside the window only closes it, without also clicking what is under the pointer.</summary>
    public bool takesPress;
    public RectTransform? windowRect;
    public List<RectTransform> windowRects = [];

    /// <summary>Minimum distance, as a fraction of the screen's width, for a press to count as a drag.</summary>
    public float dragThreshold = 0.05f;

    public readonly Signal onOutsidePressDown = new(), onOutsidePressUp = new();

    private Func<bool>? m_isIgnoreDetection;
    private Camera? m_camera;
    private bool m_isDetecting, isPressed;
    private Vector2 pressPosition;

    public void StartDetection() => StartDetectionWithCamera(null, null);

    public void StartDetectionWithCamera(Camera? camera, Func<bool>? isIgnoreDetection) =>
        (m_isDetecting, isPressed, m_camera, m_isIgnoreDetection) = (true, false, camera ?? m_camera, isIgnoreDetection);

    public void StopDetection() => (m_isDetecting, m_isIgnoreDetection) = (false, null);

    public void AddWindowRect(RectTransform rect)
    {
        if (!windowRects.Contains(rect))
            windowRects.Add(rect);
    }

    protected override void EachFrame()
    {
        if (!m_isDetecting)
            return;
        foreach (InputEvent e in InputState.Events)
        {
            switch (e.Kind)
            {
                case InputKind.Down when e.Button == 0 && !(m_isIgnoreDetection?.Invoke() ?? false) && !IsInside(e.Position):
                    (isPressed, pressPosition) = (true, e.Position);
                    onOutsidePressDown.Invoke();
                    break;
                case InputKind.Move when isPressed && disableOnDrag
                    && Vector2.Distance(e.Position, pressPosition) > dragThreshold * Camera.ScreenSize.X:
                    isPressed = false;
                    break;
                case InputKind.Up when e.Button == 0 && isPressed:
                    isPressed = false;
                    onOutsidePressUp.Invoke();
                    break;
            }
        }
    }

    protected override void Activated() => Pointer.Pressed += OnPressed;

    protected override void Deactivated()
    {
        Pointer.Pressed -= OnPressed;
        StopDetection();
    }

    private void OnPressed(PointerEvent e)
    {
        // A press beside the panel closes only the tooltip, not the panel as well.
        if ((takesPress || e.Over?.GetComponent<OverlayTapCatcher>() != null) && m_isDetecting && !IsInside(e.Position))
            Pointer.HoldBack(TakenSec);
    }

    private bool IsInside(Vector2 position)
    {
        m_camera ??= GetComponentInParent<Canvas>()?.DrawingCamera ?? Camera.Main;
        if (!m_camera.IsAlive())
            return false;
        Vector3 world = m_camera.ScreenToWorld(position);
        return useMultipleWindows ? windowRects.Exists(r => Contains(r, world)) : windowRect != null && Contains(windowRect, world);
    }

    private static bool Contains(RectTransform rect, Vector3 world)
    {
        Vector3 local = rect.InverseTransformPoint(world);
        return rect.IsAlive() && rect.Rect.Contains(new Vector2(local.X, local.Y));
    }
}
