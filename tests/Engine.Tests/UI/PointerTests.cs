/*
 * Feeds mouse, touch, wheel and key events through whole frames and checks which objects hear them
 * and how lists scroll. Post puts an event into InputState, begins an input frame and runs the
 * frame loop once; Click and Drag are built from it, and Wait lets frames pass without new events.
 * Ears write the calls they get into the shared list heard, which the tests compare as text.
 * Pointer and InputState are static, so Dispose resets what tests changed and ends a held press
 * before it clears the scenes.
 */
using System.Numerics;
using Lantern;

namespace Merrowdale.Tests.UI;

/// <summary>The camera has 108 x 192 pixels, the canvas 1080 x 1920 units: (x, y) on the screen is (10x, 10y) on the canvas.</summary>
public sealed class PointerTests : IDisposable
{
    private readonly List<string> heard = [];
    private readonly Canvas canvas;
    private readonly Camera camera;

    public PointerTests()
    {
        // The scale of 10 canvas units to a pixel depends on this size, so it is set before the
        // canvas gets its first frame.
        Camera.ScreenSize = new Vector2Int(108, 192);
        Pointer.Start();
        camera = new GameObject("Camera").AddComponent<Camera>();
        camera.Size = 5;
        canvas = new GameObject("Canvas", isRect: true).AddComponent<Canvas>();
        canvas.Camera = camera;
        FrameLoop.Run(0.01f);
    }

    public void Dispose()
    {
        (Pointer.HitFilter, Pointer.IsDragEnabled, Pointer.Ground) = (null, true, null);
        Pointer.HoldBack(0);
        // A release outside the screen ends a press that a test left held, without a click on
        // anything.
        Post(InputKind.Up, -50, -50);
        Scenes.Clear();
    }

    [Fact]
    public void A_click_hits_the_frontmost_object_and_the_interface_before_the_world()
    {
        // In pixels, low reaches from 10 to 50 and high from 20 to 40: both lie under (30, 30),
        // only low under (15, 30). The crate is wide enough to lie behind all points tested here.
        Ears low = Button("low", 300, 300, 400), high = Button("high", 300, 300, 200);
        var crate = new GameObject("crate");
        crate.AddComponent<BoxCollider>().size = new Vector2(50, 50);
        crate.AddComponent<Ears>().Heard = heard;

        Assert.Equal("high", HitAt(30, 30));
        Assert.Equal("low", HitAt(15, 30));
        Assert.Equal("crate", HitAt(80, 80));
        high.GetComponent<Graphic>()!.HitTarget = false;
        Assert.Equal("low", HitAt(30, 30));

        high.GetComponent<Graphic>()!.HitTarget = true;
        // An object scaled to nothing can't be hit. High stays that way, so from here on only low
        // stands before the crate.
        high.Transform.LocalScale = crate.Transform.LocalScale = Vector3.Zero;
        Assert.Equal("low", HitAt(30, 30));
        Assert.Null(HitAt(80, 80));
        crate.Transform.LocalScale = Vector3.One;

        CanvasGroup group = low.GameObject.AddComponent<CanvasGroup>();
        Assert.Equal("low", HitAt(30, 30));
        // An invisible group lets the pointer through, as does one that doesn't block hits.
        group.Alpha = 0;
        Assert.Equal("crate", HitAt(30, 30));
        (group.Alpha, group.BlocksHits) = (1, false);
        Assert.Equal("crate", HitAt(30, 30));
        group.BlocksHits = true;
        canvas.GameObject.AddComponent<Raycaster>().Enabled = false;
        Assert.Equal("crate", HitAt(30, 30));
        camera.GameObject.AddComponent<Raycaster>().Enabled = false;
        Assert.Null(HitAt(30, 30));
    }

    [Fact]
    public void With_a_hit_filter_a_click_reaches_an_object_behind_others()
    {
        Ears low = Button("low", 300, 300, 400);
        Button("high", 300, 300, 200);
        Pointer.HitFilter = hit => hit.GameObject == low.GameObject;
        Click(30, 30);
        Assert.Equal(["low down", "low up", "low click 1"], heard);
        heard.Clear();
        Click(80, 80);
        Assert.Empty(heard);
    }

