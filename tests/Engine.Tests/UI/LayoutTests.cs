/*
 * Checks layouts and scrolling on a group of 300 x 200 units, which each test gets anew. A test
 * adds a layout or scroll view to the group, and the layout tests fill it through Child. Places
 * then runs a frame, in which the layout does its work, and returns the places as text to compare.
 * Dispose clears the scenes, so that no object of one test takes part in the frames of the next.
 */
using System.Numerics;
using Lantern;

namespace Merrowdale.Tests.UI;

public sealed class LayoutTests : IDisposable
{
    private readonly GameObject group = new("Group", isRect: true);

    public LayoutTests() => group.RectTransform!.SizeDelta = new Vector2(300, 200);

    public void Dispose() => Scenes.Clear();

    [Theory]
    [InlineData(false, TextAnchor.TopLeft, "10 140 50, 70 140 50, 130 140 50")]
    [InlineData(false, TextAnchor.Center, "65 75 50, 125 75 50, 185 75 50")]
    [InlineData(false, TextAnchor.BottomRight, "120 10 50, 180 10 50, 240 10 50")]
    [InlineData(true, TextAnchor.Top, "125 140 50, 125 80 50, 125 20 50")]
    [InlineData(true, TextAnchor.BottomLeft, "10 130 50, 10 70 50, 10 10 50")]
    public void A_stack_layout_places_its_children_in_a_row_or_column(bool isVertical, TextAnchor align, string places)
    {
        // Three children of 50 with gaps of 10 take 170 units. Centred in 300 they begin at 65; at
        // the right edge, less the padding of 10, at 120.
        Stack(isVertical, align);
        for (int i = 0; i < 3; i++)
            Child();
        Assert.Equal(places, Places());
        // Children that are ignored by the layout, inactive or removed leave no gap.
        group.Transform.GetChild(0).GameObject.AddComponent<LayoutElement>().ignoreLayout = true;
        group.Transform.GetChild(1).GameObject.SetActive(false);
        // Places lists children that the layout skips, too, so the third child is still the third
        // entry. Once the second has left the group, it is the second entry and must not have
        // moved.
        string alone = Places().Split(", ")[2];
        group.Transform.GetChild(1).SetParent(null);
        Assert.Equal(alone, Places().Split(", ")[1]);
    }

    [Fact]
    public void Extra_scale_enlarges_an_object_around_its_centre_and_keeps_its_position()
    {
        RectTransform thing = group.RectTransform!;
        thing.Pivot = new Vector2(1, 0);
        thing.LocalPosition = new Vector3(50, 20, 0);
        thing.LocalScale = new Vector3(-2, 2, 1);
        // The pivot is the lower right corner, so (-150, 100) is the centre. The scale of (-2, 2)
        // puts it at (50 + 300, 20 + 200) = (350, 220).
        Vector3 middle = thing.TransformPoint(new Vector3(-150, 100, 0));
        thing.ExtraScale = 0.5f;
        Assert.Equal(middle, thing.TransformPoint(new Vector3(-150, 100, 0)));
        // At half the scale, the pivot appears 150 and 100 units from the centre, at (200, 120),
        // while Position still tells where it was set.
        Assert.Equal(middle + new Vector3(-150, -100, 0), thing.TransformPoint(default));
        Assert.Equal(new Vector3(50, 20, 0), thing.Position);
    }

    [Fact]
    public void Flexible_children_share_the_spare_room_and_a_stack_layout_can_fit_its_content()
    {
        StackLayout stack = Stack(isVertical: false, TextAnchor.TopLeft);
        Child();
        Child().GameObject.AddComponent<LayoutElement>().flexible = 1;
        Child().GameObject.AddComponent<LayoutElement>().flexible = 3;
        // Padding, gaps and three widths of 50 leave 300 - 20 - 20 - 150 = 110 units, shared 1 to
        // 3: 27.5 and 82.5.
        Assert.Equal("10 140 50, 70 140 77.5, 157.5 140 132.5", Places());
        (stack.fitWidth, stack.fitHeight) = (true, true);
        // Without a flexible share, the two children keep the widths they have now, and the group
        // has to adapt to them.
        for (int i = 1; i < 3; i++)
            group.Transform.GetChild(i).GetComponent<LayoutElement>()!.flexible = 0;
        ((RectTransform)group.Transform.GetChild(0)).SetSize(new Vector2(80, 90));
        FrameLoop.Run(0.01f);
        Assert.Equal(new Vector2(10 + 80 + 10 + 77.5f + 10 + 132.5f + 10, 110), group.RectTransform!.Size);
    }

