/*
 * Operates a house view as a player would and checks that the displayed objects agree with the
 * house model. The constructor links a real view to the game modes, and the helpers select, drag,
 * add and reorder objects through the view's events and pointer signals. FrameLoop then lets the
 * movements on the screen run, which has to happen before Differences compares places, parents,
 * mirroring and sizes. The random test repeats this for many actions, while the others check
 * single rules about stacking, drawing order and selection.
 */
using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Houses;

/// <summary>Drags furniture and bears in a room with pointer events, as a player does.</summary>
public sealed class FurnishingTests : IDisposable
{
    private const string Table = "TeaTableFItemHDecorTemplate", Vase = "TulipsAccHDecorTemplate", Teapot = "TeapotAccHDecorTemplate",
        Tub = "BathtubFItemHDecorTemplate", Rug = "RoundRugCoralFItemHDecorTemplate";

    private static readonly HouseType ours = HouseType.Ours(0);

    private static readonly string[] furniture =
    [
        Table, Vase, Teapot, Tub, Rug, "RoundRugTealFItemHDecorTemplate", "BedBerryFItemHDecorTemplate", "DresserFItemHDecorTemplate",
        "KitchenSchoolFItemHDecorTemplate", "PianoSchoolFItemHDecorTemplate",
        "TrunkSunFItemHDecorTemplate", "SewingTableFItemHDecorTemplate", "SofaTealFItemHDecorTemplate", "CakeAccHDecorTemplate",
        "BooksAccHDecorTemplate", "CandleAccHDecorTemplate", "RadioAccHDecorTemplate",
        "PictureOakWItemHDecorTemplate", "JamShelfWItemHDecorTemplate",
    ];

    private static readonly string[] pets = ["BristlePetUnitTemplate", "ChestnutPetUnitTemplate"];

    private readonly HouseGameView view;
    private readonly GameModes modes;
    /// <summary>
    /// The random test replaces this with a generator of its own seed, so that a failing run can be
    /// repeated.
    /// </summary>
    private Random chance = new(1);

    public FurnishingTests()
    {
        PlayedGame.OpenRules();
        // The view has to exist before the modes, which receive it in their constructor.
        view = GameObject.Instantiate(Templates.Load<HouseGameView>("houses/game")!);
        modes = new GameModes(houseView: view);
        modes.Load(new PlayerData());
        modes.PostInitialize();
        // Two of each kind let a test put the same piece into the room twice, as is needed for
        // comparing similar pieces.
        foreach (string piece in furniture)
            modes.houseGame.ModifyHouseDecorOwnedCount(piece, 2);
        foreach (string pet in pets)
            modes.gardenGame.petManager.AddPet(Pet.CreateNew(pet, 3, 0));
        view.SetDisplayHouseType(ours, ignoreLock: true);
    }

    /// <summary>
    /// Looked up at each use, so it always is the house that the manager holds at that moment.
    /// </summary>
    private House Room => modes.houseGame.houseManager.GetHouse(ours)!;

    private HouseView Seen => view.HandleGetHouseView(ours)!;

    private IEnumerable<HouseObject> Things => Movable.Concat<HouseObject>(Room.houseUnits);

    /// <summary>
    /// Leaves out flooring and wallpaper, which are not dragged or stacked like the other pieces.
    /// </summary>
    private IEnumerable<HouseDecor> Movable =>
        Room.decorsInUse.Where(static kind => kind.Key is not (HouseDecorType.Flooring or HouseDecorType.Wallpaper))
            .SelectMany(static kind => kind.Value);