    /// <summary>
    /// The pointer is pressed on a button inside a list, and moves along the points of <paramref name="way"/> before it is released.
    /// <paramref name="listGoes"/> is the direction in which the list can be dragged; empty if it can't.
    /// </summary>
    [Theory]
    [InlineData("", "50,50", "button up, button click 1")]
    [InlineData("", "60,60", "button up, button click 1")]
    [InlineData("", "90,50", "button lost")]
    [InlineData("", "90,50 50,50", "button lost")]
    [InlineData("across", "55,50 50,50", "button lost, list begin, list drag, list drag, list end")]
    [InlineData("across", "50,60 50,50", "button up, button click 1")]
    [InlineData("down", "55,50 50,50", "button up, button click 1")]
    [InlineData("down", "51,90", "button lost, list begin, list drag, list end")]
    public void A_press_belongs_to_its_button_until_the_pointer_leaves_or_a_drag_starts(string listGoes, string way,
        string expected)
    {
        Ears button = Button("button", 500, 500, 300), list = Button("list", 500, 500, 1000);
        button.IsFixed = true;
        button.Transform.SetParent(list.Transform);
        (list.IsFixed, list.Goes) = (listGoes == "", listGoes == "across" ? Vector2.UnitX : Vector2.UnitY);
        // After half a second, a button that has just appeared takes presses.
        Wait(0.5f);
        Post(InputKind.Down, 50, 50);
        Assert.Equal(["button down"], heard);
        heard.Clear();
        foreach (string place in way.Split(' '))
            Post(InputKind.Move, float.Parse(place.Split(',')[0]), float.Parse(place.Split(',')[1]));
        Post(InputKind.Up, InputState.Position.X, InputState.Position.Y);
        Assert.Equal(expected, string.Join(", ", heard));
    }

    /// <summary>A press on a button inside a list moves by 2 pixels (20 canvas units) before it is released.</summary>
    [Theory]
    [InlineData(false, false, "button lost, list begin, list drag, list end")]
    [InlineData(true, false, "button up, button click 1")]
    [InlineData(true, true, "button lost")]
    public void A_finger_may_roll_during_a_tap_but_a_cancelled_touch_clicks_nothing(bool isTouch, bool isCancelled, string expected)
    {
        Ears button = Button("button", 500, 500, 300), list = Button("list", 500, 500, 1000);
        button.IsFixed = true;
        button.Transform.SetParent(list.Transform);
        Wait(0.5f);
        foreach (InputKind kind in (ReadOnlySpan<InputKind>)[InputKind.Down, InputKind.Move, InputKind.Up])
        {
            InputState.Post(new InputEvent(kind, new Vector2(kind == InputKind.Down ? 50 : 52, 50), IsTouch: isTouch,
                IsCancelled: isCancelled && kind == InputKind.Up));
            InputState.BeginFrame();
            FrameLoop.Run(0.01f);
        }
        Assert.Equal("button down, " + expected, string.Join(", ", heard));
    }

    [Theory]
    [InlineData("switched off")]
    [InlineData("covered")]
    [InlineData("nothing is heard")]
    [InlineData("put away")]
    public void A_held_press_is_cancelled_when_the_button_is_hidden_covered_or_loses_the_input(string what)
    {
        // The cover is made later, so it lies in front of the button once it is switched on.
        Ears button = Button("button", 500, 500, 300), cover = Button("cover", 500, 500, 300);
        button.IsFixed = true;
        cover.GameObject.SetActive(false);
        Wait(0.5f);
        Post(InputKind.Down, 50, 50);
        switch (what)
        {
            case "switched off": button.GameObject.SetActive(false); break;
            case "covered": cover.GameObject.SetActive(true); break;
            case "nothing is heard": Pointer.IsEnabled = false; break;
            case "put away": Pointer.LetGo(); break;
        }
        Wait(0.1f);
        // The input is on again before the pointer moves and is released on the button: even so,
        // the lost press must not come back as a click.
        Pointer.IsEnabled = true;
        Post(InputKind.Move, 60, 60);
        Post(InputKind.Up, 50, 50);
        Assert.Equal(["button down", "button lost"], heard);
    }

