/*
 * Checks how a touch travels from a SelectableObject through the picture that owns it to the
 * listeners of a bear or a piece of furniture, and when an object accepts a drag. Follows gives
 * the answer for a drag, which depends on whether someone at the end of that chain listens. Game
 * objects live in shared scenes, so Dispose clears them after each test.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Logic;

public sealed class DragTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    [Fact]
    public void An_object_takes_a_drag_only_if_it_has_a_subscriber_and_a_drag_is_no_click()
    {
        var thing = new GameObject("Thing");
        SelectableObject touched = thing.AddComponent<SelectableObject>();
        var picture = new GameObject("Picture").AddComponent<GardenObjectSprite>();
        // The object is switched off while selectableObj is assigned, so that the field is already
        // set when the picture becomes active.
        picture.GameObject.SetActive(false);
        picture.selectableObj = touched;
        picture.GameObject.SetActive(true);
        int clicks = 0;
        touched.onClick.AddListener(() => clicks++);

        // The picture and its bear only pass the drag on. If nothing else listens to it, the drag scrolls the garden.
        UnitView bear = new GameObject("Bear").AddComponent<UnitView>();
        picture.EventDrag.AddListener(bear.OnDrag);
        Assert.False(touched.Follows(Vector2.UnitY));
        bear.EventDrag.AddListener(static _ => { });
        Assert.True(touched.Follows(Vector2.UnitY));
        // A subscriber alone is not enough: if IsCarrying says false, the object refuses the drag.
        touched.IsCarrying = static () => false;
        Assert.False(touched.Follows(Vector2.UnitY));

        var finger = new PointerEvent();
        // The click between the beginning and the end of the drag is ignored, and the one after it
        // counts, so a single click is recorded.
        touched.OnBeginDrag(finger);
        touched.OnPointerClick(finger);
        touched.OnEndDrag(finger);
        touched.OnPointerClick(finger);
        Assert.Equal(1, clicks);
    }

    /// <summary>
    /// Touches on a picture reach the listeners of its piece of furniture, even those added before the piece had a picture.
    /// </summary>
    [Fact]
    public void Furniture_receives_touches_on_its_sprite_until_it_is_put_away()
    {
        var piece = new GameObject("Piece").AddComponent<HouseDecorContainer>();
        List<string> heard = [];
        piece.EventClicked.AddListener(() => heard.Add("click"));
        piece.EventPressed.AddListener(() => heard.Add("press"));
        var picture = new GameObject("Picture").AddComponent<HouseDecorSprite>();
        picture.GameObject.SetActive(false);
        SelectableObject touched = picture.selectableObj = picture.GameObject.AddComponent<SelectableObject>();
        picture.GameObject.SetActive(true);
        var finger = new PointerEvent();
        // Picture and piece are not linked yet, so this touch is heard by nobody and is not
        // delivered later either.
        Touch();
        (piece.decorView, picture.DecorContainer) = (picture, piece);
        // The piece already has listeners for click and press, but only a drag listener makes it
        // take a drag.
        Assert.False(touched.Follows(Vector2.UnitY));
        piece.EventDrag.AddListener(_ => heard.Add("drag"));
        Assert.True(touched.Follows(Vector2.UnitY));
        Touch();
        // Unloading cuts the link, so the last touch stays silent and only the middle one of the
        // three is recorded.
        piece.Unload();
        Touch();
        Assert.Equal(["press", "click", "drag"], heard);

        void Touch()
        {
            touched.OnPointerDown(finger);
            touched.OnPointerClick(finger);
            touched.OnDrag(finger);
        }
    }
}
