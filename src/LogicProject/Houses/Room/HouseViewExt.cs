using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A house on the screen: what stands in it, and what is being moved.</summary>
public static class HouseViewExt
{
    /// <summary>Bears at home are seen from nearer than in the garden.</summary>
    internal const float BearScale = 1.2f;

    private static readonly Color seeThrough = new(1, 1, 1, 0.66f);

    public static void OnInitialize(HouseGame game, HouseGameView gameView, HouseView view)
    {
        if (game.houseManager.GetHouse(view.HouseType) is { } house)
            Furniture.Fill(game, gameView, view, house);
    }

    public static void AddUnitView(this HouseView view, UnitView unit)
    {
        unit.Transform.LocalScale *= BearScale;
        view.HouseObjects[Furniture.KeyOf(unit.InstanceId)] = unit;
        RoomOrder.Sort(view);
        PetMoving.Join(view, unit);
    }

    /// <summary>Whoever is at home has something to say.</summary>
    public static void OnViewEventUnitClicked(HouseGame game, HouseGameView gameView, HouseView view, ViewEventUnitClickedData data)
    {
        if (gameView.GetSubView<UnitsSubView>()?.GetUnitView(data.unitInstanceId) is { } unit)
            BearTalk.Answer(gameView, unit);
    }

    public static HouseDecorContainer? GetDecorSprite(this HouseView view, long instanceId) =>
        view.HouseObjects.GetValueOrDefault(instanceId) as HouseDecorContainer;

    public static HouseDecorContainer? GetFirstDecorSpriteByType(HouseGame game, HouseGameView gameView, HouseView view, HouseDecorType kind) =>
        view.HouseObjects.Values.OfType<HouseDecorContainer>().FirstOrDefault(d => HouseDecorTemplate.GetById(d.DecorId)?.decorType == kind);

    public static void OnHouseDecorEditStart(HouseGame game, HouseGameView gameView, HouseView view, UIHouseView panel, long instanceId)
    {
        (view.houseUIView, view.EditingObj) = (panel, view.HouseObjects.GetValueOrDefault(instanceId) ?? PetMoving.Find(view, instanceId));
        if (view.EditingObj is Component taken)
            Tween.Punch(taken.Transform, 0.06f, 0.25f);
    }

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, HouseView view) => (view.EditingObj, view.IsEditingObjMoved) = (null, false);

    public static void OnModelEventHouseDecorInstanceMoved(HouseGame game, HouseGameView gameView, HouseView view, ModelEventHouseDecorInstanceMovedData data)
    {
        if (data.houseType != view.HouseType || view.GetDecorSprite(data.instanceId) is not { } moved)
            return;
        moved.Transform.Position = view.RoomToWorldPosition(new Vector3(data.newPos, 0));
        RoomOrder.Sort(view);
    }

    public static void OnModelEventHouseDecorInstanceRemoved(HouseGame game, HouseGameView gameView, HouseView view, ModelEventHouseDecorInstanceRemovedData data)
    {
        if (data.houseType == view.HouseType)
            Furniture.Remove(view, data.instanceId);
    }

    public static void OnModelEventHouseDecorSortingChanged(HouseGame game, HouseGameView gameView, HouseView view, ModelEventHouseDecorSortingChangedData data)
    {
        if (data.houseType == view.HouseType)
            Furniture.KeepOrderOf(view, game.houseManager.GetHouse(view.HouseType)!);
    }

    /// <summary>Seen in its place before it is paid for; it can be looked through.</summary>
    public static void OnModelEventHouseDecorPreviewCreated(HouseGame game, HouseGameView gameView, HouseView view, ModelEventHouseDecorPreviewCreatedData data)
    {
        if (data.houseType != view.HouseType || game.houseManager.GetHouse(view.HouseType) is not { decorPreview: { } preview } house)
            return;
        HouseDecorContainer? shown = Furniture.AddPreview(game, gameView, view, house, preview);
        if (view.HouseType == HouseType.DecorShop)
            Furniture.ShowSample(view, HouseDecorTemplate.GetById(preview.templateId));
        else
            shown?.spriteRndr?.Color = seeThrough;
    }

    public static void OnModelEventHouseDecorPreviewRemoved(HouseGame game, HouseGameView gameView, HouseView view, ModelEventHouseDecorPreviewRemovedData data)
    {
        if (data.houseType != view.HouseType)
            return;
        Furniture.RemovePreview(view);
        Furniture.ShowSample(view, null);
    }

    public static void OnModelEventHouseDecorFlipped(HouseGame game, HouseGameView gameView, HouseView view, ModelEventHouseDecorFlippedData data)
    {
        if (data.houseType == view.HouseType && view.GetDecorSprite(data.instanceId) is { } flipped)
            flipped.isFlipped = game.houseManager.GetHouse(data.houseType)!.GetHouseDecor(data.instanceId)!.scale.X < 0;
    }

    public static void OnModelEventHouseUnitFlipped(HouseGame game, HouseGameView gameView, HouseView view, ModelEventHouseUnitFlippedData data)
    {
        if (data.houseType == view.HouseType && game.houseManager.GetHouse(data.houseType)?.GetHouseUnit(data.instanceId) is { } placed)
            view.HouseObjects.Values.OfType<UnitView>().FirstOrDefault(u => u.TemplateId == placed.templateId)?.SetOrientation(placed.isFaceRight);
    }
}