    [Fact]
    public void A_button_that_shrinks_when_pressed_keeps_a_press_at_its_edge()
    {
        Ears button = Button("button", 500, 500, 300);
        button.IsFixed = true;
        Wait(0.5f);
        // The button reaches from 35 to 65. At 0.9 of its size it ends at 63.5, so the pointer at
        // 64 is then outside.
        Post(InputKind.Down, 64, 50);
        button.Transform.ExtraScale = 0.9f;
        Wait(0.1f);
        Post(InputKind.Up, 64, 50);
        Assert.Equal("button click 1", heard[^1]);
    }

    /// <summary>
    /// The first of two quick taps uncovers or changes a button. The second one was not meant for it and must not press it.
    /// </summary>
    [Theory]
    [InlineData("closes", 0.1f, 0, "")]
    [InlineData("closes", 0.5f, 0, "low click")]
    [InlineData("closes", 0.1f, 10, "low click")]
    [InlineData("opens", 0.1f, 0, "")]
    [InlineData("changes", 0.1f, 0, "")]
    [InlineData("changes", 0.5f, 0, "high click")]
    [InlineData("stays", 0.1f, 0, "high click")]
    [InlineData("says its last word", 0.5f, 0, "")]
    [InlineData("says its last word", 0.5f, 10, "high click")]
    public void A_button_that_has_just_appeared_ignores_presses(string what, float secondsLater, float movedBy, string second)
    {
        // The three buttons share a centre. In pixels they reach from 10 to 50, 20 to 40 and 25 to
        // 35, so the first tap lands on high while other is still switched off.
        Button("low", 300, 300, 400);
        Ears high = Button("high", 300, 300, 200);
        Ears other = Button("other", 300, 300, 100);
        other.GameObject.SetActive(false);
        Wait(0.5f);
        Click(30, 30);
        heard.Clear();
        switch (what)
        {
            case "closes": high.GameObject.SetActive(false); break;
            case "opens": other.GameObject.SetActive(true); break;
            case "changes": high.Meaning++; break;
            // Holds presses back for 1 second, which is not yet over after 0.5, though a press 10
            // pixels away is taken.
            case "says its last word": Pointer.HoldBack(1); break;
        }
        Wait(secondsLater);
        Click(30 + movedBy, 30);
        // The space and the click count are cut off, so the count doesn't matter. No entry means
        // that the press was ignored.
        Assert.Equal(second, heard.LastOrDefault()?[..^2] ?? "");
    }

    [Fact]
    public void A_drag_that_starts_on_an_object_moves_the_ground_but_one_on_a_button_does_not()
    {
        Ears button = Button("button", 500, 500, 300), ground = new GameObject("ground").AddComponent<Ears>(),
            bear = new GameObject("bear").AddComponent<Ears>();
        bear.GameObject.AddComponent<BoxCollider>().size = new Vector2(100, 100);
        (ground.Heard, bear.Heard, button.IsFixed, bear.IsFixed) = (heard, heard, true, true);
        // The ground has no collider and is reached only through Pointer.Ground. It gets a drag
        // that the bear doesn't take, but none that starts on the button.
        Pointer.Ground = ground;
        Assert.Equal("button down, button lost", Heard());
        button.GameObject.SetActive(false);
        Wait(0.5f);
        Assert.Equal("bear down, bear lost, ground begin, ground drag, ground end", Heard());
        bear.IsFixed = false;
        Assert.Equal("bear down, bear lost, bear begin, bear drag, bear end", Heard());
        // The roof keeps presses from the bear behind it but has no handlers of its own, so a drag
        // still reaches the ground and a click reaches nobody.
        GameObject roof = Area("roof", 500, 500, 300);
        roof.AddComponent<Roof>();
        Wait(0.5f);
        Assert.Equal("ground begin, ground drag, ground end", Heard());
        heard.Clear();
        Click(50, 50);
        Assert.Empty(heard);
        roof.SetActive(false);
        Wait(0.5f);
        // No drag can start now, and the pointer is still on the bear when it is released, so the
        // press ends as a click.
        Pointer.IsDragEnabled = false;
        Assert.Equal("bear down, bear up, bear click 1", Heard());

        string Heard()
        {
            heard.Clear();
            Drag(from: 50, to: 80);
            return string.Join(", ", heard);
        }
    }

