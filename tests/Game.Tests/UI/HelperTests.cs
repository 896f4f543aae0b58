/*
 * Tests small view helpers: following a target, playing simple animations, waiting for panels and
 * sizing pictures. Each test builds its own objects, with AddPicture, Picture and AddCamera for
 * the common ones. Run advances the frame loop in steps of 0.02 s, while the panel test steps its
 * enumerator by hand and needs no frames. The screen is square, so a camera sees as far to the
 * sides as up and down.
 */
using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class HelperTests : IDisposable
{
    public HelperTests() => Camera.ScreenSize = new Vector2Int(1000, 1000);

    public void Dispose() => Scenes.Clear();

    [Fact]
    public void A_speech_bubble_follows_a_target_seen_by_another_camera()
    {
        Camera world = AddCamera(size: 5, depth: 0), screen = AddCamera(size: 1, depth: 10);
        var canvas = new GameObject("Screen", isRect: true);
        canvas.AddComponent<Canvas>().Camera = screen;
        FollowObject follower = new GameObject("Bubble").AddComponent<FollowObject>();
        follower.Transform.SetParent(canvas.Transform);
        var bear = new GameObject("Bear");
        bear.Transform.Position = new Vector3(2.5f, -5, 0);

        // SetTarget places the bubble at once, without a frame. The world camera sees 5 units each
        // way and the canvas camera 1, so (2.5, -5) becomes (0.5, -1).
        follower.SetTarget(bear.Transform, world);
        Assert.Equal(new Vector3(0.5f, -1, 0), Rounded(follower.Transform.Position));
        bear.Transform.Position = new Vector3(-5, 0, 0);
        FrameLoop.Run(0.01f);
        Assert.Equal(new Vector3(-1, 0, 0), Rounded(follower.Transform.Position));

        static Vector3 Rounded(Vector3 v) => new(MathF.Round(v.X, 3), MathF.Round(v.Y, 3), 0);
    }

    [Fact]
    public void A_simple_animation_ends_at_its_defaults_and_a_curve_is_followed_to_its_end()
    {
        AnimSimple pop = new GameObject("Pop").AddComponent<AnimSimple>();
        (pop.animateScale, pop.scale, pop.duration) = (true, Curve.Line(0, 4), 1);
        pop.Play();
        Assert.Equal(0, pop.Transform.LocalScale.X);
        Run(0.5f);
        Assert.Equal(2, pop.Transform.LocalScale.X, 0.1f);
        // After 1.1 s the animation is over. The scale is then the default 1 and not 4, the last
        // value of the curve.
        Run(0.6f);
        Assert.Equal((1f, false), (pop.Transform.LocalScale.X, pop.isPlaying));

        BezierCurve path = new GameObject("Path").AddComponent<BezierCurve>();
        path.points =
        [
            new BezierCurve.Anchor(), new BezierCurve.Anchor { place = new Vector3(1, 0, 0) },
            new BezierCurve.Anchor { place = new Vector3(1, 3, 0) }
        ];
        // The path is 1 + 3 = 4 units long, and 0.5 means half of that length: 1 along the first
        // section and 1 up the second. Counting sections instead would give the corner, where Y is
        // 0.
        Assert.Equal(1, path.GetPointAt(0.5f).Y, 0.001f);
        BezierCurveFollow coin = new GameObject("Coin").AddComponent<BezierCurveFollow>();
        (coin.curve, coin.isLoop) = (path, false);
        Run(1.2f);
        Assert.Equal(new Vector3(1, 3, 0), coin.Transform.Position);
    }

    [Fact]
    public void Waiting_for_all_panels_to_close_includes_those_opened_meanwhile()
    {
        OverlaySubView panels = new GameObject("Panels").AddComponent<OverlaySubView>();
        panels.OnInitialize();
        UIOverlay panel = new GameObject("Panel", isRect: true).AddComponent<UIOverlay>();
        IEnumerator waiting = panels.WaitForAllOverlayClosed();
        // The first step yields although no panel is open, which leaves time for one to open.
        // After the close the enumerator yields once more before it ends, so a caller must step it
        // until MoveNext returns false.
        Assert.True(waiting.MoveNext());
        panels.Open(panel);
        Assert.True(waiting.MoveNext());
        panels.Close(panel);
        Assert.True(waiting.MoveNext());
        Assert.False(waiting.MoveNext());
    }

    /// <summary>
    /// The halves are square and stacked, so a side is the smaller of the parent's width and half
    /// its height: 960 of (1080, 960), and 512 of (512, 960).
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 960, 960)]
    [InlineData(512, 1920, 512, 512)]
    public void The_halves_of_a_split_image_are_fitted_together(float width, float height, float halfWidth, float halfHeight)
    {
        RectTransform parent = new GameObject("Parent", isRect: true).RectTransform!, top = AddPicture(null), bottom = AddPicture(null);
        parent.SizeDelta = new Vector2(width, height);
        FitSplitImageRects fit = new GameObject("Picture", isRect: true).AddComponent<FitSplitImageRects>();
        fit.Transform.SetParent(parent, keepWorldPosition: false);
        (fit.topRect, fit.bottomRect) = (top, bottom);
        Run(0.1f);
        // Without sprites the halves are not fitted yet. The component has to notice by itself, in
        // a later frame, that both have arrived.
        Assert.NotEqual(new Vector2(halfWidth, halfHeight), top.SizeDelta);
        top.GetComponent<Image>()!.Sprite = bottom.GetComponent<Image>()!.Sprite = Picture(default, default);
        Run(0.1f);
        Assert.All([top, bottom], half => Assert.Equal((new Vector2(halfWidth, halfHeight), new Vector2(0.5f), Vector2.Zero),
            (half.SizeDelta, half.AnchorMin, half.AnchoredPosition)));
        // The upper half hangs on its lower edge and the lower half on its upper edge. With both
        // at the parent's centre, they meet there without a gap.
        Assert.Equal((new Vector2(0.5f, 0), new Vector2(0.5f, 1)), (top.Pivot, bottom.Pivot));
    }

    /// <summary>The sprite has 200 x 100 pixels, 50 to a world unit.</summary>
    [Fact]
    public void A_picture_is_as_large_on_the_screen_as_in_the_world()
    {
        RectTransform picture = AddPicture(Picture(new Vector2(4, 2) * Sprite.UnitsPerWorld, new Vector2(0.5f, 0.25f)));
        var renderer = picture.GameObject.AddComponent<Tolvane.TolAssetSpriteRenderer>();
        picture.GameObject.AddComponent<ImageRespectingPixelsPerUnit>();
        Run(0.1f);
        Assert.Equal((new Vector2(400, 200), new Vector2(0.5f, 0.25f)), (picture.SizeDelta, picture.Pivot));
        // At first the renderer has no sprite and the size comes from the image's own: 4 x 2 world
        // units give 400 x 200. Once the renderer gets a sprite, the size follows that one.
        renderer.sprite = new Tolvane.TolAssetSprite(Picture(new Vector2(1, 1) * Sprite.UnitsPerWorld, default));
        Run(0.1f);
        Assert.Equal(new Vector2(100, 100), picture.SizeDelta);
    }

    private static Sprite Picture(Vector2 size, Vector2 pivot) => new("Picture", null!, default, default, default, size, pivot);

    private static RectTransform AddPicture(Sprite? sprite)
    {
        var picture = new GameObject("Half", isRect: true);
        picture.AddComponent<Image>().Sprite = sprite;
        return picture.RectTransform!;
    }

    private static Camera AddCamera(float size, int depth)
    {
        Camera camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.Size, camera.Depth) = (size, depth);
        return camera;
    }

    private static void Run(float seconds)
    {
        // Rounding to whole frames keeps float errors from adding or dropping one: 0.1 s is 5
        // frames.
        for (int i = 0; i < MathF.Round(seconds * 50); i++)
            FrameLoop.Run(0.02f);
    }
}
