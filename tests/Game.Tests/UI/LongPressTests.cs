using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class LongPressTests : IDisposable
{
    public LongPressTests()
    {
        Camera.ScreenSize = new Vector2Int(1080, 1920);
        Pointer.Start();
    }

    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// The arguments: seconds held, seconds per frame, whether the pointer slides off the button, and the expected number of ticks.
    /// </summary>
    [Theory]
    [InlineData(0, 0.02f, false, 1)]
    [InlineData(0.1f, 0.02f, false, 1)]
    [InlineData(0.1f, 0.4f, false, 1)]
    [InlineData(0.1f, 0.02f, true, 0)]
    [InlineData(0.8f, 0.02f, false, 4)]
    [InlineData(0.8f, 0.02f, true, 4)]
    public void A_long_press_repeats_until_the_pointer_leaves_the_button(float heldSec, float frameSec, bool slidesOff, int expected)
    {
        Canvas canvas = new GameObject("Canvas", isRect: true).AddComponent<Canvas>();
        canvas.Camera = new GameObject("Camera").AddComponent<Camera>();
        var made = new GameObject("Grow", isRect: true);
        made.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        made.RectTransform!.SizeDelta = new Vector2(400, 400);
        made.AddComponent<Fill>();
        made.AddComponent<UIButton>();
        UIButtonLongPress press = made.AddComponent<UIButtonLongPress>();
        (press.startDuration, press.tickDuration) = (0.45f, 0.1f);
        int ticks = 0;
        press.onPressTick.AddListener(() => ticks++);
        Run(1);
        // The pointer may still rest here from the case before, and ignore presses on a button that has just appeared under it.
        Pointer.HoldBack(0);
        Post(InputKind.Down, 960);
        Run(heldSec);
        if (slidesOff)
        {
            Post(InputKind.Move, 1500);
            Run(1);
        }
        Post(InputKind.Up, slidesOff ? 1500 : 960);
        Run(1);
        Assert.Equal(expected, ticks);

        void Post(InputKind kind, float y)
        {
            InputState.Post(new InputEvent(kind, new Vector2(540, y)));
            if (heldSec > 0)
                Run(0.001f);
        }

        void Run(float seconds)
        {
            for (float passed = 0; passed < seconds; passed += frameSec)
            {
                InputState.BeginFrame();
                FrameLoop.Run(frameSec);
            }
        }
    }
}
