/*
 * Overlaps punches and scale tweens on one object and checks that they leave its size unchanged
 * once all have ended.
 */
using System.Numerics;
using Lantern;

namespace Merrowdale.Tests.Animation;

public sealed class TweenTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    [Fact]
    public void After_overlapping_scale_animations_an_object_has_its_own_size_again()
    {
        Transform thing = new GameObject("thing").Transform;
        void Pass(int frames)
        {
            for (int i = 0; i < frames; i++)
                FrameLoop.Run(0.02f);
        }

        Tween.Punch(thing, 0.3f, 0.4f);
        Pass(5);
        Assert.NotEqual(1, thing.LocalScale.X);
        Tween.Scale(thing, 0.9f, 0.06f);
        Pass(5);
        Tween.Punch(thing, 0.2f, 0.4f);
        Tween.Scale(thing, 1, 0.2f);
        Pass(5);
        Tween.Punch(thing, 0.2f, 0.3f);
        Pass(8);
        // Mirrors the object 0.16 seconds into a punch of 0.3, so the running animation must keep
        // the new sign.
        thing.LocalScale *= new Vector3(-1, 1, 1);
        Pass(30);
        Assert.Equal((-1, 1), (thing.LocalScale.X, thing.LocalScale.Y));
    }
}
