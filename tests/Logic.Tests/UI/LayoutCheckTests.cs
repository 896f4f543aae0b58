/*
 * Feeds deliberately good and bad screens to LayoutCheck and BackdropCheck and compares the faults
 * they report. Each test needs a camera, a canvas and one frame before the check, which looks at
 * the objects that exist then.
 */
using Lantern;
using Tolvane;

namespace Merrowdale.Tests.UI;

public sealed class LayoutCheckTests : IDisposable
{
    public LayoutCheckTests() => GameContent.Open(GameContent.FindFolder());

    public void Dispose() => Scenes.Clear();

    [Theory]
    [InlineData("+ Label style=body text=Whole size=(400,60)", null)]
    [InlineData("+ Label style=body text=\"This runs far beyond its little box\" size=(60,60)", "too long")]
    [InlineData("+ Label style=body text=\"This gets smaller and smaller and smaller until it fits\" autoSize size=(90,60)", "high")]
    [InlineData("+ Label style=body text=Away size=(400,60) pos=(540,0)", "cut off")]
    public void The_layout_check_reports_texts_that_are_not_fully_visible(string part, string? fault)
    {
        // The part after " size=" goes to the parent and the rest to the label. In the last case
        // the parent therefore also gets pos=(540,0).
        string[] words = part.Split(" size=");
        new GameObject("Camera").AddComponent<Camera>();
        GameObject.Instantiate(Templates.Parse($"""
            Screen rect
              + Canvas
              Part size={words[1]}
                {words[0]}
            """));
        FrameLoop.Run(1 / 60f);
        List<string> found = LayoutCheck.FindFaults();
        if (fault == null)
            Assert.Empty(found);
        else
            Assert.Contains(found, f => f.Contains(fault) && f.Contains("Screen/Part"));
    }

    [Theory]
    [InlineData(2400, false)]
    [InlineData(3500, true)]
    public void The_backdrop_check_reports_backgrounds_that_do_not_fill_a_wide_window(int width, bool isWhole)
    {
        Vector2Int before = Camera.ScreenSize;
        Camera.ScreenSize = new Vector2Int(1920, 1080);
        new GameObject("Camera").AddComponent<Camera>();
        // The halves meet in the middle. At 2400 they reach 1200 to each side, and 507 bare means
        // that 1707 are needed. At 3500 they reach 1750, which is enough.
        GameObject.Instantiate(Templates.Parse($"""
            Screen rect
              + Canvas
              Left pos=({-width / 4},0) size=({width / 2},300)
                + Fill
              Right pos=({width / 4},0) size=({width / 2},300)
                + Fill
            """));
        FrameLoop.Run(1 / 60f);
        List<string> found = BackdropCheck.FindFaults();
        // The size is static, so it is restored before the assertion, which may throw.
        Camera.ScreenSize = before;
        Assert.Equal(isWhole ? [] : ["507 bare at the left: Screen/Left", "507 bare at the right: Screen/Right"], found);
    }
}
