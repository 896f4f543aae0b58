/*
 * Drives the garden camera with posted input events and checks where it comes to rest. BeforeHouse
 * sets up a camera, a house of a given height and the views that connect them; ScrollSteadily
 * drags, and Wait runs the frames in which events take effect. Events are only queued by Post, so
 * a Wait has to follow before the position is read. Input and scene objects are shared between
 * tests, so the scrolling tests release the pointer and clear the scene at the end.
 */
using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;
using Tolvane.UI;
using CameraSubView = Tolvane.Merrowdale.View.CameraSubView;

namespace Merrowdale.Tests.UI;

public class CameraTests
{
    /// <summary>The screen shows the world from y = -5 to y = 5.</summary>
    [Theory]
    [InlineData(-4, 4, false)]
    [InlineData(4, 6, true)]
    [InlineData(-6, -4, true)]
    [InlineData(-6, 6, false)]
    [InlineData(6, 8, false)]
    [InlineData(-8, -6, false)]
    public void An_object_is_partly_visible_if_exactly_one_screen_edge_cuts_it(float bottom, float top, bool isPartly)
    {
        GardenCameraControl eye = new GameObject("Eye").AddComponent<GardenCameraControl>();
        eye.locScreenTop = At(eye, 5);
        eye.locScreenBot = At(eye, -5);
        // A box from 4 to 6 is cut by the edge at 5 only. One from -6 to 6 is cut by both edges
        // and one from 6 to 8 by neither, and neither of these counts as partly visible.
        Assert.Equal(isPartly, eye.IsPartiallyVisible(Rect.FromMinMax(new(-1, bottom), new(1, top))));
        GameObject.Destroy(eye.GameObject);
    }

    /// <summary>A rule may move the camera's start position up, but the player must still be able to scroll down to the lounge.</summary>
    [Fact]
    public void The_player_can_scroll_down_to_the_lounge_from_any_start_position()
    {
        GameContent.Open(GameContent.FindFolder());
        GardenView garden = GameObject.Instantiate(Templates.Load<GardenView>("garden/garden")!);
        // Raises only the start mark; the lower limit must stay below zero, where the lounge is.
        garden.locBotStart!.Position += new Vector3(0, 30, 0);
        Assert.True(garden.locBot!.Position.Y < 0);
        GameObject.Destroy(garden.GameObject);
    }

    /// <summary>Touchpads send very small steps, which have to add up.</summary>
    [Theory]
    [InlineData(1, 1, 0, 1)]
    [InlineData(-1, 1, 0, -1)]
    [InlineData(1, 5, 0.7f, 5)]
    [InlineData(-1, 5, 0.02f, -5)]
    [InlineData(0.1f, 20, 0.02f, 2)]
    [InlineData(0.05f, 1, 0, 1)]
    [InlineData(-1, 30, 0.02f, -9.542f)] // stops at the lower end of the tower
    public void Each_notch_of_the_mouse_wheel_scrolls_by_one_floor(float step, int times, float secBetween, float floors)
    {
        GardenCameraControl eye = BeforeHouse(60);
        // Lets the camera settle at its start position, so that the later difference comes from
        // the input alone.
        Wait(1);
        float before = eye.ScrollPosition;
        for (int i = 0; i < times; i++)
        {
            InputState.Post(new InputEvent(InputKind.Wheel, default, Wheel: new Vector2(0, step)));
            // Even with zero seconds this runs one frame, so each step arrives in a frame of its
            // own. Twenty steps of 0.1 add up to two floors, while a single step of 0.05 still
            // scrolls one.
            Wait(secBetween);
        }
        Wait(1);
        Assert.Equal(floors, (eye.ScrollPosition - before) / GardenPlaces.FloorHeight, 0.01f);
        Scenes.Clear();
    }

    [Theory]
    [InlineData(Key.Up, 1)]
    [InlineData(Key.PageUp, 4)]
    [InlineData(Key.PageDown, -4)]
    public void A_page_key_scrolls_by_all_floors_that_can_be_seen_and_an_arrow_key_by_one(Key key, int floors)
    {
        GardenCameraControl eye = BeforeHouse(60);
        Wait(1);
        float before = eye.ScrollPosition;
        InputState.Post(new InputEvent(InputKind.Key, default, Key: key));
        Wait(1);
        // Dividing by the floor height turns the distance into floors, which may be negative.
        Assert.Equal(floors, (eye.ScrollPosition - before) / GardenPlaces.FloorHeight, 0.01f);
        Scenes.Clear();
    }