    public void Dispose() => Scenes.Clear();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void The_displayed_room_matches_its_model_after_random_player_actions(int seed)
    {
        chance = new Random(seed);
        var done = new List<string>();
        for (int step = 0; step < 1500; step++)
        {
            done.Add(DoSomething());
            // A piece that was picked up swings for a moment. The next action may come before that has ended.
            FrameLoop.Run(0.02f);
            modes.OnUpdate(0.1f);
            // Half of the steps go on without waiting, so that the next action meets pieces that
            // are still moving.
            if (chance.Next(2) == 0)
                continue;
            // Six frames of 0.1 seconds let the movements end, as a piece that still swings would
            // count as a difference.
            for (int i = 0; i < 6; i++)
                FrameLoop.Run(0.1f);
            if (Differences() is { Length: > 0 } different)
                Assert.Fail($"after {string.Join("; ", done.TakeLast(4))}:\n{different}");
        }
    }

    [Fact]
    public void Furniture_keeps_its_position_in_saves_without_data_about_stacked_pieces()
    {
        (string, Vector2)[] saved = [(Table, new(2, -2.6f)), (Vase, new(2.1f, -2.33f)), (Teapot, new(1, -1.4f)), (Tub, new(3, -2.8f))];
        // Showing another room first means that the changes below are made while this one isn't
        // displayed. It is then built from the model on return, as after loading a save.
        view.SetDisplayHouseCategory(HouseCategory.Request, ignoreLock: true);
        foreach ((string piece, Vector2 place) in saved)
            Room.AddHouseDecor(new HouseDecor
            {
                instanceId = modes.houseGame.houseManager.instanceId++,
                templateId = piece,
                pos = place,
                isPlayerOwned = true,
                isCanRemove = true
            });
        // Both bears get a position but no support. The first is put at the tub, the second so
        // close to the left wall that it would stand partly outside.
        HouseUnit bather = Room.houseUnits[0];
        (bather.pos, bather.standsOn) = (new Vector2(3, -2.55f), null);
        (Room.houseUnits[1].pos, Room.houseUnits[1].standsOn) = (new Vector2(0.15f, -2.55f), null);
        view.SetDisplayHouseCategory(HouseCategory.Ours, ignoreLock: true);

        // The teapot hangs above the floor with nothing under it, and as saved positions are kept,
        // this is the one difference to expect.
        Assert.Equal($"{Teapot} {Of(Teapot).instanceId}: in the air", Differences());
        Assert.Equal(saved.Select(static s => s.Item2), saved.Select(s => Movable.Single(d => d.templateId == s.Item1).pos));
        // The vase and the bear are matched to the piece at their position, while the teapot finds
        // none and keeps 0.
        Assert.Equal((Of(Table).instanceId, 0, Of(Tub).instanceId), (Of(Vase).standsOn, Of(Teapot).standsOn, bather.standsOn));

        // A bear that stood half outside the room is moved inside; the others stay where they were.
        Assert.Equal(RoomSpace.BearSize.X / 2, Room.houseUnits[1].pos.X);

        // A bear in the tub moves with it.
        Drag(Of(Tub), new Vector2(1.5f, -2.9f));
        // The bear was at -2.55 and the tub at -2.8, so the distance of 0.25 has to be the same
        // after the move.
        Assert.Equal(new Vector2(0, 0.25f), bather.pos - Of(Tub).pos, static (a, b) => Vector2.Distance(a, b) < 0.001f);

        // A bear dropped above the tub's rim sits down in it instead of standing behind it.
        Drag(Room.houseUnits[1], Of(Tub).pos + new Vector2(0.2f, 0.6f));
        // The sideways distance of 0.2 is kept, but the height above the tub sinks from 0.6 to
        // 0.26.
        Assert.Equal(new Vector2(0.2f, 0.26f), Room.houseUnits[1].pos - Of(Tub).pos, static (a, b) => Vector2.Distance(a, b) < 0.001f);

        // Single works here because just one piece of each kind was added.
        HouseDecor Of(string piece) => Movable.Single(d => d.templateId == piece);
    }

