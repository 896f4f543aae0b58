using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Makes an object follow the camera of its mode, by setting this camera as the driver of the object's <see cref="SetDrivenKey"/>.
/// </summary>
public class SetDrivenKeyByGameCamera : Component
{
    public SetDrivenKey? setDriveKey;

    /// <summary>Sets the camera as the driver of each entry in the <see cref="SetDrivenKey"/> that has no driver yet.</summary>
    public void SetCameraDriver()
    {
        if (setDriveKey == null)
            return;
        if (GetComponentInParent<BaseGameView>()?.GetSubView<CameraSubView>() is not { } cameras)
        {
            TolDebug.LogWarning("[SetDriveKeyByGameCamera].Start No CameraSubView found in parent hierarchy", this);
            return;
        }
        foreach (DrivenData data in setDriveKey.dataList)
            if (!data.driver.IsAlive())
                data.driver = cameras.targetCamera?.GameObject;
    }

    protected override void FirstFrame()
    {
        setDriveKey ??= GetComponent<SetDrivenKey>();
        if (setDriveKey == null)
            TolDebug.LogError("[SetDriveKeyByGameCamera].Start No SetDrivenKey component assigned");
        else
            SetCameraDriver();
    }
}
