using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of the components that move the camera of a mode, such as the garden or the houses.</summary>
public abstract class CameraControl : Component, IUnloadable
{
    public virtual void Unload() => OnUnload();

    public abstract void Initialize(BaseGameView gameView);

    public virtual void OnViewDisplayChanged(bool isDisplay) => Enabled = isDisplay;

    public virtual void OnUnload() { }
}