    [Fact]
    public void The_to_front_button_moves_furniture_in_front_of_the_next_similar_piece()
    {
        // The order matters for the indexes below: 0 and 4 are the rugs, 1 is the table that
        // carries, and 5 and 6 are the vases.
        HouseDecor[] put = [.. new[] { Rug, Table, Tub, Table, Rug, Vase, Vase }.Select(Put)];
        Drag(put[1], new Vector2(1, -2.8f));
        foreach (HouseDecor vase in put[5..])
            Drag(vase, put[1].pos + new Vector2(0, 0.27f));
        Assert.All(put[5..], vase => Assert.Equal(put[1].instanceId, vase.standsOn));
        // In both pairs the piece that was put later starts in front, and the button has to turn
        // that around.
        foreach ((HouseDecor lower, HouseDecor upper) in new[] { (put[0], put[4]), (put[5], put[6]) })
        {
            Assert.True(Layer(lower) < Layer(upper));
            ToTheFront(lower);
            Assert.True(Layer(lower) > Layer(upper));
        }

        // Of two pieces on the floor, the lower one on the screen is in front.
        Drag(put[5], new Vector2(3.4f, -2.4f));
        ToTheFront(put[5]);
        // The vase was dropped at -2.4. On the floor the height decides what is in front, so the
        // button has to move the piece down, not just change its layer.
        Assert.True(put[5].pos.Y < -2.45f);

        int Layer(HouseDecor thing) => SeenOf(thing).GetSortingGroup()!.SortingOrder;
    }

    [Fact]
    public void Small_furniture_is_always_placed_in_front_of_large_furniture()
    {
        HouseDecor sofa = Put("SofaTealFItemHDecorTemplate"), vase = Put(Vase);
        // A smaller Y is lower on the screen and therefore nearer to the viewer.
        Assert.True(vase.pos.Y < sofa.pos.Y);
        Drag(sofa, new Vector2(1.5f, -2.3f));
        // The vase is dropped at -1.5, well above the sofa at -2.3, where its height alone would
        // put it behind.
        Drag(vase, new Vector2(1.5f, -1.5f));
        Assert.True(vase.pos.Y < sofa.pos.Y);

        // A large piece that is taken out of the box is placed behind a small one, even if the small one stands at the wall.
        foreach ((float height, string large) in new[]
        {
            (-2.4f, "SofaTealFItemHDecorTemplate"), (RoomSpace.FloorTop, "BedBerryFItemHDecorTemplate")
        })
        {
            // The vase is moved before the large piece arrives, because the new piece has to find
            // its place behind it.
            Drag(vase, new Vector2(RoomSpace.Width / 2, height));
            HouseDecor brought = Put(large);
            Assert.True(vase.pos.Y < brought.pos.Y);
            for (int i = 0; i < 6; i++)
                FrameLoop.Run(0.1f);
            Assert.Empty(Differences());
        }
    }

    [Fact]
    public void A_drag_within_the_frame_of_the_selected_piece_moves_that_piece()
    {
        HouseDecor sofa = Put("SofaTealFItemHDecorTemplate"), table = Put(Table);
        Vector2 tableWas = table.pos;
        // Selects the sofa, while the pointer events below go to the table's view. The selection
        // has to win.
        Take(sofa);
        DragFromFrame(SeenOf(table), new Vector2(1.5f, -2.3f));
        Assert.Equal(tableWas, table.pos);
        Assert.Equal(1.5f, sofa.pos.X, 0.001f);

        // The selected sofa also moves when the pointer hits a guest, who can't be dragged.
        UnitView guest = GameObject.Instantiate(Templates.Load<UnitView>("garden/unit")!, Seen.Transform);
        guest.SetSprite(AvatarLooks.Of(modes.houseGame, "DailyDecorShopGuestUnitTemplate"));
        // Lets the guest's view take part in dragging, so that events which hit it can be passed
        // on to the selected piece.
        ObjectDrag.Join(Seen, guest);
        Assert.True(guest.UnitSprite!.selectableObj!.Follows(default));
        DragFromFrame(guest, new Vector2(2, -2.3f));
        Assert.Equal(2, sofa.pos.X, 0.001f);

        Vector2 sofaWas = sofa.pos;
        // A piece that is held still must not move, whether by the button or by a drag. The drag
        // then applies to the table under the pointer, although the sofa is selected.
        sofa.isHeldStill = true;
        ToTheFront(sofa);
        DragFromFrame(SeenOf(table), new Vector2(3, -2.3f));
        Assert.Equal(sofaWas, sofa.pos);
        Assert.NotEqual(tableWas, table.pos);
    }

