/*
 * Checks how UISafeArea turns screen insets into the offsets of its rectangle. The constructor
 * builds a canvas with a camera and a panel that carries the area; the tests then change insets or
 * limits and run a frame to apply them.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class SafeAreaTests : IDisposable
{
    private readonly RectTransform canvas;
    private readonly UISafeArea area;

    public SafeAreaTests()
    {
        Camera.ScreenSize = new Vector2Int(1125, 2436);
        Canvas made = new GameObject("Canvas", isRect: true).AddComponent<Canvas>();
        canvas = (RectTransform)made.Transform;
        made.Camera = new GameObject("Camera").AddComponent<Camera>();
        var panel = new GameObject("Panel", isRect: true);
        panel.Transform.SetParent(canvas, keepWorldPosition: false);
        area = panel.AddComponent<UISafeArea>();
    }

    public void Dispose()
    {
        Scenes.Clear();
        // The insets and the screen size are static and would otherwise reach into the next test.
        UISafeArea.insets = default;
        Camera.ScreenSize = new Vector2Int(1080, 1920);
    }

    [Fact]
    public void The_safe_area_keeps_its_enabled_sides_clear_of_screen_cutouts()
    {
        // The order is top, left, bottom, right, as the offsets below show.
        UISafeArea.insets = new UIEdgeInsets(132, 0, 102, 0);
        int changes = 0;
        area.onSafeAreaChanged.AddListener(() => changes++);
        UISafeArea.ForceUpdateSafeAreas();
        FrameLoop.Run(0.01f);
        // The second frame changes nothing and must not raise the event again.
        FrameLoop.Run(0.01f);
        var rect = (RectTransform)area.Transform;
        // Canvas units per screen pixel, because insets are given in pixels.
        float unit = canvas.Size.X / 1125;
        Assert.Equal(102 * unit, rect.OffsetMin.Y, 0.01f);
        Assert.Equal(-132 * unit, rect.OffsetMax.Y, 0.01f);
        Assert.Equal(1, changes);
        area.top = false;
        FrameLoop.Run(0.01f);
        Assert.Equal(0, rect.OffsetMax.Y);
    }

    /// <summary>
    /// Each side gets the larger of its inset and (1080 - 600) / 2 = 240. An inset of 300 on the
    /// left alone gives 300 and 240, so the area is 540 wide, not 600.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 240, 240)]
    [InlineData(300, 0, 300, 240)]
    [InlineData(300, 300, 300, 300)]
    public void A_safe_area_wider_than_its_maximum_is_narrowed_on_both_sides(float left, float right, float fromLeft, float fromRight)
    {
        // The screen is as wide as the canvas, so that a pixel is a canvas unit.
        Camera.ScreenSize = new Vector2Int(1080, 1920);
        Canvas.ReferenceSize = new Vector2(1080, 1920);
        // The canvas was made for the constructor's screen size, so it is fitted again.
        canvas.GetComponent<Canvas>()!.Fit();
        area.customInsets = new UIEdgeInsets(0, left, 0, right);
        area.maxWidth = 600;
        FrameLoop.Run(0.01f);
        var rect = (RectTransform)area.Transform;
        Assert.Equal((fromLeft, -fromRight), (rect.OffsetMin.X, rect.OffsetMax.X));
    }
}
