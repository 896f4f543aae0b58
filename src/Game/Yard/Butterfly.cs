/*
 * Derives position and wing width each frame from the clock and the values stored in Created, so
 * no drift builds up.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Lets a butterfly fly around its place in wide loops.</summary>
public class Butterfly : Component
{
    public Vector2 range = new(0.8f, 0.35f);
    public float pace = 0.4f, beat = 11;

    private Vector3 home, size;

    protected override void Created() => (home, size) = (Transform.LocalPosition, Transform.LocalScale);

    protected override void EachFrame()
    {
        // Adding home.X shifts the phase, so butterflies at different X positions don't move in
        // step.
        double t = Clock.Time * pace + home.X;
        Transform.LocalPosition = home + new Vector3((float)Math.Sin(t) * range.X, (float)Math.Sin(t * 2.3) * range.Y, 0);
        // The width factor runs from 0.35 to 1.
        Transform.LocalScale = size with { X = size.X * (0.35f + 0.65f * (float)Math.Abs(Math.Sin(Clock.Time * beat))) };
    }
}