    /// <summary>
    /// A list's speed after a drag depends neither on the screen nor on the mouse. Between two of its reports, a fast screen shows several
    /// frames, and a slow one gets several reports in each frame.
    /// </summary>
    [Theory]
    [InlineData(60, 125, 0, 300)]
    [InlineData(60, 1000, 0, 300)]
    [InlineData(144, 125, 0, 300)]
    [InlineData(240, 125, 0, 300)]
    [InlineData(360, 125, 0, 300)]
    [InlineData(360, 60, 0, 300)]
    [InlineData(360, 1000, 0, 300)]
    [InlineData(60, 125, 0.5f, 0)]
    [InlineData(360, 125, 0.5f, 0)]
    public void A_list_glides_on_as_fast_as_the_hand_was_when_it_let_go(int framesPerSec, int reportsPerSec, float heldStillSec,
        float expected)
    {
        ScrollView list = List();
        Post(InputKind.Down, 50, 20);
        for (int frame = 1, report = 1; frame <= framesPerSec / 5; frame++)
        {
            // Report n is due at n / reportsPerSec seconds. Both sides are multiplied out to
            // compare whole numbers: at 360 frames and 125 reports, the first report comes in
            // frame 3 (360 <= 375); at 60 and 1000, frame 1 gets 16.
            for (; report * framesPerSec <= frame * reportsPerSec; report++)
                InputState.Post(new InputEvent(InputKind.Move, new Vector2(50, 20 + 30f * report / reportsPerSec)));
            InputState.BeginFrame();
            FrameLoop.Run(1f / framesPerSec);
        }
        Wait(heldStillSec);
        // After 0.2 seconds at 30 pixels per second the hand is at 26. That speed is 300 canvas
        // units per second.
        Post(InputKind.Up, 50, 26);
        Assert.Equal(expected, list.Velocity.Y, 60f);
        Post(InputKind.Down, 50, 26);
        Assert.Equal(0, list.Velocity.Y);
    }

    [Fact]
    public void A_list_keeps_the_spot_under_the_finger_past_its_end_and_swings_there_when_it_is_flung()
    {
        ScrollView list = List();
        Post(InputKind.Down, 50, 50);
        Post(InputKind.Move, 50, 30);
        Post(InputKind.Move, 50, 10);
        // The finger is 40 pixels, or 400 units, below its start, but beyond the end the list
        // follows by at most half of that.
        Assert.InRange(list.Offset.Y, -200, -100);
        Post(InputKind.Move, 50, 50);
        Assert.Equal(0, list.Offset.Y, 0.1f);
        Wait(0.5f);
        Post(InputKind.Up, 50, 50);
        (list.Offset, list.Velocity) = (new Vector2(0, 100), new Vector2(0, -2000));
        // The list is thrown from 100 towards its start at 0. It has to overshoot by 20 to 80
        // units and rest exactly at 0 within 1 second.
        float farthest = 0;
        for (int frame = 0; frame < 100; frame++)
        {
            FrameLoop.Run(0.01f);
            farthest = Math.Min(farthest, list.Offset.Y);
        }
        Assert.InRange(farthest, -80, -20);
        Assert.Equal(0, list.Offset.Y);
    }

    [Fact]
    public void The_wheel_brings_a_list_as_far_as_it_was_turned_and_no_farther_than_its_end()
    {
        ScrollView list = List();
        Turn(-1);
        Turn(-2);
        float begun = list.Offset.Y;
        Wait(1);
        // One step of the wheel is worth 130 units, and turns add up: 3 * 130 = 390.
        Assert.Equal(390, list.Offset.Y, 1f);
        Assert.InRange(begun, 1, 200);
        Turn(-100);
        Wait(1);
        // Another 13000 units would pass the end at 9000 - 900 = 8100. The excess is forgotten, as
        // the next step back counts in full: 8100 - 130 = 7970.
        Assert.Equal(8100, list.Offset.Y, 1f);
        Turn(1);
        Wait(1);
        Assert.Equal(7970, list.Offset.Y, 1f);

        static void Turn(float by)
        {
            InputState.Post(new InputEvent(InputKind.Wheel, new Vector2(50, 50), Wheel: new Vector2(0, by)));
            InputState.BeginFrame();
            FrameLoop.Run(0.01f);
        }
    }