    [Fact]
    public void Small_furniture_for_a_wish_lies_on_the_floor_until_something_can_carry_it()
    {
        modes.houseGame.SetHouse(HouseType.Request, Wishes.Build(modes.houseGame, HouseType.Request, "MusicRoomHouseTemplate"));
        view.SetDisplayHouseCategory(HouseCategory.Request, ignoreLock: true);
        House wish = modes.houseGame.houseManager.GetHouse(HouseType.Request)!;

        Wishes.Put(modes.houseGame, HouseType.Request, "RadioAccHDecorTemplate");
        HouseDecor radio = Assert.Single(wish.GetUsedHouseDecorsByType(HouseDecorType.Accessories)!);
        // With nothing in the room to carry it, the radio has no support and lies at the upper
        // edge of the floor.
        Assert.Equal((0, RoomSpace.FloorTop), (radio.standsOn, radio.pos.Y));

        Wishes.Put(modes.houseGame, HouseType.Request, "PianoFItemHDecorTemplate");
        HouseDecor piano = Assert.Single(wish.GetUsedHouseDecorsByType(HouseDecorType.FloorItem)!);
        // The radio was there first, so bringing the piano has to lift an existing piece onto it.
        Assert.Equal(piano.instanceId, radio.standsOn);
        Assert.True(radio.pos.Y > piano.pos.Y);
    }

    /// <summary>
    /// Requests the piece through the view's event and returns the one with the highest instance
    /// id. This relies on ids being handed out in rising order.
    /// </summary>
    private HouseDecor Put(string piece)
    {
        view.ViewEventHouseDecorInstanceCreateRequested!(
            EventDataPool.instance.GetViewEventHouseDecorInstanceCreateRequestedData(ours, piece,
                RoomSpace.Start(HouseDecorTemplate.GetById(piece)!.decorType), Vector2.One));
        return Movable.MaxBy(static d => d.instanceId)!;
    }

    /// <summary>
    /// Selects the object first, because the button's handler isn't told which object is meant.
    /// </summary>
    private void ToTheFront(HouseObject thing)
    {
        Take(thing);
        UIHouseDecorEditWidgetExt.OnLayerFrontButtonClick(modes.houseGame, view,
            view.GetSubView<HouseSubView>()!.GetUIHouseView(HouseCategory.Ours)!.GameObject.GetComponentInChildren<UIHouseDecorEditWidget>(
                )!);
    }

