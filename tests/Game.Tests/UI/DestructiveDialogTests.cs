/*
 * Plays touches on a button and counts how often a DestructiveDialog runs its accept action. The
 * constructor sets up the screen, the pointer and a canvas with its camera; each test adds a
 * button to that canvas and the dialog to the canvas object itself. Post queues an input event and
 * runs one frame, and Wait runs the frames in which time passes.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class DestructiveDialogTests : IDisposable
{
    private static readonly Vector2 Finger = new(540, 960);

    private readonly Canvas canvas;

    public DestructiveDialogTests()
    {
        Camera.ScreenSize = new Vector2Int(1080, 1920);
        Pointer.Start();
        canvas = new GameObject("Canvas", isRect: true).AddComponent<Canvas>();
        canvas.Camera = new GameObject("Camera").AddComponent<Camera>();
    }

    public void Dispose() => Scenes.Clear();

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_destructive_dialog_ignores_quick_taps(float holdSec)
    {
        int taken = 0;
        UIButton yes = Button();
        DestructiveDialog dialog = yes.Transform.Parent!.GameObject.AddComponent<DestructiveDialog>();
        (dialog.acceptButton, dialog.holdSec) = (yes, holdSec);
        dialog.Initialize(() => taken++, null);
        yes.onClick.AddListener(dialog.Accept);

        // Each tap takes about 0.14 s with the frames that Post adds, so the four end within about
        // 0.6 s of the dialog's start. Even with holdSec 0 they must not count.
        for (int tap = 0; tap < 4; tap++)
            Press(0.1f);
        Assert.Equal(0, taken);

        Wait(1);
        Press(0.1f);
        Assert.Equal(holdSec > 0 ? 0 : 1, taken);

        // With holdSec 0 the action has already run, and must not run again. With 3, this is the
        // first press that lasts long enough.
        Press(holdSec + 0.2f);
        Assert.Equal(1, taken);
    }

    [Fact]
    public void Sliding_off_the_button_cancels_a_destructive_action()
    {
        int taken = 0;
        UIButton yes = Button();
        DestructiveDialog dialog = yes.Transform.Parent!.GameObject.AddComponent<DestructiveDialog>();
        (dialog.acceptButton, dialog.holdSec) = (yes, 3);
        dialog.Initialize(() => taken++, null);
        Wait(1.5f);
        Post(InputKind.Down);
        Wait(1);
        // 300 is beyond the button's half height of 200. Back on the button, the finger rests for
        // 4 s, longer than the hold of 3 s, and still nothing may happen.
        foreach (float away in (ReadOnlySpan<float>)[300, 0])
        {
            Post(InputKind.Move, away);
            Wait(4);
        }
        Post(InputKind.Up);
        Assert.Equal(0, taken);
    }

    private UIButton Button()
    {
        var made = new GameObject("Yes", isRect: true);
        made.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        made.RectTransform!.SizeDelta = new Vector2(400, 400);
        made.AddComponent<Fill>();
        return made.AddComponent<UIButton>();
    }

    private static void Press(float seconds)
    {
        Post(InputKind.Down);
        Wait(seconds);
        Post(InputKind.Up);
    }

    private static void Post(InputKind kind, float away = 0)
    {
        InputState.Post(new InputEvent(kind, Finger with { Y = Finger.Y + away }));
        Wait(0.02f);
    }

    private static void Wait(float seconds)
    {
        for (float passed = 0; passed < seconds; passed += 0.02f)
        {
            InputState.BeginFrame();
            FrameLoop.Run(0.02f);
        }
    }
}
