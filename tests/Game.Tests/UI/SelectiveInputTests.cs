/*
 * Checks that SelectiveInputModule limits clicks to objects with an enabled SelectiveInputTarget
 * while its selective mode is on. Two buttons lie on top of each other, and simulated clicks go
 * through the real input path; the list heard records who reacted and in which order.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class SelectiveInputTests : IDisposable
{
    private readonly Canvas canvas;
    private readonly SelectiveInputModule module;
    private readonly List<string> heard = [];

    public SelectiveInputTests()
    {
        Camera.ScreenSize = new Vector2Int(1080, 1920);
        Pointer.Start();
        canvas = new GameObject("Canvas", isRect: true).AddComponent<Canvas>();
        canvas.Camera = new GameObject("Camera").AddComponent<Camera>();
        module = new GameObject("Module").AddComponent<SelectiveInputModule>();
    }

    public void Dispose()
    {
        Scenes.Clear();
        // The filter is static. It must be gone with the module, or it would block clicks in later
        // tests.
        Assert.Null(Pointer.HitFilter);
    }

    [Fact]
    public void In_selective_mode_only_marked_objects_can_be_clicked_and_their_action_runs_once()
    {
        UIButton meant = Button("meant");
        // Added later with the same size and position, so it covers the first button and gets
        // normal clicks.
        Button("in front");
        SelectiveInputTarget target = meant.GameObject.AddComponent<SelectiveInputTarget>();
        target.onClick.AddListener(() => heard.Add("target"));
        // Unlike the listener above, this action is used up by one click, so the second click
        // gives only "meant" and "target".
        target.SetOnClick(() => heard.Add("action"));

        Click();
        Assert.Equal(["in front"], heard);
        heard.Clear();
        module.isSelectiveMode = true;
        Click();
        Assert.Equal(["meant", "target", "action"], heard);
        heard.Clear();
        Click();
        Assert.Equal(["meant", "target"], heard);

        heard.Clear();
        // With its only target disabled, selective mode leaves nothing to click.
        target.Enabled = false;
        Click();
        module.isSelectiveMode = false;
        // An inactive module blocks clicks even outside selective mode. The empty list covers this
        // click and the one before.
        module.active = false;
        Click();
        Assert.Empty(heard);
        module.active = true;
        Click();
        Assert.Equal(["in front"], heard);
    }

    private UIButton Button(string name)
    {
        var made = new GameObject(name, isRect: true);
        made.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        // The square surrounds the middle of the screen, (540, 960), where Click points.
        made.RectTransform!.SizeDelta = new Vector2(400, 400);
        made.AddComponent<Fill>();
        UIButton button = made.AddComponent<UIButton>();
        button.onClick.AddListener(() => heard.Add(name));
        return button;
    }

    private static void Click()
    {
        // Wait a moment: controls ignore clicks right after they have appeared.
        for (int frame = 0; frame < 5; frame++)
        {
            InputState.BeginFrame();
            FrameLoop.Run(0.1f);
        }
        // Press and release get a frame each, and each event is posted before its frame begins.
        foreach (InputKind kind in (InputKind[])[InputKind.Down, InputKind.Up])
        {
            InputState.Post(new InputEvent(kind, new Vector2(540, 960)));
            InputState.BeginFrame();
            FrameLoop.Run(0.01f);
        }
    }
}