    /// <summary>
    /// A trembling hand slides during a click, here by some canvas units up a list. Nobody should pay for a short drag, so what costs
    /// something gives way sooner, and an empty part of the list at once.
    /// </summary>
    [Theory]
    [InlineData("button", 30, true)]
    [InlineData("button", 34, false)]
    [InlineData("costly button", 22, true)]
    [InlineData("costly button", 26, false)]
    [InlineData("list", 16, false)]
    public void A_mouse_may_slide_during_a_click_before_it_scrolls(string on, float slide, bool isClick)
    {
        ScrollView list = List();
        if (on != "list")
        {
            Ears button = Button("button", 500, 500, 300);
            button.IsFixed = true;
            button.Transform.SetParent(list.Transform);
            if (on == "costly button")
                button.GameObject.AddComponent<Price>();
        }
        Wait(0.5f);
        Post(InputKind.Down, 50, 50);
        // Divided by 10, canvas units become pixels. At a slide of 34, the first move of 31 units
        // starts the scrolling and only the 3 units after it shift the content; at 30, neither
        // move does.
        Post(InputKind.Move, 50, 50 + (slide - 3) / 10);
        Post(InputKind.Move, 50, 50 + slide / 10);
        // The content doesn't jump by the whole slide.
        Assert.Equal(isClick ? 0 : 3, list.Offset.Y, 0.1f);
        Post(InputKind.Up, 50, 50 + slide / 10);
        Assert.Equal(isClick, heard.Contains("button click 1"));
    }

    /// <summary>
    /// The list opens under a resting pointer, or the pointer has never been in the window: then the keys scroll what is in the middle.
    /// </summary>
    [Theory]
    [InlineData(Key.Down, false, 130)]
    [InlineData(Key.PageDown, false, 720)]
    [InlineData(Key.Right, false, 0)]
    [InlineData(Key.Right, true, 130)]
    [InlineData(Key.Down, true, 130)]
    public void Arrow_and_page_keys_scroll_a_list_as_the_wheel_does(Key key, bool isAcross, float expected)
    {
        // (20, 20) lies on the list, which is made only after the pointer has come to rest. The
        // second place is far outside the window.
        foreach (Vector2 pointer in (ReadOnlySpan<Vector2>)[new(20, 20), new(-100_000)])
        {
            Post(InputKind.Move, pointer.X, pointer.Y);
            ScrollView list = List();
            (list.horizontal, list.vertical, list.content!.SizeDelta) = (isAcross, !isAcross, new Vector2(9000));
            Wait(0.1f);
            InputState.Post(new InputEvent(InputKind.Key, default, Key: key));
            Wait(1);
            // 130 units are one step of the wheel, and 720 are 0.8 of the visible 900. Across, the
            // offset goes in the negative direction.
            Assert.Equal(isAcross ? new Vector2(-expected, 0) : new Vector2(0, expected), list.Offset);
            // Otherwise the list of the first round would still be there in the second and could
            // take the key.
            GameObject.Destroy(list.GameObject);
        }
    }

    [Fact]
    public void Held_keys_scroll_evenly_however_fast_the_system_repeats_them_and_not_while_the_player_types()
    {
        ScrollView list = List();
        // If each repeat scrolled by a step of 130, the two rates would end at 1300 and 6500. They
        // may differ by hardly more than one step.
        Assert.Equal(Held(repeatsPerSec: 10), Held(repeatsPerSec: 50), 140f);
        TextField field = Button("field", 50, 50, 50).GameObject.AddComponent<TextField>();
        field.Begin();
        Assert.Equal(0, Held(repeatsPerSec: 50));

        float Held(int repeatsPerSec)
        {
            list.ScrollToStart();
            for (int frame = 0; frame < 100; frame++)
            {
                // At a rate of 10, a key comes in every 10th frame, and only the first is a fresh
                // press. A rate above 100 would make the divisor 0.
                if (frame % (100 / repeatsPerSec) == 0)
                    InputState.Post(new InputEvent(InputKind.Key, default, Key: Key.Down, IsRepeat: frame > 0));
                InputState.BeginFrame();
                FrameLoop.Run(0.01f);
            }
            return list.Offset.Y;
        }
    }