    [Fact]
    public void Grids_wrap_where_the_room_ends()
    {
        GridLayout grid = group.AddComponent<GridLayout>();
        (grid.cellSize, grid.spacing, grid.align) = (new Vector2(90, 40), new Vector2(10, 5), TextAnchor.TopLeft);
        for (int i = 0; i < 4; i++)
            Child();
        // Three cells need 3 * 90 + 2 * 10 = 290 of the 300 units, so the fourth starts a row that
        // is 45 units lower.
        Assert.Equal("0 160 90, 100 160 90, 200 160 90, 0 115 90", Places());
        grid.columns = 2;
        Layouts.Mark(grid.Transform);
        Assert.Equal("0 160 90, 100 160 90, 0 115 90, 100 115 90", Places());
    }

    [Fact]
    public void A_scroll_view_keeps_moving_after_a_drag_and_stops_at_its_ends()
    {
        ScrollView view = group.AddComponent<ScrollView>();
        var content = new GameObject("Content", isRect: true);
        content.Transform.SetParent(group.Transform, keepWorldPosition: false);
        content.RectTransform!.Set(new Vector2(0, 1), new Vector2(0, 1), new Vector2(0, 1), Vector2.Zero, new Vector2(300, 1000));
        view.content = content.RectTransform;

        view.Velocity = new Vector2(0, 600);
        FrameLoop.Run(0.05f);
        float first = view.Offset.Y;
        FrameLoop.Run(0.05f);
        Assert.InRange(view.Offset.Y - first, 1, first);
        view.Velocity = new Vector2(0, 100000);
        Run(2);
        // The content is 1000 high and the group 200, which leaves 800 to scroll.
        Assert.Equal(800, view.Offset.Y, 0.5f);
        view.Offset = new Vector2(0, -300);
        Run(2);
        Assert.Equal(0, view.Offset.Y, 0.5f);
    }

    private static void Run(float seconds)
    {
        for (float t = 0; t < seconds; t += 0.02f)
            FrameLoop.Run(0.02f);
    }

    private StackLayout Stack(bool isVertical, TextAnchor align)
    {
        StackLayout stack = group.AddComponent<StackLayout>();
        (stack.vertical, stack.align, stack.spacing, stack.padding) = (isVertical, align, 10, new Insets(10, 10, 10, 10));
        return stack;
    }

    private RectTransform Child()
    {
        var child = new GameObject("Child", isRect: true);
        child.RectTransform!.SizeDelta = new Vector2(50, 50);
        child.Transform.SetParent(group.Transform, keepWorldPosition: false);
        return child.RectTransform;
    }

    /// <summary>Left, bottom and width of each child, counted from the group's lower left corner.</summary>
    private string Places()
    {
        FrameLoop.Run(0.01f);
        return string.Join(", ", group.Transform.Children.Cast<RectTransform>().Select(c =>
        {
            // Rect.Min leads from a pivot to the lower left corner, so the sum is measured from
            // the group's pivot and then shifted to its corner.
            Vector2 corner = new Vector2(c.LocalPosition.X, c.LocalPosition.Y) + c.Rect.Min - group.RectTransform!.Rect.Min;
            return FormattableString.Invariant($"{MathF.Round(corner.X, 2)} {MathF.Round(corner.Y, 2)} {MathF.Round(c.Size.X, 2)}");
        }));
    }
}
