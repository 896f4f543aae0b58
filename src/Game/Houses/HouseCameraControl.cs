/*
 * Keeps the list of cameras by house category and passes view events on to hooks. Initialize must
 * come first: it sets the view and subscribes to its change of category, and OnUnload ends the
 * subscription. The hooks receive this control, and so can reach the registered cameras, on
 * initialization, when the display is switched on or off, and when the category changes.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Keeps a camera for each category of houses. Only the camera of the shown category is active.</summary>
public class HouseCameraControl : CameraControl
{
    public struct CameraData
    {
        public HouseCategory category;
        public Camera? camera;
    }

    public List<CameraData> cameras = [];

    public HouseGameView? GameView { get; private set; }

    public override void Initialize(BaseGameView gameView)
    {
        GameView = (HouseGameView)gameView;
        // Removing a handler that isn't subscribed does nothing, so a repeated Initialize with the
        // same view still leaves one subscription, and the hook runs once per event.
        GameView.ViewEventHouseDisplayCategoryChanged -= OnViewEventHouseDisplayCategoryChanged;
        GameView.ViewEventHouseDisplayCategoryChanged += OnViewEventHouseDisplayCategoryChanged;
        this.Hook().Call(GameView, this);
    }

    public override void OnUnload()
    {
        // The view may never have been set or may be gone before this control.
        if (GameView.IsAlive())
            GameView.ViewEventHouseDisplayCategoryChanged -= OnViewEventHouseDisplayCategoryChanged;
        base.OnUnload();
    }

    public override void OnViewDisplayChanged(bool isDisplay)
    {
        base.OnViewDisplayChanged(isDisplay);
        this.Hook().Call(GameView, this, isDisplay);
    }

    /// <summary>Registers the camera of a category, unless the category has one already.</summary>
    public void RegisterCamera(HouseCategory category, Camera camera)
    {
        if (!cameras.Exists(c => c.category == category))
            cameras.Add(new CameraData { category = category, camera = camera });
    }

    public void UnregisterCamera(HouseCategory category, Camera camera)
    {
        // CameraData is a struct, so a search for the item couldn't return null for "not found".
        // The index can: -1 means that the category has no camera, and nothing is removed.
        if (cameras.FindLastIndex(c => c.category == category) is >= 0 and var at)
            cameras.RemoveAt(at);
    }

    public void OnViewEventHouseDisplayCategoryChanged(ViewEventHouseDisplayCategoryChangedData eventData) =>
        this.Hook().Call(GameView, this, eventData);
}
