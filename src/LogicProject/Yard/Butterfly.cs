/*
 * Two sine waves of time move the butterfly around the position it was created at, while a faster
 * one narrows its width.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Wanders about its place in wide loops, and beats its wings.</summary>
public class Butterfly : Component
{
    public Vector2 range = new(0.8f, 0.35f);
    public float pace = 0.4f, beat = 11;

    private Vector3 home, size;

    protected override void Created() => (home, size) = (Transform.LocalPosition, Transform.LocalScale);

    protected override void EachFrame()
    {
        // Adding home.X shifts the phase, so butterflies at different x positions don't move in
        // step.
        float t = (float)Clock.Time * pace + home.X;
        Transform.LocalPosition = home + new Vector3(MathF.Sin(t) * range.X, MathF.Sin(t * 2.3f) * range.Y, 0);
        Transform.LocalScale = size with { X = size.X * (0.35f + 0.65f * MathF.Abs(MathF.Sin((float)Clock.Time * beat))) };
    }
}