    /// <summary>
    /// Does one random action and returns a description of it, which the caller shows if the room
    /// no longer matches.
    /// </summary>
    private string DoSomething()
    {
        HouseObject[] things = [.. Things];
        HouseObject thing = things[chance.Next(things.Length)];
        EventDataPool pool = EventDataPool.instance;
        string name = $"{thing.templateId} {thing.instanceId}";
        // Cases 10 and 11 are the only ones that add something, and they can be drawn only below
        // 24 objects. This keeps the room from filling up during 1500 steps.
        switch (chance.Next(things.Length < 24 ? 12 : 10))
        {
            case 0:
                if (thing is HouseUnit)
                    view.ViewEventHouseUnitFlipRequested!(pool.GetViewEventHouseUnitFlipRequestedData(ours, thing.instanceId));
                else
                    view.ViewEventHouseDecorFlipRequested!(pool.GetViewEventHouseDecorFlipRequestedData(ours, thing.instanceId));
                return "turned " + name;
            case 1 when thing is HouseUnit:
                view.ViewEventHouseUnitInstanceRemoveRequested!(
                    pool.GetViewEventHouseUnitInstanceRemoveRequestedData(ours, thing.instanceId));
                return "sent away " + name;
            case 1:
                view.ViewEventHouseDecorInstanceRemoveRequested!(
                    pool.GetViewEventHouseDecorInstanceRemoveRequestedData(ours, thing.instanceId));
                return "put away " + name;
            case 2:
                string before = Order();
                view.SetDisplayHouseCategory(HouseCategory.Request, ignoreLock: true);
                view.SetDisplayHouseCategory(HouseCategory.Ours, ignoreLock: true);
                // Leaving and returning rebuilds the display, so the drawing order must follow
                // from the model alone.
                Assert.Equal(before, Order());
                return "went out and in";
            case 3:
                ToTheFront(thing);
                return "to the front " + name;
            case 10 or 11:
                // Both are drawn even though only one is used, which is why the description names
                // the two with "or".
                string piece = furniture[chance.Next(furniture.Length)], pet = pets[chance.Next(pets.Length)];
                if (chance.Next(6) == 0)
                    view.ViewEventHouseUnitInstanceCreateRequested!(
                        pool.GetViewEventHouseUnitInstanceCreateRequestedData(ours, pet, RoomSpace.Start(HouseDecorType.FloorItem),
                            Vector2.One));
                else
                    Put(piece);
                return $"put {piece} or {pet}";
            default:
                // The upper limit is exclusive, so the way has one to five points.
                Vector2[] way = new Vector2[chance.Next(1, 6)];
                for (int i = 0; i < way.Length; i++)
                    way[i] = new Vector2(chance.NextSingle() * RoomSpace.Width, -chance.NextSingle() * RoomSpace.Height);
                // Half of the time the piece is dropped onto another one.
                if (chance.Next(2) == 0)
                    way[^1] = things[chance.Next(things.Length)].pos + new Vector2(0, chance.NextSingle());
                // The places are copied before the drag, since the pieces themselves change their
                // positions during it.
                Dictionary<HouseDecor, Vector2> places = Movable.ToDictionary(static d => d, static d => d.pos);
                // Pieces that stand on the dragged one must go along with it, and all others must
                // stay.
                HashSet<HouseDecor> carried = [.. Movable.Where(d => d.standsOn == thing.instanceId || d == thing)];
                Vector2 from = thing.pos;
                Drag(thing, way);
                foreach ((HouseDecor other, Vector2 place) in places)
                    if (other != thing)
                        Assert.True(Vector2.Distance(other.pos, carried.Contains(other) ? place + thing.pos - from : place) < 0.001f,
                            $"{name} took {other.templateId} along, or left it");
                return $"dragged {name} {string.Join(" ", way)}";
        }
    }

    /// <summary>
    /// Raises the click that selects an object, without a pointer event.
    /// </summary>
    private void Take(HouseObject thing) => Seen.onObjectClicked!(thing.instanceId);

    /// <summary>
    /// Finds the view through the object that it shows. Single fails if an object has no view or
    /// more than one.
    /// </summary>
    private IHouseObjectView SeenOf(HouseObject thing) => Seen.HouseObjects.Values.Single(o => ObjectDrag.Subject(o) == thing);

    /// <summary>Drags an object along these points of the room and drops it at the last.</summary>
    private void Drag(HouseObject thing, params Vector2[] way)
    {
        Take(thing);
        DragFromFrame(SeenOf(thing), way);
    }