    /// <summary>
    /// The arguments: the drag's speed in world units per second, and the fraction of the last frame after which the button is released.
    /// </summary>
    [Theory]
    [InlineData(3, 0.1f)]
    [InlineData(-6, 0.9f)]
    [InlineData(12, 0.5f)]
    public void A_flicked_garden_keeps_its_speed_and_stops_at_a_floor(float speed, float lastPart)
    {
        GardenCameraControl eye = BeforeHouse(60);
        Wait(1);
        ScrollSteadily(speed, frames: 8);
        // The button is released within a frame, after only a part of its path. At speed 3 and a
        // part of 0.1 that is 0.006 units instead of 0.06. A speed taken from this short last move
        // alone would be far too low.
        var hand = new Vector2(500, InputState.Position.Y - speed * 0.02f * lastPart / UnitsPerPixel);
        InputState.Post(new InputEvent(InputKind.Move, hand));
        InputState.Post(new InputEvent(InputKind.Up, hand));
        float before = eye.ScrollPosition, first = 0;
        for (int frame = 0; frame < 150; frame++)
        {
            float last = eye.ScrollPosition;
            Wait(0);
            // The sign makes steps in the direction of the flick positive, so one range serves
            // both directions.
            float step = (eye.ScrollPosition - last) * MathF.Sign(speed);
            // The glide may neither run backwards nor get more than a fifth faster than the drag
            // was.
            Assert.InRange(step, -0.001f, MathF.Abs(speed) * 0.02f * 1.2f);
            first = frame == 0 ? step : first;
        }
        Assert.Equal(MathF.Abs(speed) * 0.02f, first, 0.02f);
        // The glide covers about half the speed in units, 6 for a speed of 12. Half a floor of
        // tolerance is needed because it ends at a floor.
        Assert.Equal(speed / 2, eye.ScrollPosition - before, GardenPlaces.FloorHeight / 2 + 0.01f);
        // ScrollPosition - 4 is the height of the mark for the large buttons, which has to rest on
        // a beam. IEEERemainder gives the signed distance to the nearest multiple, so a stop just
        // below a floor also comes out near zero.
        Assert.Equal(0, MathF.IEEERemainder(eye.ScrollPosition - 4 - GardenPlaces.Beam, GardenPlaces.FloorHeight), 0.01f);
        Scenes.Clear();
    }

    /// <summary>The tower glides on for several floors, and the wheel is turned meanwhile.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void The_wheel_scrolls_a_gliding_tower_its_own_way_by_a_floor_at_most(int notch)
    {
        GardenCameraControl eye = BeforeHouse(60);
        Wait(1);
        // The tower moves up at 16 units per second, so a notch of -1 works against the glide and
        // a notch of 1 along with it.
        ScrollSteadily(16, frames: 8);
        InputState.Post(new InputEvent(InputKind.Up, InputState.Position));
        Wait(0.1f);
        float before = eye.ScrollPosition;
        InputState.Post(new InputEvent(InputKind.Wheel, default, Wheel: new Vector2(0, notch)));
        for (int frame = 0; frame < 50; frame++)
        {
            Wait(0);
            // Multiplied by the notch, movement in the wheel's direction is positive. Zero as the
            // lower limit forbids even one more frame of gliding the other way.
            Assert.InRange((eye.ScrollPosition - before) * notch, 0, GardenPlaces.FloorHeight + 0.01f);
        }
        // Without this, a tower that simply stood still would pass.
        Assert.NotEqual(before, eye.ScrollPosition);
        Scenes.Clear();
    }

