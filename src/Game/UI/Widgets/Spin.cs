using Lantern;

namespace Tolvane.UI;

/// <summary>Turns its object round and round.</summary>
public class Spin : Component
{
    public float degreesPerSec = -140;

    protected override void EachFrame() => Transform.LocalAngle += degreesPerSec * Clock.UnscaledDelta;
}
