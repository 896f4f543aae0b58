/*
 * Checks that SetDrivenKey reads attributes of one object, passes them through curves and writes
 * them to the object it sits on. The constructor puts the key on the follower, and the tests fill
 * its dataList by hand or through AddMapping. Mappings take effect in a frame or in a direct call
 * of ApplyMappings. Banner and Gauge stand in for components with a colour and with a custom
 * value.
 */
using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class DrivenKeyTests : IDisposable
{
    private readonly GameObject driver = new("Driver", isRect: true), follower = new("Follower", isRect: true);
    private readonly SetDrivenKey key;

    public DrivenKeyTests() => key = follower.AddComponent<SetDrivenKey>();

    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// Two expected values are derived: an angle of -90 reads as 270, and the right edge of a
    /// rectangle 100 wide, centred at x = 3, is 3 + 50 = 53.
    /// </summary>
    [Theory]
    [InlineData(DrivenAttr.TranslateLocalX, 3)]
    [InlineData(DrivenAttr.TranslateY, 4)]
    [InlineData(DrivenAttr.ScaleX, 2)]
    [InlineData(DrivenAttr.Scale, 2)]
    [InlineData(DrivenAttr.RotateZ, 270)]
    [InlineData(DrivenAttr.RectAnchorPosX, 3)]
    [InlineData(DrivenAttr.RectOffsetMaxX, 53)]
    [InlineData(DrivenAttr.Alpha, 0.5f)]
    [InlineData(DrivenAttr.Custom, 7)]
    public void A_driven_key_reads_each_attribute_and_writes_it_to_another_object(DrivenAttr attr, float value)
    {
        driver.RectTransform!.SizeDelta = new Vector2(100, 100);
        driver.Transform.LocalPosition = new Vector3(3, 4, 0);
        driver.Transform.LocalScale = new Vector3(2, 3, 1);
        driver.Transform.LocalAngle = -90;
        driver.AddComponent<CanvasGroup>().Alpha = 0.5f;
        follower.AddComponent<CanvasGroup>();
        driver.AddComponent<Gauge>().Value = 7;
        Gauge custom = follower.AddComponent<Gauge>();
        Assert.Equal(value, SetDrivenKey.GetAttrValue(driver, attr), 0.01f);

        // This entry has no driver, and its curve would give 99. It must neither throw nor keep
        // the next entry from setting the value.
        key.dataList.Add(new DrivenData(null, attr, attr, Curve.Constant(99)));
        // The curve runs from 0 to 1000 with slope 1, so each value tested, up to 270, comes out
        // unchanged.
        key.dataList.Add(new DrivenData(driver, attr, attr, new Curve(new Curve.Key(0, 0, 1, 1), new Curve.Key(1000, 1000, 1, 1))));
        FrameLoop.Run(0.01f);
        Assert.Equal(value, attr == DrivenAttr.Custom ? custom.Value : SetDrivenKey.GetAttrValue(follower, attr), 0.01f);
    }

    [Fact]
    public void Driven_colours_apply_to_any_component_with_a_colour()
    {
        driver.AddComponent<Banner>().Color = new Color(1, 1, 1, 0.5f);
        Banner banner = follower.AddComponent<Banner>();
        key.SetColor(new Color(0.1f, 0.2f, 0.3f, 1));
        var same = new Curve(new Curve.Key(0, 0, 1, 1), new Curve.Key(1, 1, 1, 1));
        // Only the alpha is mapped: 0.5 replaces the 1 given to SetColor, while red, green and
        // blue stay.
        key.dataList.Add(new DrivenData(driver, DrivenAttr.Alpha, DrivenAttr.Alpha, same));
        key.ApplyMappings();
        Assert.Equal(new Color(0.1f, 0.2f, 0.3f, 0.5f), banner.Color);
        Assert.Equal(banner.Color, SetDrivenKey.GetAttrColor(follower));
        key.AddMapping(driver, DrivenAttr.Alpha, DrivenAttr.ScaleX);
        Assert.Equal(2, key.dataList.Count);
    }

    [Fact]
    public void New_mappings_write_0_until_they_have_a_curve()
    {
        follower.Transform.LocalPosition = Vector3.One;
        key.AddMapping(null, DrivenAttr.ScaleX, DrivenAttr.ScaleX);
        // Neither mapping is accepted: the first has no driver, and this driver has no component
        // with an alpha. In the colour test the same call succeeds because the driver has a
        // Banner.
        key.AddMapping(driver, DrivenAttr.Alpha, DrivenAttr.ScaleX);
        Assert.Empty(key.dataList);
        key.AddMapping(driver, DrivenAttr.ScaleX, DrivenAttr.TranslateLocalX);
        // A disabled key leaves its target alone even when ApplyMappings is called directly, so X
        // keeps its 1.
        key.Enabled = false;
        key.ApplyMappings();
        Assert.Equal(1, follower.Transform.LocalPosition.X);
        key.Enabled = true;
        key.ApplyMappings();
        Assert.Equal(0, follower.Transform.LocalPosition.X);
    }

    /// <summary>Stores the colour without drawing anything.</summary>
    private sealed class Banner : TolAssetSpriteRenderer, ISpriteRenderable
    {
        internal Color Color { get; set; }

        Color ISpriteRenderable.GetColor() => Color;

        void ISpriteRenderable.SetColor(Color color) => Color = color;
    }

    private sealed class Gauge : Component, ISetDrivenKeyDriver, ISetDrivenKeyDriven
    {
        internal float Value { get; set; }

        public float GetDriverValue() => Value;

        public void SetDriverValue(float driverValue) => Value = driverValue;

        public void SetDrivenValue(float value) => Value = value;
    }
}
