/*
 * Tests conversions between canvas, screen and world coordinates, and a rectangle that follows an
 * object seen by another camera. The constructor creates the canvas and its camera, and Panel adds
 * rectangles whose position is measured from the canvas centre. The long follower test is one
 * sequence: each step starts from the target, camera and size left by the step before, so its
 * parts can't be reordered freely. Results are rounded to two decimals before they are compared.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

/// <summary>The screen has 1080 x 1920 pixels, and the world on it is 5.4 units wide: 200 canvas units are one world unit.</summary>
public sealed class LayoutTests : IDisposable
{
    private readonly Camera screen;
    private readonly Canvas canvas;

    public LayoutTests()
    {
        Camera.ScreenSize = new Vector2Int(1080, 1920);
        screen = new GameObject("Screen").AddComponent<Camera>();
        // Size is half the visible height: 9.6 units for 1920 pixels, hence 5.4 for 1080.
        screen.Size = 4.8f;
        canvas = new GameObject("Canvas", isRect: true).AddComponent<Canvas>();
        canvas.Camera = screen;
    }

    public void Dispose() => Scenes.Clear();

    [Fact]
    public void Rectangles_are_converted_between_canvas_and_screen_and_world_coordinates()
    {
        RectTransform rect = Panel(new Vector2(240, 360), new Vector2(200, 100));
        // The lower left corner is the centre minus half the size: 240 - 100 = 140 and 360 - 50 =
        // 310. Screen coordinates start at the corner of the screen, which adds 540 and 960; world
        // coordinates divide by 200.
        Assert.Equal(new Rect(140, 310, 200, 100), Rounded(rect.GetRect(space: UISpace.Canvas)));
        Assert.Equal(new Rect(680, 1270, 200, 100), Rounded(rect.GetRect(space: UISpace.Screen)));
        Assert.Equal(new Rect(0.7f, 1.55f, 1, 0.5f), Rounded(rect.GetRect(space: UISpace.World)));
        Assert.Equal(2, canvas.WorldToCanvasDistance(0.01f), 2);
        Assert.Equal(new Vector2(1.2f, 1.8f), Rounded(canvas.CanvasToWorldPoint(new Vector2(240, 360))));

        rect.AnchoredPosition = new Vector2(-500, 990);
        Assert.True(rect.FitInCanvas());
        // The canvas reaches from -540 to 540 and from -960 to 960. With half sizes of 100 and 50,
        // the centre may go no further than -440 and 910. The second call finds nothing to move
        // and returns false.
        Assert.Equal(new Vector2(-440, 910), Rounded(rect.AnchoredPosition));
        Assert.False(rect.FitInCanvas());

        RectTransform other = Panel(new Vector2(-100, 0), new Vector2(50, 50));
        Assert.True(rect.CompletelyOutsideRectTransform(other) && other.CompletelyOutsideRectTransform(rect));
        // A pivot that differs from the other rectangle's shows that MatchTransform aligns the
        // areas and not just the positions.
        other.Pivot = Vector2.Zero;
        other.MatchTransform(rect);
        Assert.Equal(Rounded(rect.GetWorldRect()), Rounded(other.GetWorldRect()));
    }

    [Fact]
    public void An_interface_rectangle_follows_an_object_seen_by_another_camera()
    {
        // This camera shows twice the width and height of the main camera's area, around another centre.
        Camera far = new GameObject("Far").AddComponent<Camera>();
        far.Size = 9.6f;
        far.Transform.Position = new Vector3(100, 0, 0);
        var crate = new GameObject("Crate");
        crate.Transform.Position = new Vector3(102, 3, 0);
        crate.AddComponent<BoxCollider>().size = new Vector2(2, 1);

        RectTransform rect = Panel(default, default);
        RectTransformFollow follow = rect.GameObject.AddComponent<RectTransformFollow>();
        (follow.topMargin, follow.botMargin, follow.leftMargin, follow.rightMargin) = (10, 10, 10, 10);
        follow.SetTarget(crate.Transform, far);
        // The far camera shows 100 canvas units per world unit. The crate is (2, 3) from its
        // centre, so it appears at (200, 300) with a size of 200 x 100. Margins of 10 on each side
        // make that 220 x 120, starting at (90, 240).
        Assert.Equal(new Rect(90, 240, 220, 120), Rounded(rect.GetCanvasRect()));
        FrameLoop.Run(0.01f);
        Assert.Equal(new Rect(90, 240, 220, 120), Rounded(rect.GetCanvasRect()));

        // A static follower stays at 200 although its target has moved, and catches up once the
        // flag is cleared.
        follow.isStatic = true;
        crate.Transform.Position = new Vector3(100, 0, 0);
        FrameLoop.Run(0.01f);
        Assert.Equal(200, rect.AnchoredPosition.X, 1);
        follow.isStatic = false;
        FrameLoop.Run(0.01f);
        Assert.Equal(new Rect(-110, -60, 220, 120), Rounded(rect.GetCanvasRect()));

        // The camera moves, and the window changes its shape.
        far.Transform.Position = new Vector3(102, 0, 0);
        FrameLoop.Run(0.01f);
        Assert.Equal(new Rect(-310, -60, 220, 120), Rounded(rect.GetCanvasRect()));
        foreach (int width in (int[])[1000, 700])
        {
            Camera.ScreenSize = new Vector2Int(width, 500);
            FrameLoop.Run(0.01f);
            // The canvas is fitted to the new window first; the next frame then lets the follower
            // place itself on it.
            canvas.Fit();
            FrameLoop.Run(0.01f);
            Assert.Equal(Rounded(far.WorldToScreen(crate.Transform.Position)), Rounded(screen.WorldToScreen(rect.Position)));
            Assert.Equal(new Vector2(220, 120), Rounded(rect.Size));
        }

        // A target without a size leaves the follower's size unchanged.
        follow.SetTarget(far.Transform, far);
        FrameLoop.Run(0.01f);
        Assert.Equal(new Vector2(220, 120), Rounded(rect.Size));

        // The given size replaces the collider's: 4 x 3 units are 400 x 300, and the margins add
        // 20 each way.
        follow.SetTarget(crate.Transform, new Vector2(4, 3), far);
        Rect last = rect.GetCanvasRect();
        Assert.Equal(new Vector2(420, 320), Rounded(rect.Size));
        GameObject.Destroy(crate);
        FrameLoop.Run(0.01f);
        // Neither a destroyed target nor null may throw or move the rectangle from where it was
        // last.
        follow.SetTarget(crate.Transform, far);
        follow.SetTarget(null, null);
        FrameLoop.Run(0.01f);
        Assert.Equal(last, rect.GetCanvasRect());
    }

    private RectTransform Panel(Vector2 position, Vector2 size)
    {
        RectTransform rect = new GameObject("Panel", isRect: true).RectTransform!;
        rect.SetParent(canvas.Transform, keepWorldPosition: false);
        rect.Set(new Vector2(0.5f), new Vector2(0.5f), new Vector2(0.5f), position, size);
        return rect;
    }

    private static Rect Rounded(Rect r) => new(MathF.Round(r.X, 2), MathF.Round(r.Y, 2), MathF.Round(r.Width, 2), MathF.Round(r.Height, 2));

    private static Vector2 Rounded(Vector2 v) => new(MathF.Round(v.X, 2), MathF.Round(v.Y, 2));
}
