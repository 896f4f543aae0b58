using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Moves the camera of a mode.</summary>
public abstract class CameraControl : Component, IUnloadable
{
    public virtual void Unload() => OnUnload();

    public abstract void Initialize(BaseGameView gameView);

    public virtual void OnViewDisplayChanged(bool isDisplay) => Enabled = isDisplay;

    public virtual void OnUnload() { }
}
