/*
 * Switches a mode's camera, raycaster and camera control on and off together, and dims the camera
 * on request. Requests arrive through an event of the meta view, from OnInitialize until OnUnload.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The camera that draws a mode's world. Panels can request that its picture is dimmed.</summary>
public class CameraSubView : BaseGameSubView
{
    public Camera? targetCamera;
    public Raycaster? raycaster;
    public CameraControl? cameraCtrl;

    /// <summary>
    /// IDs of the requesters that want the picture dimmed. If two ask and one withdraws, one ID is
    /// left and the camera stays dimmed; it clears at zero. A repeated request by the same ID
    /// counts once.
    /// </summary>
    private readonly HashSet<string> locksDim_ = [];

    public override void OnInitialize()
    {
        if (MetaManager.MetaView is not { } screen)
            return;
        // Removed first, so that a repeated OnInitialize doesn't subscribe the handler twice.
        screen.onCameraDimChangeRequested -= OnCameraDimChangeRequested;
        screen.onCameraDimChangeRequested += OnCameraDimChangeRequested;
    }

    public override void OnPostInitialize() => cameraCtrl?.Initialize(GameView!);

    public override void OnViewDisplayChanged(bool isDisplay)
    {
        targetCamera?.Enabled = isDisplay;
        raycaster?.Enabled = isDisplay;
        cameraCtrl?.OnViewDisplayChanged(isDisplay);
    }

    public override void OnUnload()
    {
        if (MetaManager.MetaView is { } screen)
            screen.onCameraDimChangeRequested -= OnCameraDimChangeRequested;
        cameraCtrl?.Unload();
    }

    private void OnCameraDimChangeRequested(CameraDepthType depthType, string requesterId, bool isEnabled)
    {
        if (targetCamera == null)
            return;
        if (isEnabled)
            locksDim_.Add(requesterId);
        else
            locksDim_.Remove(requesterId);
        MetaManager.MetaView?.GetSubView<UI.CameraSubView>()?.Dim(targetCamera, locksDim_.Count > 0);
    }
}