    /// <summary>
    /// Drags the selected piece, but sends the pointer events to the given view: the one under the pointer, which may belong to another
    /// object.
    /// </summary>
    private void DragFromFrame(IHouseObjectView seen, params Vector2[] way)
    {
        (Signal<PointerEvent> begin, Signal<PointerEvent> move, Signal<PointerEvent> end) = seen is UnitView unit
            ? (unit.EventBeginDrag, unit.EventDrag, unit.EventEndDrag)
            : ((seen as HouseDecorContainer)!.decorView!.EventBeginDrag, ((HouseDecorContainer)seen).decorView!.EventDrag,
                ((HouseDecorContainer)seen).decorView!.EventEndDrag);
        var finger = new PointerEvent();
        // The press begins at the selected object, whichever view gets the events, so the object
        // follows the points without an offset. It must be set before the drag begins.
        Point(((Component)Seen.EditingObj!).Transform.Position, nameof(PointerEvent.PressPosition));
        begin.Invoke(finger);
        foreach (Vector2 place in way)
        {
            // The points are given in room coordinates, but a pointer reports screen coordinates,
            // so they pass through the world position.
            Point(Seen.RoomToWorldPosition(new Vector3(place, 0)));
            move.Invoke(finger);
            // A frame between the moves lets the view react to each point, as it would during a
            // real drag.
            FrameLoop.Run(0.02f);
        }
        end.Invoke(finger);

        void Point(Vector3 world, string property = nameof(PointerEvent.Position)) =>
            typeof(PointerEvent).GetProperty(property)!.SetValue(finger, Camera.Main!.WorldToScreen(world));
    }

    /// <summary>
    /// Lists every mismatch between the model and the display, one on each line. An empty result
    /// means that they agree.
    /// </summary>
    private string Differences()
    {
        List<string> found = [];
        foreach (HouseObject thing in Things)
        {
            IHouseObjectView seen = SeenOf(thing);
            Transform place = ((Component)seen).Transform;
            Vector3 at = Seen.WorldToRoomPosition(place.Position);
            float off = Vector2.Distance(new Vector2(at.X, at.Y), Surfaces.PlaceOf(Room, thing));
            Check(off < 0.001f, $"{off} beside its place");
            // An object without an entry gives 0, which is also the model's value for standing on
            // nothing.
            Check(Seen.SurfaceParentByInstance.GetValueOrDefault(Furniture.KeyOf(seen)) == thing.standsOn, $"stands on {thing.standsOn}");
            // The total scale is used here, so a mirrored parent counts as well.
            Check((place.LossyScale.X < 0) == (thing.scale.X < 0), "mirrored");
            // Uses the size without its sign, because mirroring makes the scale negative. Bears
            // are divided by their own scale, so 1 is the right result for both kinds.
            float size = MathF.Abs(place.LocalScale.X) / (thing is HouseUnit ? HouseViewExt.BearScale : 1);
            Check(size is > 0.999f and < 1.001f, $"{size} of its size");
            // Applies only to bears that stand on nothing: moving them inside the room must not
            // change their place.
            Check(thing is not HouseUnit { standsOn: 0 }
                || Surfaces.PlaceOf(Room, thing) is var walking && Vector2.Distance(walking, RoomSpace.KeepInside(thing, walking)) < 0.001f,
                    "half in the garden");
            // Only wall items and objects with a support may be above the floor. A small margin
            // allows for rounding.
            Check(thing.standsOn > 0 || thing.pos.Y <= RoomSpace.FloorTop + 1e-4f
                || HouseDecorTemplate.GetById(thing.templateId)?.decorType == HouseDecorType.WallItem, "in the air");

            void Check(bool isGood, string fault)
            {
                if (!isGood)
                    found.Add($"{thing.templateId} {thing.instanceId}: {fault}");
            }
        }
        // The loop above starts from the model and can't notice a view whose piece is gone, so the
        // numbers are compared too. Flooring and wallpaper count on both sides.
        if (Seen.HouseObjects.Values.OfType<HouseDecorContainer>().Count() != Room.decorsInUse.Values.Sum(static kind => kind.Count))
            found.Add("something is there that isn't");
        return string.Join("\n", found);
    }

    /// <summary>The drawing order of the furniture, from back to front.</summary>
    private string Order() => string.Join("\n", Seen.HouseObjects.Values.OfType<HouseDecorContainer>()
        .OrderBy(o => o.decorChild?.parent?.InstanceId).ThenBy(static o => o.sortingGroup!.SortingLayer)
        .ThenBy(static o => o.sortingGroup!.SortingOrder)
        .Select(static o => $"{o.decorChild?.parent?.InstanceId} {o.DecorId} {o.InstanceId}"));
}
