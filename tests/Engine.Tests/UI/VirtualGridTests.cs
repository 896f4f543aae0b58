/*
 * Checks how a virtual grid places its cells and how it creates, fills and reuses them. The layout
 * tests call GridPlan.Make directly and compare the areas it plans. The others set fields of the
 * shared Source, rebuild or scroll the grid, and look at its active cells. Source answers the
 * grid's questions about count, template and size, and leaves traces in the cell names. A changed
 * Count shows only after a rebuild, so the tests call one after setting it.
 */
using System.Numerics;
using Lantern;

namespace Merrowdale.Tests.UI;

public class VirtualGridTests : IDisposable
{
    private readonly VirtualGrid grid;
    private readonly Source source = new();

    public VirtualGridTests()
    {
        var window = new GameObject("Window", isRect: true);
        // Three cells of 100 and two gaps of 10 make exactly 320, so a row holds three cells. The
        // expected indices below rest on this.
        window.RectTransform!.SizeDelta = new Vector2(320, 400);
        grid = window.AddComponent<VirtualGrid>();
        grid.spacing = new Vector2(10, 10);
        grid.margin = 0;
        grid.SetSource(source);
    }

    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// Thirty cells in lines of three give ten groups, which are 10 * 100 + 9 * 10 = 1090 long. A
    /// flow that runs up or left therefore starts its first group at 1090 - 100 = 990, and within a
    /// line at 320 - 100 = 220.
    /// </summary>
    [Theory]
    [InlineData(GridFlow.RightThenDown, 0, 0, 110, 0)]
    [InlineData(GridFlow.LeftThenDown, 220, 0, 110, 0)]
    [InlineData(GridFlow.RightThenUp, 0, 990, 110, 990)]
    [InlineData(GridFlow.DownThenRight, 0, 0, 0, 110)]
    [InlineData(GridFlow.UpThenLeft, 990, 220, 990, 110)]
    public void Cells_follow_each_other_in_the_direction_of_the_flow(GridFlow flow, float x0, float y0, float x1, float y1)
    {
        var plan = new GridPlan();
        Vector2 window = flow.IsInColumns() ? new Vector2(400, 320) : new Vector2(320, 400);
        plan.Make(30, _ => new GridCellProperties(new Vector2(100, 100), 0), flow, window, default, new Vector2(10));
        Assert.Equal([new Vector2(x0, y0), new Vector2(x1, y1)], plan.Cells.Take(2).Select(c => c.Area.Min));
        Assert.Equal(10, plan.Groups.Count);
    }

    /// <summary>
    /// The first cell stands alone, because 200 + 10 + 100 is more than 290, and takes all 90 spare
    /// units. The second row has 290 - 210 = 80 to spare, shared 1 to 3: the widths become 100 + 20
    /// and 100 + 60.
    /// </summary>
    [Fact]
    public void Spare_room_goes_to_cells_by_their_weight_and_headers_fill_the_row()
    {
        var plan = new GridPlan();
        GridCellProperties[] cells = [new(new Vector2(200, 50), 1), new(new Vector2(100, 80), 1), new(new Vector2(100, 80), 3)];
        plan.Make(3, i => cells[i], GridFlow.RightThenDown, new Vector2(290, 400), default, new Vector2(10));
        Assert.Equal([new Rect(0, 0, 290, 50), new Rect(0, 60, 120, 80), new Rect(130, 60, 160, 80)], plan.Cells.Select(c => c.Area));
    }

    /// <summary>
    /// Three columns are 320 wide, so the first stands at (510 - 320) / 2 = 95. Thirty columns need
    /// 3290, more than the window has, and start at the inset of 5 instead of a negative position.
    /// </summary>
    [Theory]
    [InlineData(3, 95)]
    [InlineData(30, 5)]
    public void Centred_columns_stand_in_the_middle_until_they_fill_the_window(int count, float x)
    {
        var plan = new GridPlan();
        plan.Make(count, _ => new GridCellProperties(new Vector2(100, 100), 0), GridFlow.DownThenRight, new Vector2(510, 100),
            new Insets(5, 0, 5, 0), new Vector2(10), isCentred: true);
        Assert.Equal(x, plan.Cells[0].Area.X);
    }

    [Fact]
    public void Cells_are_reused_only_for_their_own_template()
    {
        source.Count = 30;
        source.Odd = Templates.Parse("""
            Cell size=(100,100)
              + GridCell
              + RectClip
            """);
        grid.Rebuild(grid.StartPosition);
        // The jump moves early cells out of view, so their objects become free for other indices.
        // An odd index must still get an object with a RectClip, and an even one an object
        // without.
        grid.JumpTo(15);
        Assert.All(grid.ActiveCells, c => Assert.Equal(c.DataIndex % 2 == 1, c.GetComponent<RectClip>() != null));
    }

