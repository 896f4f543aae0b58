using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The object that the player has selected in a room. A frame follows it. Until it is put down, buttons for changing it are shown instead
/// of the list of the stock.
/// </summary>
internal static class SelectedObject
{
    internal static (UIHouseDecorEditWidget?, UIHouseDecorEditRect?) Take(UIHouseView panel, HouseType houseType, long instanceId,
        UIAnchor controls, UIAnchor frame, UIWidget? box)
    {
        box?.Hide();
        UIHouseDecorEditWidget? widget = controls.AddOrGetChild<UIHouseDecorEditWidget>();
        widget?.Initialize(panel.Game!, panel.GameView!, houseType, instanceId);
        widget?.onDone = _ => panel.RequestEditEnd();
        widget?.onMoveRequested = step =>
        {
            if (panel.GameView!.GetHouseView?.Invoke(houseType) is { } room)
                ObjectDrag.Nudge(room, step);
        };
        UIHouseDecorEditRect? rect = frame.AddOrGetChild<UIHouseDecorEditRect>();
        Surround(panel.GameView!, houseType, rect);
        return (widget, rect);
    }

    internal static void PutDown(UIAnchor controls, UIAnchor frame, UIWidget? box)
    {
        controls.Unload();
        frame.Unload();
        if (box is { IsDisplayed: false })
            box.Display();
    }

    /// <summary>
    /// Fits the frame to the selected object. Call it again after flipping the object, since that moves the centre of its sprite.
    /// </summary>
    internal static void Surround(HouseGameView gameView, HouseType houseType, UIHouseDecorEditRect? rect)
    {
        if (rect is not { editRect: { } around, rectFollow: { } follow }
            || gameView.GetHouseView?.Invoke(houseType)?.EditingObj is not { } thing)
            return;
        Vector2 size = thing is UnitView unit
            ? unit.HouseUnit?.pet == null ? Houses.RoomSpace.BearSize : Houses.RoomSpace.PetSize
            : default, middle = new(0, size.Y / 2 - 0.06f);
        if (thing is HouseDecorContainer { spriteRndr.Sprite: { } sprite } piece)
        {
            (middle, size) = (sprite.Area.Center / Sprite.UnitsPerWorld, sprite.Area.Size / Sprite.UnitsPerWorld);
            middle.X *= piece.isFlipped ? -1 : 1;
        }
        around.GetComponent<WorldSized>()?.Set(size);
        follow.offsetTranslation = new Vector3(middle, 0);
        follow.SetTarget(((Component)thing).Transform, around.GetComponentInParent<Canvas>()?.DrawingCamera);
    }
}
