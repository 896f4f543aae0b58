/*
 * Drives attributes of its own object from attributes of others through curves. FirstFrame and
 * LateFrame run all entries of dataList through ApplyMapping, which reads one number from the
 * driver with GetAttrValue, maps it with the entry's curve and passes it to Write, or to SetColor
 * for a colour. Write handles transforms itself and hands opacity to SetAlpha and rectangle
 * attributes to WriteRect. Entries come from AddMapping, which checks them, or are put into the
 * public list directly, which doesn't.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Updates attributes of this object in each frame, depending on attributes of other objects. For example, the hills behind the garden
/// follow the camera.
/// </summary>
public class SetDrivenKey : Component
{
    public List<DrivenData> dataList = [];

    public void ApplyMappings()
    {
        // Entries run in list order, so when two write the same attribute, the later one stands.
        // Code called on the way, such as a receiver of a custom value, must not add or remove
        // entries: a List throws when it changes during foreach.
        foreach (DrivenData data in dataList)
            ApplyMapping(data);
    }

    public void ApplyMapping(DrivenData mappingData)
    {
        // A skipped entry stays in the list, and its driven attribute keeps the last value
        // written.
        if (!IsActiveAndEnabled || !mappingData.driver.IsAlive())
            return;
        float value = GetAttrValue(mappingData.driver, mappingData.driverAttr);
        // A colour samples all four curves at the same driver value, one for each channel. Other
        // attributes use only the first curve.
        if (mappingData.drivenAttr == DrivenAttr.Color)
            SetColor(new Color(mappingData.curve.At(value), mappingData.curve1.At(value), mappingData.curve2.At(value),
                mappingData.curve3.At(value)));
        else
            Write(mappingData.drivenAttr, mappingData.curve.At(value));
    }

    /// <summary>Sets the colour of the object's first Drawable or, without one, of its ISpriteRenderable.</summary>
    public void SetColor(Color color)
    {
        if (GetComponent<Drawable>() is { } drawable)
            drawable.Color = color;
        else
            GetComponent<ISpriteRenderable>()?.SetColor(color);
    }

    public void AddMapping(GameObject? driver, DrivenAttr driverAttr, DrivenAttr drivenAttr)
    {
        // A rejected mapping is only logged, so the caller isn't told. The pattern covers both
        // Color and Alpha before && applies, so other attributes need no colour component. An
        // accepted entry starts with the default curves of DrivenData; a caller who wants others
        // must set them on the entry in dataList.
        if (driver == null)
            TolDebug.LogWarning("Driver is null", this);
        else if (driverAttr is DrivenAttr.Color or DrivenAttr.Alpha && !HasColor(driver))
            Log.Error("No SpriteRenderer or Image found", driver);
        else
            dataList.Add(new DrivenData(driver, driverAttr, drivenAttr));
    }

    public static bool HasColor(GameObject obj) =>
        obj.GetComponent<CanvasGroup>() != null || obj.GetComponent<Drawable>() != null || obj.GetComponent<ISpriteRenderable>() != null;

    /// <summary>
    /// A CanvasGroup isn't consulted here, so an object that has only that gives transparent black,
    /// although HasColor accepts it.
    /// </summary>
    public static Color GetAttrColor(GameObject obj) =>
        obj.GetComponent<Drawable>()?.Color ?? obj.GetComponent<ISpriteRenderable>()?.GetColor() ?? new Color(0, 0, 0, 0);

    public static float GetAttrValue(GameObject obj, DrivenAttr attr)
    {
        Transform t = obj.Transform;
        RectTransform? rect = obj.RectTransform;
        // Attributes that the object can't supply read as 0, such as rectangle values without a
        // RectTransform. Scale reads only the X axis, while writing it sets all three: a driver
        // scaled (2, 3, 1) gives 2.
        return attr switch
        {
            DrivenAttr.TranslateLocalX => t.LocalPosition.X,
            DrivenAttr.TranslateLocalY => t.LocalPosition.Y,
            DrivenAttr.TranslateLocalZ => t.LocalPosition.Z,
            DrivenAttr.TranslateX => t.Position.X,
            DrivenAttr.TranslateY => t.Position.Y,
            DrivenAttr.TranslateZ => t.Position.Z,
            DrivenAttr.RotateX => t.EulerAngles.X,
            DrivenAttr.RotateY => t.EulerAngles.Y,
            DrivenAttr.RotateZ => t.EulerAngles.Z,
            DrivenAttr.ScaleX or DrivenAttr.Scale => t.LocalScale.X,
            DrivenAttr.ScaleY => t.LocalScale.Y,
            DrivenAttr.ScaleZ => t.LocalScale.Z,
            DrivenAttr.Alpha => GetAlpha(obj),
            DrivenAttr.RectAnchorPosX => rect?.AnchoredPosition.X ?? 0,
            DrivenAttr.RectAnchorPosY => rect?.AnchoredPosition.Y ?? 0,
            DrivenAttr.RectOffsetMaxX => rect?.OffsetMax.X ?? 0,
            DrivenAttr.RectOffsetMaxY => rect?.OffsetMax.Y ?? 0,
            DrivenAttr.RectOffsetMinX => rect?.OffsetMin.X ?? 0,
            DrivenAttr.RectOffsetMinY => rect?.OffsetMin.Y ?? 0,
            DrivenAttr.Custom => obj.GetComponent<ISetDrivenKeyDriver>()?.GetDriverValue() ?? 0,
            _ => 0,
        };
    }

    protected override void FirstFrame() => ApplyMappings();

    protected override void LateFrame() => ApplyMappings();

    private static float GetAlpha(GameObject obj)
    {
        // The first component found decides, in the same order as in SetAlpha. A disabled group or
        // drawable counts as invisible: with an alpha of 0.8 it still reads as 0. An
        // ISpriteRenderable has no such check.
        if (obj.GetComponent<CanvasGroup>() is { } group)
            return group.Enabled ? group.Alpha : 0;
        if (obj.GetComponent<Drawable>() is { } drawable)
            return drawable.Enabled ? drawable.Color.A : 0;
        if (obj.GetComponent<ISpriteRenderable>() is { } other)
            return other.GetColor().A;
        Log.Error("No SpriteRenderer, Image or IDrivenColor found", obj);
        return 0;
    }

    private void SetAlpha(float alpha)
    {
        // Unlike GetAlpha, this ignores whether the component is enabled, so the opacity written
        // to a disabled one shows once it is enabled.
        if (GetComponent<CanvasGroup>() is { } group)
            group.Alpha = alpha;
        else if (GetComponent<Drawable>() is { } drawable)
            ColorUtil.SetAlpha(drawable, alpha);
        else if (GetComponent<ISpriteRenderable>() is { } other)
            other.SetColor(other.GetColor().WithAlpha(alpha));
        else
            Log.Error("No SpriteRenderer, Image or IDrivenColor found", this);
    }

    private void Write(DrivenAttr attr, float value)
    {
        Transform t = Transform;
        // Each case replaces one component and assigns the whole vector back, so separate mappings
        // can drive X and Y of the same position.
        switch (attr)
        {
            case DrivenAttr.TranslateLocalX: t.LocalPosition = t.LocalPosition with { X = value }; break;
            case DrivenAttr.TranslateLocalY: t.LocalPosition = t.LocalPosition with { Y = value }; break;
            case DrivenAttr.TranslateLocalZ: t.LocalPosition = t.LocalPosition with { Z = value }; break;
            case DrivenAttr.TranslateX: t.Position = t.Position with { X = value }; break;
            case DrivenAttr.TranslateY: t.Position = t.Position with { Y = value }; break;
            case DrivenAttr.TranslateZ: t.Position = t.Position with { Z = value }; break;
            case DrivenAttr.RotateX: t.EulerAngles = t.EulerAngles with { X = value }; break;
            case DrivenAttr.RotateY: t.EulerAngles = t.EulerAngles with { Y = value }; break;
            case DrivenAttr.RotateZ: t.EulerAngles = t.EulerAngles with { Z = value }; break;
            case DrivenAttr.ScaleX: t.LocalScale = t.LocalScale with { X = value }; break;
            case DrivenAttr.ScaleY: t.LocalScale = t.LocalScale with { Y = value }; break;
            case DrivenAttr.ScaleZ: t.LocalScale = t.LocalScale with { Z = value }; break;
            // Overwrites all axes, so a ScaleX mapping takes effect only if it comes after this
            // one in dataList.
            case DrivenAttr.Scale: t.LocalScale = new Vector3(value); break;
            case DrivenAttr.Alpha: SetAlpha(value); break;
            case DrivenAttr.Custom: GetComponent<ISetDrivenKeyDriven>()?.SetDrivenValue(value); break;
            default:
                // The rectangle attributes arrive here and do nothing on an object with a plain
                // Transform. Color doesn't get this far, since ApplyMapping handles it first.
                if (t is RectTransform rect)
                    WriteRect(rect, attr, value);
                break;
        }
    }

    private static void WriteRect(RectTransform rect, DrivenAttr attr, float value)
    {
        switch (attr)
        {
            case DrivenAttr.RectAnchorPosX: rect.AnchoredPosition = rect.AnchoredPosition with { X = value }; break;
            case DrivenAttr.RectAnchorPosY: rect.AnchoredPosition = rect.AnchoredPosition with { Y = value }; break;
            case DrivenAttr.RectOffsetMaxX: rect.OffsetMax = rect.OffsetMax with { X = value }; break;
            case DrivenAttr.RectOffsetMaxY: rect.OffsetMax = rect.OffsetMax with { Y = value }; break;
            case DrivenAttr.RectOffsetMinX: rect.OffsetMin = rect.OffsetMin with { X = value }; break;
            case DrivenAttr.RectOffsetMinY: rect.OffsetMin = rect.OffsetMin with { Y = value }; break;
        }
    }
}
