using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Logic;

public sealed class DragTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    [Fact]
    public void A_drag_belongs_to_who_listens_to_it_and_is_no_click()
    {
        var thing = new GameObject("Thing");
        SelectableObject touched = thing.AddComponent<SelectableObject>();
        var picture = new GameObject("Picture").AddComponent<GardenObjectSprite>();
        picture.GameObject.SetActive(false);
        picture.selectableObj = touched;
        picture.GameObject.SetActive(true);
        int clicks = 0;
        touched.onClick.AddListener(() => clicks++);

        // The picture only hands on, so the garden is scrolled from here.
        Assert.False(touched.Follows(Vector2.UnitY));
        picture.EventDrag.AddListener(static _ => { });
        Assert.True(touched.Follows(Vector2.UnitY));
        touched.IsCarrying = static () => false;
        Assert.False(touched.Follows(Vector2.UnitY));

        var finger = new PointerEvent();
        touched.OnBeginDrag(finger);
        touched.OnPointerClick(finger);
        touched.OnEndDrag(finger);
        touched.OnPointerClick(finger);
        Assert.Equal(1, clicks);
    }
}
