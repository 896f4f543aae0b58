using Lantern;

namespace Tolvane.UI;

/// <summary>The base of components that fit their object to the window, again after each change of the window's size.</summary>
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
