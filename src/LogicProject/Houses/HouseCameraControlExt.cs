namespace Tolvane.Merrowdale.View;

/// <summary>
/// Enables the camera for the category of houses that is on the screen, and disables the others. Categories may share a camera.
/// </summary>
public static class HouseCameraControlExt
{
    public static void Initialize(HouseGameView view, HouseCameraControl control) => Switch(view, control, view.IsViewDisplayed);

    public static void OnViewDisplayChanged(HouseGameView view, HouseCameraControl control, bool isDisplay) =>
        Switch(view, control, isDisplay);

    public static void OnViewEventHouseDisplayCategoryChanged(HouseGameView view, HouseCameraControl control,
        ViewEventHouseDisplayCategoryChangedData data) =>
        Switch(view, control, view.IsViewDisplayed);

    public static Lantern.Camera? GetCameraByHouseType(this HouseCameraControl control, HouseType houseType) =>
        control.cameras.Find(c => c.category == houseType.category).camera;

    private static void Switch(HouseGameView? view, HouseCameraControl control, bool isDisplay)
    {
        foreach (HouseCameraControl.CameraData data in control.cameras)
            data.camera!.Enabled = isDisplay
                && control.cameras.Exists(c => c.camera == data.camera && c.category == view?.CurHouseCategory);
    }
}
