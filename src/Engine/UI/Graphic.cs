using System.Numerics;

namespace Lantern;

/// <summary>A component that draws into a rectangle of a canvas, and that the pointer can hit.</summary>
public abstract class Graphic : Drawable
{
    [Configured] private bool hitTarget = true;

    /// <summary>Whether the pointer hits this graphic or passes through it.</summary>
    public bool HitTarget { get => hitTarget; set => hitTarget = value; }

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>Whether a point of the world lies in the rectangle.</summary>
    public virtual bool Contains(Vector3 world)
    {
        Vector2 place = Transform.WithoutExtraScale(Transform.InverseTransformPoint(world));
        return !Transform.IsFlat && Rect.Rect.Contains(place);
    }

    // State of the running fade, which continues while the game's time is paused.

    private float fadeFrom = 1, fadeTo = 1, fadeSeconds, fadeElapsed;

    /// <summary>The present value of a fade started with <see cref="FadeAlpha"/>.</summary>
    protected float Fade { get; private set; } = 1f;

    public void FadeAlpha(float alpha, float seconds)
    {
        (fadeFrom, fadeTo, fadeSeconds, fadeElapsed) = (Fade, alpha, seconds, 0);
        if (seconds <= 0)
            Fade = alpha;
        else
            Fader.Add(this);
    }

    internal bool StepFade()
    {
        fadeElapsed += Clock.UnscaledDelta;
        Fade = fadeElapsed >= fadeSeconds ? fadeTo : fadeFrom + (fadeTo - fadeFrom) * fadeElapsed / fadeSeconds;
        return fadeElapsed < fadeSeconds && !IsDestroyed;
    }

    private static class Fader
    {
        private static readonly List<Graphic> fading = [];

        static Fader() => FrameLoop.AddSystem(FramePhase.Animation, () => fading.RemoveAll(static g => !g.StepFade()));

        internal static void Add(Graphic graphic)
        {
            if (!fading.Contains(graphic))
                fading.Add(graphic);
        }
    }
}
