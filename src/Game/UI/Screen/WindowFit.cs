using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Base class of components that fit their object to the window when they are activated and whenever the window's size changes.
/// </summary>
public abstract class WindowFit : Component
{
    private Vector2Int fitted;

    protected override void Activated() => FitAgain();

    protected override void EachFrame()
    {
        if (Camera.ScreenSize != fitted)
            FitAgain();
    }

    protected abstract void Fit();

    protected void FitAgain()
    {
        fitted = Camera.ScreenSize;
        if (fitted is { X: > 0, Y: > 0 })
            Fit();
    }
}
