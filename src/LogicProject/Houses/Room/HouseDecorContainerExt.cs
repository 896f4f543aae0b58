using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of a piece of decor in a house.</summary>
public static class HouseDecorContainerExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, HouseView houseView, HouseDecorContainer container,
        string decorId, long instanceId, bool isFlipped)
    {
        container.decorView!.Initialize(game, gameView, houseView, container, decorId);
        container.isFlipped = isFlipped;
        container.SetFlip(isFlipped);
        if (container.spriteRndr?.Sprite is { } sprite)
            container.WorldSize = sprite.Area.Size / Sprite.UnitsPerWorld;
        // The player can move pieces only in rooms that can be furnished freely. Floors and wallpapers are never moved, only replaced.
        container.SetIsInteractable(
            houseView.HouseType.category is HouseCategory.Ours or HouseCategory.Event && instanceId > 0
            && HouseDecorTemplate.GetById(decorId)?.decorType is not (HouseDecorType.Flooring or HouseDecorType.Wallpaper));
        ObjectDrag.Join(houseView, container);
    }

    public static void SetFlip(HouseView houseView, HouseDecorContainer container, bool isFlipped)
    {
        Vector3 scale = container.Transform.LocalScale;
        container.Transform.LocalScale = scale with { X = isFlipped ? -MathF.Abs(scale.X) : MathF.Abs(scale.X) };
        // Mirror only the piece itself, not the objects that stand on it.
        container.childContainer?.LocalScale = new Vector3(isFlipped ? -1 : 1, 1, 1);
        container.isFlipped = isFlipped;
    }

    public static void AddChild(this HouseDecorContainer container, Transform child)
    {
        HouseDecorChild mark = child.GetComponent<HouseDecorChild>() ?? child.GameObject.AddComponent<HouseDecorChild>();
        (mark.parent, mark.houseObj) = (container, child.GetComponent<IHouseObjectView>());
        if (mark.houseObj is HouseDecorContainer decor)
            decor.decorChild = mark;
        container.Children.Add(mark);
        container.HouseView!.SurfaceParentByInstance[Furniture.KeyOf(mark.houseObj!)] = container.InstanceId;
        Hang(child, container.childContainer ?? container.Transform);
    }

    public static void RemoveChild(this HouseDecorContainer container, Transform child)
    {
        HouseView houseView = container.HouseView!;
        if (child.GetComponent<HouseDecorChild>() is not { } mark)
            return;
        container.Children.Remove(mark);
        if (mark.houseObj is HouseDecorContainer decor)
            decor.decorChild = null;
        houseView.SurfaceParentByInstance.Remove(Furniture.KeyOf(mark.houseObj!));
        mark.parent = null;
        Hang(child, Array.Find(houseView.decorPlacements, static p => p.decorType == HouseDecorType.Accessories).parent
            ?? houseView.Transform);
    }

    /// <summary>
    /// Changes the object's parent, but keeps its world position and local scale. Keeping the world scale instead would leave a wrong size
    /// if the new parent's scale is being animated.
    /// </summary>
    private static void Hang(Transform child, Transform parent)
    {
        Vector3 place = child.Position;
        child.SetParent(parent, keepWorldPosition: false);
        child.Position = place;
    }
}
