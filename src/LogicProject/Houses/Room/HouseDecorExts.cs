/*
 * Sets up the views of decor in a house: sprite and touch area, interactability, drawing order,
 * mirroring, and the objects that stand on a piece. A container initializes its decor view first
 * and then reads its world size from the sprite. A HouseDecorChild component marks an object that
 * stands on a piece; AddChild and RemoveChild change that mark, the piece's Children and the
 * transform's parent together, so that the three agree.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A piece of decor as it stands in its house.</summary>
public static class HouseDecorContainerExt
{
    /// <summary>
    /// A piece is interactable only in houses of category Ours or Event, with a positive instance
    /// id, and if it isn't flooring or wallpaper. A decor id without a template passes the last
    /// test, since null is neither.
    /// </summary>
    public static void Initialize(HouseGame game, HouseGameView gameView, HouseView houseView, HouseDecorContainer container, string decorId, long instanceId, bool isFlipped)
    {
        container.decorView!.Initialize(game, gameView, houseView, container, decorId);
        container.isFlipped = isFlipped;
        container.SetFlip(isFlipped);
        if (container.spriteRndr?.Sprite is { } sprite)
            container.WorldSize = sprite.Area.Size / Sprite.UnitsPerWorld;
        // Floors and walls are changed by others, not moved.
        container.SetIsInteractable(
            houseView.HouseType.category is HouseCategory.Ours or HouseCategory.Event && instanceId > 0 && HouseDecorTemplate.GetById(decorId)?.decorType is not (HouseDecorType.Flooring or HouseDecorType.Wallpaper));
        DecorMoving.Join(houseView, container);
    }

    public static void SetSorting(HouseView houseView, HouseDecorContainer container, TolSortLayerType sortLayer, int sortOrder)
    {
        if (container.sortingGroup is { } group)
            (group.SortingLayer, group.SortingOrder) = (sortLayer.ToString(), sortOrder);
    }

    public static void SetFlip(HouseView houseView, HouseDecorContainer container, bool isFlipped)
    {
        Vector3 scale = container.Transform.LocalScale;
        // Taking the absolute value first makes the call repeatable: a scale of 1.2 becomes -1.2
        // when flipped, stays -1.2 if flipped again, and returns to 1.2.
        container.Transform.LocalScale = scale with { X = isFlipped ? -MathF.Abs(scale.X) : MathF.Abs(scale.X) };
        container.isFlipped = isFlipped;
    }

    public static void AddChild(HouseView houseView, HouseDecorContainer container, Transform child)
    {
        // RemoveChild leaves the mark on the object, so one that stood on a piece before gets its
        // old mark back instead of a second one.
        HouseDecorChild mark = child.GetComponent<HouseDecorChild>() ?? child.GameObject.AddComponent<HouseDecorChild>();
        (mark.parent, mark.houseObj) = (container, child.GetComponent<IHouseObjectView>());
        if (mark.houseObj is HouseDecorContainer decor)
            decor.decorChild = mark;
        container.Children.Add(mark);
        child.SetParent(container.childContainer ?? container.Transform);
    }

    public static void RemoveChild(HouseView houseView, HouseDecorContainer container, Transform child)
    {
        if (child.GetComponent<HouseDecorChild>() is not { } mark)
            return;
        container.Children.Remove(mark);
        if (mark.houseObj is HouseDecorContainer decor)
            decor.decorChild = null;
        mark.parent = null;
        // Whatever its kind, the object goes back to where accessories are placed, or directly
        // under the house view if that placement has no parent.
        child.SetParent(Array.Find(houseView.decorPlacements, static p => p.decorType == HouseDecorType.Accessories).parent ?? houseView.Transform);
    }
}

public static class HouseDecorSpriteExt
{
    /// <summary>Small things are easier to take when there is a little more of them.</summary>
    private const float Finger = 0.12f;

    public static void Initialize(HouseGame game, HouseGameView gameView, HouseView houseView, HouseDecorSprite look, string decorId)
    {
        if (look.spriteRndr is not { } picture || HouseDecorTemplate.GetById(decorId) is not { } template)
            return;
        picture.Sprite = template.decorSprite?.GetSprite();
        picture.Enabled = !look.isMainSpriteInvisible;
        picture.GetComponent<Obstacle>()?.Enabled = template.decorType == HouseDecorType.FloorItem && template.decorSubType != HouseDecorSubType.Rugs;
        // Finger is added once to the whole size, so each side gains 0.06: a sprite of 1 by 0.5
        // units gets a box of 1.12 by 0.62. Without a sprite the box keeps its former size.
        if (picture.Sprite is { } sprite && look.GetComponent<BoxCollider>() is { } touch)
            (touch.size, touch.offset) = (sprite.Area.Size / Sprite.UnitsPerWorld + new Vector2(Finger), sprite.Area.Center / Sprite.UnitsPerWorld);
    }
}

/// <summary>Drawn before whoever sits inside.</summary>
public static class HouseDecorFrontOverlayExt
{
    /// <summary>Before all that can be in the piece.</summary>
    private const int Front = 1000;

    public static void OnInitialize(HouseDecorFrontOverlay overlay) => OnUpdate(overlay, 0);

    /// <summary>
    /// Sets the order again on each update, so a change made elsewhere doesn't last.
    /// </summary>
    public static void OnUpdate(HouseDecorFrontOverlay overlay, float deltaTime)
    {
        if (overlay.sortingGroup is { } front)
            (front.SortingLayer, front.SortingOrder) = ("Default", Front);
    }
}