    [Fact]
    public void A_virtual_grid_creates_only_visible_cells_and_reuses_them()
    {
        source.Count = 1000;
        grid.Rebuild(grid.StartPosition);
        // Rows start at 0, 110, 220 and 330 within a height of 400, so four rows of three are
        // visible.
        Assert.Equal(Enumerable.Range(0, 12), grid.ActiveCells.Select(c => c.DataIndex));

        grid.JumpTo(500, new Vector2(0, 0.5f));
        Assert.True(grid.IsVisible(500));
        Assert.False(grid.IsVisible(0));
        grid.JumpToFullyVisible(900);
        Assert.True(grid.IsVisible(900));
        Assert.True(source.Made <= 30, $"{source.Made} cells made");
        // A reused cell still bears the name of its earlier index until UpdateCell runs, so this
        // shows that each active cell was filled again.
        Assert.All(grid.ActiveCells, c => Assert.Equal($"filled with {c.DataIndex}", c.Name));

        // When the number of cells changes, the cell in the middle of the visible part doesn't move on the screen, unless it is removed.
        float before = Distance(900);
        source.Count = 1500;
        grid.RebuildKeepingPosition();
        Assert.Equal(before, Distance(900), 1f);
        // Cell 900 no longer exists, so there is no position to keep and the grid falls back to
        // the five cells that are left.
        source.Count = 5;
        grid.RebuildKeepingPosition();
        Assert.Equal(Enumerable.Range(0, 5), grid.ActiveCells.Select(c => c.DataIndex));
        source.Count = 0;
        grid.RebuildKeepingPosition();
        Assert.Empty(grid.ActiveCells);
    }

    /// <summary>When a list is rebuilt, cells that can take new data stay: replacing them would make the list flicker.</summary>
    [Fact]
    public void Cells_that_are_filled_in_place_stay_while_their_list_is_built_anew()
    {
        source.Odd = new GameObject("Cell", isRect: true);
        source.Odd.AddComponent<StayingCell>();
        source.Count = 12;
        grid.Rebuild(grid.StartPosition);
        List<int> left = [];
        // Subscribed after the first build, so the list holds only the cells given up by the
        // second one.
        grid.onCellWillRecycle += (_, cell) => left.Add(cell.DataIndex);
        source.Count = 9;
        grid.RebuildKeepingPosition();
        // Odd cells are StayingCells: 1, 3, 5 and 7 stay, while 11 and 9 go because they lie past
        // the new end. Even cells use the plain template and are all given up. The order runs from
        // the highest index down.
        Assert.Equal([11, 10, 9, 8, 6, 4, 2, 0], left);
        Assert.Equal(Enumerable.Range(0, 9), grid.ActiveCells.Select(c => c.DataIndex));
    }

    [Fact]
    public void Ten_thousand_cells_glide_as_lightly_as_twenty_and_leave_no_garbage()
    {
        source.IsQuiet = true;
        ScrollView scroll = grid.GetComponent<ScrollView>()!;
        double few = double.MaxValue, many = double.MaxValue;
        long garbage = long.MaxValue;
        // Take the fastest round: other programs slow down some of them, but not all.
        for (int round = 0; round < 8; round++)
        {
            few = Math.Min(few, Glide(20).Milliseconds);
            (double milliseconds, long bytes) = Glide(10_000);
            many = Math.Min(many, milliseconds);
            garbage = Math.Min(garbage, bytes);
        }
        Assert.Equal(0, garbage);
        // The factor allows for noise in proportion, and the added 0.005 ms keeps very short times
        // from failing on tiny differences.
        Assert.True(many < few * 1.5 + 0.005, $"{many:0.0000} ms a frame with 10,000 cells, {few:0.0000} ms with 20");

        (double Milliseconds, long Bytes) Glide(int count)
        {
            source.Count = count;
            grid.Rebuild(grid.StartPosition);
            grid.JumpTo(count / 2);
            // Leaves 300 units below the start, because the loop adds up to 300 and must not run
            // past the end of the range.
            Vector2 start = new(0, Math.Min(scroll.Offset.Y, scroll.Range.Y - 300));
            long before = 0;
            var watch = new System.Diagnostics.Stopwatch();
            // The 40 frames before zero are not measured. The movement repeats every 30 frames, so
            // one full round has already created the needed cells and run the code once.
            for (int frame = -40; frame < 200; frame++)
            {
                if (frame == 0)
                {
                    before = GC.GetAllocatedBytesForCurrentThread();
                    watch.Start();
                }
                // Scrolls up and down over three rows.
                scroll.Offset = start + new Vector2(0, Math.Abs((frame + 40) * 20 % 600 - 300));
                FrameLoop.Run(1 / 60f);
            }
            watch.Stop();
            return (watch.Elapsed.TotalMilliseconds / 200, GC.GetAllocatedBytesForCurrentThread() - before);
        }
    }

    private float Distance(int dataIndex) =>
        grid.ActiveCells.First(c => c.DataIndex == dataIndex).Transform.Position.Y - grid.Transform.Position.Y;

    private sealed class StayingCell : GridCell
    {
        public override bool IsFilledInPlace => true;
    }

    private sealed class Source : IGridSource
    {
        private readonly GameObject template = Templates.Parse("""
            Cell size=(100,100)
              + GridCell
            """);

        internal GameObject? Odd;
        internal int Count, Made;
        internal bool IsQuiet;

        public int GetCellCount(VirtualGrid grid) => Count;

        /// <summary>
        /// Without Odd, all cells share one template. With it, neighbours differ, so reuse across
        /// templates would show.
        /// </summary>
        public GameObject? GetCellPrefab(VirtualGrid grid, int dataIndex) => dataIndex % 2 == 1 && Odd != null ? Odd : template;

        public GridCellProperties GetCellProperties(VirtualGrid grid, int dataIndex) => new(new Vector2(100, 100), 0);

        public void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
            GridGroupLayout groupLayout)
        {
            // Building the name below allocates a string, which would spoil the measurement of
            // garbage.
            if (IsQuiet)
                return;
            // Only a newly made cell still has its template's name "Cell", so Made counts
            // creations and not refills. A template for Odd needs the same name to be counted.
            Made += cell.Name == "Cell" ? 1 : 0;
            cell.Name = $"filled with {dataIndex}";
        }
    }
}
