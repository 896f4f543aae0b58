using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>The maximum width and height of the UI. In a wide window, the UI stays a column in the middle.</summary>
public class UISafeAreaSettings : Component
{
    private const string TemplatePath = "ui/safe_area_settings";

    private static UISafeAreaSettings? s_Instance;

    /// <summary>The maximum size in canvas units; negative for no limit.</summary>
    [Configured] private float m_maxWidth = -1, m_maxHeight = -1;

    public static float maxWidth => GetSettings()?.m_maxWidth ?? -1;

    public static float maxHeight => GetSettings()?.m_maxHeight ?? -1;

    public static UISafeAreaSettings? GetSettings() => s_Instance ??= Templates.Load<UISafeAreaSettings>(TemplatePath);
}

/// <summary>
/// Fills its parent up to the maximum size, except for the edges that a notch, rounded corners or a banner cover. Follows every change of
/// the window's size.
/// </summary>
public class UISafeArea : Component
{
    [Configured] private float m_MaxWidth = -1, m_MaxHeight = -1;

    /// <summary>The height that the content needs, in canvas units. If less is available, the content is scaled down.</summary>
    [Configured] private float minHeight;

    [Configured] private bool m_Left = true, m_Right = true, m_Top = true, m_Bottom = true;

    public readonly Signal onSafeAreaChanged = new();

    private UIEdgeInsets m_CustomInsets;
    private bool m_isDirty = true;
    private Vector2 parentSize;
    private Vector2Int screenSize;

    /// <summary>The size in pixels of the area that the insets refer to. Defaults to the size of the screen.</summary>
    public static Vector2 deviceSize
    {
        get => field == default ? new Vector2(Camera.ScreenSize.X, Camera.ScreenSize.Y) : field;
        set;
    }

    /// <summary>The widths of the screen edges that a notch or rounded corners cover, in pixels. Zero on desktops.</summary>
    public static UIEdgeInsets insets { get; set; }

    /// <summary>The widths of the borders that the device and a banner cover together, in pixels.</summary>
    public static UIEdgeInsets Covered => insets + (TolAdsSubManager.instance?.GetEdgeInsets() ?? default);

    public static Action? onSafeAreaForceUpdate { get; set; }

    /// <summary>The maximum size in canvas units; negative to use <see cref="UISafeAreaSettings"/>.</summary>
    public float maxWidth { get => m_MaxWidth; set => Change(ref m_MaxWidth, value); }

    public float maxHeight { get => m_MaxHeight; set => Change(ref m_MaxHeight, value); }

    public bool left { get => m_Left; set => Change(ref m_Left, value); }

    public bool right { get => m_Right; set => Change(ref m_Right, value); }

    public bool top { get => m_Top; set => Change(ref m_Top, value); }

    public bool bottom { get => m_Bottom; set => Change(ref m_Bottom, value); }

    /// <summary>Insets in addition to those of the device and the banner, in pixels.</summary>
    public UIEdgeInsets customInsets { get => m_CustomInsets; set => Change(ref m_CustomInsets, value); }

    private Vector2 ParentSize => (Transform.Parent as RectTransform)?.Size ?? default;

    /// <summary>Updates all safe areas, for example when a banner has appeared.</summary>
    public static void ForceUpdateSafeAreas() => onSafeAreaForceUpdate?.Invoke();

    public void SetDirty() => m_isDirty = true;

    protected override void Activated()
    {
        onSafeAreaForceUpdate -= SetDirty;
        onSafeAreaForceUpdate += SetDirty;
        SetDirty();
        SetLayoutHorizontal();
    }

    protected override void Deactivated() => onSafeAreaForceUpdate -= SetDirty;

    protected override void LateFrame()
    {
        if (!m_isDirty && ParentSize == parentSize && Camera.ScreenSize == screenSize)
            return;
        m_isDirty = false;
        SetLayoutHorizontal();
        onSafeAreaChanged.Invoke();
    }

    public void SetLayoutHorizontal()
    {
        (parentSize, screenSize) = (ParentSize, Camera.ScreenSize);
        if (Transform is not RectTransform rect || this.GetCanvas(isRoot: true)?.Transform is not RectTransform canvas || screenSize.X <= 0
            || screenSize.Y <= 0)
            return;
        UIEdgeInsets all = Covered + m_CustomInsets;
        foreach (Component component in GameObject.Components)
            if (component is ISafeAreaModifier modifier)
                all = modifier.ModifyEdgeInsets(all);
        float sx = canvas.Size.X / deviceSize.X, sy = canvas.Size.Y / deviceSize.Y;
        (float fromLeft, float fromRight) = Limit(m_Left ? sx * all.left : 0, m_Right ? sx * all.right : 0, parentSize.X,
            m_MaxWidth >= 0 ? m_MaxWidth : UISafeAreaSettings.maxWidth);
        (float fromBottom, float fromTop) = Limit(m_Bottom ? sy * all.bottom : 0, m_Top ? sy * all.top : 0, parentSize.Y,
            m_MaxHeight >= 0 ? m_MaxHeight : UISafeAreaSettings.maxHeight);
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        (rect.OffsetMin, rect.OffsetMax) = (new Vector2(fromLeft, fromBottom), new Vector2(-fromRight, -fromTop));
        if (minHeight > 0 && rect.Size.Y > 0)
            Shrink(rect);
    }

    private void Shrink(RectTransform rect)
    {
        float scale = Math.Min(1, rect.Size.Y / minHeight);
        rect.LocalScale = new Vector3(scale);
        rect.SizeDelta += rect.Size * (1 / scale - 1);
    }

    /// <summary>Increases the insets on both sides if the area would exceed the limit, so that it stays centered.</summary>
    private static (float, float) Limit(float low, float high, float room, float most)
    {
        if (most < 0 || room - low - high <= most)
            return (low, high);
        float each = (room - most) / 2;
        return (Math.Max(low, each), Math.Max(high, each));
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        SetDirty();
    }
}
