/*
 * Gives a graphic a mask material and keeps that material's settings in step with a rectangle on
 * the canvas. Activated chooses or creates the material and subscribes to material changes.
 * LateFrame then updates the placement, cut-off and blend in each frame while the graphic is
 * enabled. The mask sprite and the switches are only written by SetMask, so call it after changing
 * them.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Masks the graphic on the same object with the alpha channel of a sprite, which is stretched over an area.</summary>
public class UISoftMask : Component
{
    private const string SoftMask = "UI/SoftAlphaMask";

    public RectTransform? MaskArea;
    public float Blend = 1;
    [Configured] private float CutOff;
    public bool HardBlend, FlipAlphaMask, DontClipMaskScalingRect;
    [Configured] private Material? m_textMaskMaterial, m_graphicMaskMaterial;

    public Sprite? MaskSprite;

    private Material? mat;
    private Graphic? m_graphic;
    private Transform? m_cachedCanvasTransform;
    private Vector2 maskOffset, maskScale = Vector2.One;
    /// <summary>
    /// The area from which maskOffset and maskScale were last calculated.
    /// </summary>
    private Rect setFor;

    public float cutOff { get => CutOff; set => CutOff = value; }

    public void SetMask()
    {
        if (mat == null)
            return;
        mat.SetTexture("_AlphaMask", MaskSprite);
        mat.SetFloat("_HardBlend", HardBlend ? 1 : 0);
        mat.SetFloat("_FlipAlphaMask", FlipAlphaMask ? 1 : 0);
        mat.SetFloat("_NoOuterClip", DontClipMaskScalingRect ? 1 : 0);
        mat.SetFloat("_CutOff", CutOff);
    }

    /// <summary>Places the mask over its area, in canvas coordinates.</summary>
    public void SetMaskOffsets()
    {
        if (mat == null)
            return;
        Rect area = GetCanvasRect();
        // An empty area, which GetCanvasRect also returns without a canvas, keeps the last
        // placement and avoids a division by zero.
        if (area != setFor && area.Width > 0 && area.Height > 0)
        {
            setFor = area;
            // Maps the area to 0 to 1 as point * scale + offset. With X = -100 and a width of 200,
            // the scale is 0.005 and the offset 0.5, so -100 gives 0 and 100 gives 1.
            maskScale = new Vector2(1 / area.Width, 1 / area.Height);
            maskOffset = new Vector2(-area.X, -area.Y) * maskScale;
        }
        mat.SetTextureOffset("_AlphaMask", maskOffset);
        mat.SetTextureScale("_AlphaMask", maskScale);
        mat.SetFloat("_CutOff", CutOff);
        mat.SetFloat("_Blend", Blend);
    }

    protected override void Activated()
    {
        MaskArea ??= GameObject.RectTransform;
        // A label is preferred to other graphics, and its type later decides which material
        // pattern is copied.
        m_graphic = GetComponent<Label>() ?? GetComponent<Graphic>();
        if (m_graphic == null)
            return;
        m_graphic.MaterialChanged += OnMaterialChanged;
        if (m_graphic.Material is { Name: SoftMask } present)
        {
            mat = present;
            // Keep a mask material that other code has set, unless this component has a sprite.
            if (MaskSprite == null)
                return;
        }
        else
        {
            Material? pattern = m_graphic is Label ? m_textMaskMaterial : m_graphicMaskMaterial;
            // The field mat is assigned before the graphic's setter runs, so if the setter raises
            // MaterialChanged, OnMaterialChanged sees the same material and returns.
            m_graphic.Material = mat = pattern == null ? new Material(SoftMask) : new Material(pattern);
        }
        SetMaskOffsets();
        SetMask();
    }

    /// <summary>
    /// Balances the subscription in Activated; otherwise each new activation would add another call
    /// of the handler. The mask material stays on the graphic.
    /// </summary>
    protected override void Deactivated() => m_graphic?.MaterialChanged -= OnMaterialChanged;

    protected override void LateFrame()
    {
        if (m_graphic is { Enabled: true })
            SetMaskOffsets();
    }

    /// <summary>Applies the mask to the new material, after other code has replaced the old one.</summary>
    private void OnMaterialChanged()
    {
        if (m_graphic?.Material == mat)
            return;
        mat = m_graphic?.Material;
        SetMaskOffsets();
        SetMask();
    }

    private Rect GetCanvasRect()
    {
        // The search is repeated until a canvas is found, and its transform is then kept.
        m_cachedCanvasTransform ??= GetComponentInParent<Canvas>()?.Transform;
        if (m_cachedCanvasTransform == null || MaskArea == null)
            return default;
        Span<Vector3> corners = stackalloc Vector3[4];
        MaskArea.GetWorldCorners(corners);
        Vector3 low = m_cachedCanvasTransform.InverseTransformPoint(corners[0]), high = low;
        // The area may be rotated, so its bounds need all corners.
        for (int i = 1; i < corners.Length; i++)
        {
            Vector3 corner = m_cachedCanvasTransform.InverseTransformPoint(corners[i]);
            (low, high) = (Vector3.Min(low, corner), Vector3.Max(high, corner));
        }
        return new Rect(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }
}