    [Fact]
    public void A_tower_pulled_past_its_end_and_back_is_again_where_the_finger_took_it()
    {
        GardenCameraControl eye = BeforeHouse(60);
        Wait(1);
        float before = eye.ScrollPosition;
        // A hundred frames at this speed ask for 40 units, more than there are below the start
        // position.
        ScrollSteadily(-20, frames: 100);
        // The lower end is at -1 and the screen reaches 5 below its middle, so the camera stops at
        // 4.
        Assert.Equal(-1 + 5, eye.ScrollPosition, 0.01f);
        ScrollSteadily(20, frames: 100);
        // The same 40 units back lead to the start only if the part of the drag beyond the end is
        // counted too.
        Assert.Equal(before, eye.ScrollPosition, 0.05f);
        InputState.Post(new InputEvent(InputKind.Up, InputState.Position));
        Wait(1);
        Scenes.Clear();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)]
    public void A_drag_goes_on_from_where_the_game_has_scrolled_meanwhile(float sec)
    {
        GardenCameraControl eye = BeforeHouse(60);
        Wait(1);
        ScrollSteadily(2, frames: 10);
        // The target lies 10 units above the present position, and the button stays held while the
        // camera goes there.
        float before = eye.ScrollPosition + 10;
        eye.ScrollTo(before, tweenTime: sec);
        Wait(1);
        ScrollSteadily(2, frames: 10);
        // Ten frames at 2 units per second add 0.4 to the new position. A drag that still counted
        // from its first press would jump back.
        Assert.Equal(before + 2 * 10 * 0.02f, eye.ScrollPosition, 0.05f);
        InputState.Post(new InputEvent(InputKind.Up, InputState.Position));
        Wait(1);
        Scenes.Clear();
    }

    /// <summary>
    /// A house that fits on the screen doesn't scroll. If the camera glided, each press would stop it instead of reaching a button.
    /// </summary>
    [Fact]
    public void A_house_that_fits_on_the_screen_does_not_scroll_or_block_clicks()
    {
        // The house is 9 units high and the camera shows 10.
        GardenCameraControl eye = BeforeHouse(9);
        Wait(1);
        float before = eye.ScrollPosition;
        InputState.Post(new InputEvent(InputKind.Down, new Vector2(500, 500)));
        InputState.Post(new InputEvent(InputKind.Move, new Vector2(500, 700)));
        Wait(0.1f);
        InputState.Post(new InputEvent(InputKind.Up, new Vector2(500, 700)));
        Wait(1);
        Assert.Equal(before, eye.ScrollPosition, 0.01f);
        // False means that there was no glide to stop, so a press isn't used up by the camera.
        Assert.False(eye.StopGlide());
        Scenes.Clear();
    }

    /// <summary>After a purchase, the garden scrolls back, but not while the player's next click may be on its way.</summary>
    [Theory]
    [InlineData("rests", true)]
    [InlineData("moves", false)]
    [InlineData("has pressed something else", false)]
    [InlineData("was a finger", false)]
    public void After_a_purchase_the_garden_scrolls_back_only_if_the_pointer_rests(string what, bool isBack)
    {
        GardenGame game = PlayedGame.Begin().gardenGame;
        GardenCameraControl eye = BeforeHouse(60);
        GardenGameView view = new GameObject("View").AddComponent<GardenGameView>();
        view.subViews.Add(view.GameObject.AddComponent<CameraSubView>());
        eye.Transform.SetParent(view.Transform);
        AutoUpgradeHudButton button = view.GameObject.AddComponent<AutoUpgradeHudButton>();
        button.GameObject.AddComponent<UIButton>();
        button.upgradeButton = button.GameObject.AddComponent<UIButtonLongPress>();
        Wait(1);
        BoughtFloor.Show(game, view, button);
        (button.IsHaveCachedScrollPos, button.CachedScrollPos) = (true, eye.ScrollPosition);
        // Takes the camera five floors away from the cached position, so that a scroll back can be
        // told from standing still.
        eye.ScrollPosition += 5 * GardenPlaces.FloorHeight;
        // Sets the kind of pointer that was used last, before the purchase is shown.
        InputState.Post(new InputEvent(InputKind.Move, default, IsTouch: what == "was a finger"));
        Wait(0);
        BoughtFloor.Show(game, view, button);
        // The press comes after the purchase, at another place, and has to cancel the scroll back.
        if (what == "has pressed something else")
            foreach (InputKind kind in (ReadOnlySpan<InputKind>)[InputKind.Down, InputKind.Up])
                InputState.Post(new InputEvent(kind, new Vector2(300, 300)));
        // Runs three seconds. In the moving case the pointer shifts by one pixel in each frame, so
        // it doesn't rest in all that time.
        for (int frame = 0; frame < 150; frame++)
        {
            if (what == "moves")
                InputState.Post(new InputEvent(InputKind.Move, new Vector2(300 + frame, 300)));
            Wait(0);
        }
        Assert.Equal(isBack, MathF.Abs(eye.ScrollPosition - button.CachedScrollPos) < 0.01f);
        Scenes.Clear();
    }

    /// <summary>
    /// Puts a camera in front of a house that reaches from 0 to the given height, with the absolute
    /// limits a little outside it. The start mark is at a third of the height, 20 for a house of
    /// 60. Initialize comes last, because the marks, the house and its sub view have to be in place
    /// by then.
    /// </summary>
    private static GardenCameraControl BeforeHouse(float height)
    {
        Pointer.Start();
        GardenCameraControl eye = new GameObject("Eye").AddComponent<GardenCameraControl>();
        eye.targetCamera = eye.GameObject.AddComponent<Camera>();
        // Size is half the visible height, so it has to agree with the marks at 5 and -5 and with
        // UnitsPerPixel.
        eye.targetCamera.Size = 5;
        (eye.locScreenTop, eye.locScreenBot, eye.locLargeButtons) = (At(eye, 5), At(eye, -5), At(eye, -4));
        (eye.locScreenTopNoUI, eye.locScreenBotNoUI) = (eye.locScreenTop, eye.locLargeButtons);
        GardenView house = new GameObject("House").AddComponent<GardenView>();
        (house.locTop, house.locTopAbs, house.locBot, house.locBotAbs, house.locBotStart) = (At(house, height), At(house, height + 0.5f),
            At(house, 0), At(house, -1), At(house, height / 3));
        for (int floor = 0; floor < 3; floor++)
            house.CropFloorViews.Add(new GameObject("Floor").AddComponent<FloorView>());
        GardenGameView view = new GameObject("View").AddComponent<GardenGameView>();
        view.subViews.Add(view.GameObject.AddComponent<GardenSubView>());
        view.GetSubView<GardenSubView>()!.GardenView = house;
        eye.Initialize(view);
        return eye;
    }

    /// <summary>
    /// The visible height of 10 units, twice the camera's Size, spread over the screen's pixels.
    /// </summary>
    private static float UnitsPerPixel => 10f / Camera.ScreenSize.Y;

    /// <summary>
    /// Drags with the pointer so that the view moves by this many world units per second; continues a drag that is under way.
    /// </summary>
    private static void ScrollSteadily(float speed, int frames)
    {
        // Presses only if the button isn't held yet, so a second call goes on with the same drag.
        // The caller has to release it.
        if (!InputState.IsHeld(0))
            InputState.Post(new InputEvent(InputKind.Down, new Vector2(500, 500)));
        for (int frame = 0; frame < frames; frame++)
        {
            // The frame runs first, so that InputState.Position contains the previous move before
            // the next one is calculated from it. The pointer goes down when the view is to go up,
            // hence the minus.
            Wait(0);
            InputState.Post(new InputEvent(InputKind.Move, InputState.Position - new Vector2(0, speed * 0.02f / UnitsPerPixel)));
        }
        Wait(0);
    }

    /// <summary>
    /// Runs frames of 0.02 seconds. Because the end is included, Wait(0) still runs one frame,
    /// which the tests use to step singly.
    /// </summary>
    private static void Wait(float seconds)
    {
        for (float passed = 0; passed <= seconds; passed += 0.02f)
        {
            InputState.BeginFrame();
            FrameLoop.Run(0.02f);
        }
    }

    /// <summary>
    /// Creates a mark as a child of the given component, so it moves along with it. The height is
    /// set after the parent, as a world position.
    /// </summary>
    private static Transform At(Component eye, float y)
    {
        Transform place = new GameObject("Edge").Transform;
        place.SetParent(eye.Transform, keepWorldPosition: false);
        place.Position = new Vector3(0, y, 0);
        return place;
    }
}