    /// <summary>
    /// The list is 900 units high and its content 9000, so the offset goes from 0 to 8100. In
    /// pixels it reaches from 5 to 95 across and from 15 to 105 up.
    /// </summary>
    private ScrollView List()
    {
        ScrollView list = Area("list", 500, 600, 900).AddComponent<ScrollView>();
        var content = new GameObject("Content", isRect: true);
        content.Transform.SetParent(list.Transform, keepWorldPosition: false);
        list.content = content.RectTransform!;
        list.content.Set(new Vector2(0, 1), new Vector2(0, 1), new Vector2(0, 1), Vector2.Zero, new Vector2(900, 9000));
        return list;
    }

    private static string? HitAt(float x, float y) => Pointer.HitAt(new Vector2(x, y), out _)?.GameObject.Name;

    /// <summary>
    /// Time passes in frames of 0.05 seconds, so that whatever moves or waits advances step by
    /// step. For 0 seconds no frame is run.
    /// </summary>
    private static void Wait(float seconds)
    {
        for (float waited = 0; waited < seconds; waited += 0.05f)
        {
            InputState.BeginFrame();
            FrameLoop.Run(0.05f);
        }
    }

    private static void Click(float x, float y)
    {
        Post(InputKind.Down, x, y);
        Post(InputKind.Up, x, y);
    }

    private static void Drag(float from, float to)
    {
        Post(InputKind.Down, from, 50);
        Post(InputKind.Move, to, 50);
        Post(InputKind.Up, to, 50);
    }

    /// <summary>
    /// Each event gets a frame of its own. Tests that need several events in one frame post them
    /// themselves.
    /// </summary>
    private static void Post(InputKind kind, float x, float y)
    {
        InputState.Post(new InputEvent(kind, new Vector2(x, y)));
        InputState.BeginFrame();
        FrameLoop.Run(0.01f);
    }

    private Ears Button(string name, float x, float y, float size)
    {
        Ears ears = Area(name, x, y, size).AddComponent<Ears>();
        ears.Heard = heard;
        return ears;
    }

    /// <summary>
    /// Anchors at the lower left corner of the canvas and a pivot in the middle make x and y the
    /// centre of the area. Fill is the Graphic that the pointer hits.
    /// </summary>
    private GameObject Area(string name, float x, float y, float size)
    {
        var area = new GameObject(name, isRect: true);
        area.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        area.RectTransform!.Set(Vector2.Zero, Vector2.Zero, new Vector2(0.5f), new Vector2(x, y), new Vector2(size));
        area.AddComponent<Fill>();
        return area;
    }

    /// <summary>
    /// Marks its button as something that costs, which gives way to scrolling after a shorter
    /// slide.
    /// </summary>
    private sealed class Price : Component, ICostly;

    private sealed class Roof : Component, IHidesWorld;

    /// <summary>
    /// Writes down the pointer calls it gets, with its object's name, and decides by Follows
    /// whether it takes a drag. Button replaces Heard with the list of the test; an object made
    /// without Button has to be given it.
    /// </summary>
    private sealed class Ears : Component, IPointerDown, IPointerUp, IPointerClick, IBeginDrag, IDrag, IEndDrag, IChangingMeaning
    {
        public List<string> Heard = [];

        /// <summary>
        /// Whether the object can't be dragged at all. If it can be dragged along one axis only, <see cref="Goes"/> has a 0 for the other
        /// one.
        /// </summary>
        public bool IsFixed;
        public Vector2 Goes = Vector2.One;

        public int Meaning { get; set; }

        /// <summary>
        /// A part along an allowed axis is enough: (1, 40) times (0, 1) is (0, 40), so the object
        /// follows.
        /// </summary>
        public bool Follows(Vector2 way) => !IsFixed && way * Goes != Vector2.Zero;

        public void OnPointerDown(PointerEvent e) => Heard.Add(Name + " down");

        public void OnPointerUp(PointerEvent e) => Heard.Add(Name + (e.IsLost ? " lost" : " up"));

        public void OnPointerClick(PointerEvent e) => Heard.Add($"{Name} click {e.ClickCount}");

        public void OnBeginDrag(PointerEvent e) => Heard.Add(Name + " begin");

        public void OnDrag(PointerEvent e) => Heard.Add(Name + " drag");

        public void OnEndDrag(PointerEvent e) => Heard.Add(Name + " end");
    }
}
