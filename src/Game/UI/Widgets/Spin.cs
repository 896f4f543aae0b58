/*
 * Turns by unscaled time; the default -140 makes a full turn in about 2.6 seconds.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Rotates its object continuously.</summary>
public class Spin : Component
{
    public float degreesPerSec = -140;

    protected override void EachFrame() => Transform.LocalAngle += degreesPerSec * Clock.UnscaledDelta;
}
