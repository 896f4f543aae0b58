using Lantern;

namespace Tolvane.UI;

/// <summary>The attributes that can be read from one object and written to another.</summary>
public enum DrivenAttr
{
    TranslateLocalX = 0, TranslateLocalY = 1, TranslateLocalZ = 2, TranslateX = 3, TranslateY = 4, TranslateZ = 5, RotateX = 6, RotateY = 7,
    RotateZ = 8,
    ScaleX = 9, ScaleY = 10, ScaleZ = 11, Alpha = 12, Scale = 13, RectAnchorPosX = 14, RectAnchorPosY = 15, RectOffsetMaxX = 16,
    RectOffsetMaxY = 17,
    RectOffsetMinX = 18, RectOffsetMinY = 19, Color = 20, Custom = 21,
}

/// <summary>A component that provides the value of <see cref="DrivenAttr.Custom"/>.</summary>
public interface ISetDrivenKeyDriver { float GetDriverValue(); }

public interface ISetDrivenKeyDriven { void SetDrivenValue(float value); }

/// <summary>
/// Makes one attribute depend on another: the curve maps the driver's value to the driven value. Colours have a curve for each channel.
/// </summary>
public class DrivenData
{
    public GameObject? driver;
    public DrivenAttr driverAttr, drivenAttr;
    public Curve curve = Curve.EaseInOut(0, 0), curve1 = Curve.EaseInOut(0, 0), curve2 = Curve.EaseInOut(0, 0),
        curve3 = Curve.EaseInOut(0, 0);

    public DrivenData() { }

    public DrivenData(GameObject? driver, DrivenAttr driverAttr, DrivenAttr drivenAttr) =>
        (this.driver, this.driverAttr, this.drivenAttr) = (driver, driverAttr, drivenAttr);

    public DrivenData(GameObject? driver, DrivenAttr driverAttr, DrivenAttr drivenAttr, Curve curve) : this(driver, driverAttr,
        drivenAttr) =>
        this.curve = curve1 = curve2 = curve3 = curve;
}
