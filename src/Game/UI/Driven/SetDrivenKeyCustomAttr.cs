using Lantern;

namespace Tolvane.UI;

/// <summary>Lets code be one end of a driven key: it gives the value that drives, or hears the one that is driven.</summary>
public class SetDrivenKeyCustomAttr : Component, ISetDrivenKeyDriver, ISetDrivenKeyDriven
{
    public float driver, driven;

    public readonly Signal<float> onDrivenChanged = new();

    public void SetDriverValue(float driverValue) => driver = driverValue;

    public float GetDriverValue() => driver;

    public void SetDrivenValue(float value)
    {
        driven = value;
        onDrivenChanged.Invoke(value);
    }
}
