/*
 * Builds, uses and takes down the room inside the shop panel where pieces are tried. Build makes
 * the house, renders its view into the panel's target and hands the camera and view to the panel;
 * Show then asks by event for a piece to be placed there. Close undoes this, and relies on the
 * camera that Build left in shop.houseCamera.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Houses;

/// <summary>The small room inside the shop's panel, in which the tapped piece is shown.</summary>
internal static class DecorShopRoom
{
    private const string Template = "DecorShopHouseTemplate", RightCurtain = "DecorShopCurtainSideRFItemHDecorTemplate",
        Stage = "DecorShopFrameFloorFItemHDecorTemplate";

    internal static void Build(HouseGame game, HouseGameView gameView, UIDailyDecorShopOverlay shop)
    {
        // Nothing has been created yet at this point, so leaving here needs no clean-up.
        if (RenderToUISubView.instance is not { } stages || shop.GetComponentInChildren<RenderToUITargetAnchor>() is not { } place)
            return;
        House house = Wishes.Build(game, HouseType.DecorShop, Template);
        // Both curtains use the same sprite: mirror the right one.
        house.GetAllHouseDecor().First(static d => d.templateId == RightCurtain).scale = new Vector2(-1, 1);
        // Stored before the view is initialized further down, because that call is handed only the
        // house type and template id, not the house itself.
        game.houseManager.SetHouse(HouseType.DecorShop, house);
        uint id = stages.Render(place,
            static () => HouseTemplate.GetById(Template)?.viewPrefab?.GetPrefab<HouseView>() is { } room
            ? GameObject.Instantiate(room).GameObject
            : null);
        if (stages.GetRenderSource(id) is not { renderCam: { } camera } stage || stage.GetRenderedObj<HouseView>() is not { } view)
            return;
        (shop.houseCamera, shop.anchorHouseView) = (camera, stage.toRenderAnchor);
        (shop.storeView!.previewImage, shop.storeView.HouseView) = (place.Target?.rawImage, view);
        CameraControl(gameView)?.RegisterCamera(HouseCategory.DecorShop, camera);
        // Without a house camera control, or without a camera for this type, the view uses the
        // stage's own camera.
        view.Camera = CameraControl(gameView)?.GetCameraByHouseType(HouseType.DecorShop) ?? camera;
        view.Initialize(game, gameView, Template, HouseType.DecorShop);
    }

    internal static void Show(HouseGameView gameView, string decorId)
    {
        // The start position depends only on the piece's type; a null template throws here.
        Vector2 place = RoomSpace.Start(HouseDecorTemplate.GetById(decorId)!.decorType);
        // Show a stage behind the shop's own one, which would hide it otherwise.
        if (decorId == Stage)
            place.Y = RoomSpace.FloorTop;
        gameView.ViewEventDecorShopPreviewRequested?.Invoke(
            EventDataPool.instance.GetViewEventDecorShopPreviewRequestedData(decorId, place, Vector2.One));
    }

    internal static void Close(HouseGame game, HouseGameView gameView, UIDailyDecorShopOverlay shop)
    {
        // Unregistering needs the camera, so it comes before the references are cleared.
        if (shop.houseCamera is { } camera)
            CameraControl(gameView)?.UnregisterCamera(HouseCategory.DecorShop, camera);
        (shop.houseCamera, shop.anchorHouseView, shop.storeView!.HouseView) = (null, null, null);
        shop.GetComponentInChildren<RenderToUITargetAnchor>()?.Unload();
        game.houseManager.SetHouse(HouseType.DecorShop, null);
    }

    private static HouseCameraControl? CameraControl(HouseGameView gameView) =>
        gameView.GetSubView<View.CameraSubView>()?.cameraCtrl as HouseCameraControl;
}
