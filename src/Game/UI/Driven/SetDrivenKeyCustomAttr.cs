using Lantern;

namespace Tolvane.UI;

/// <summary>Lets code provide the driving value of a <see cref="SetDrivenKey"/>, or receive the driven one.</summary>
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
