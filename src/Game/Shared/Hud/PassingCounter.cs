using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A counter that appears when its resource is gained, and disappears a few seconds later.</summary>
public class PassingCounter : Component
{
    private const float RestSec = 2.8f, FadeSec = 0.25f;

    private float age, left = RestSec;

    public Action? Gone { get; set; }

    public void Stay() => left = RestSec;

    protected override void EachFrame()
    {
        age += Clock.Delta;
        left -= Clock.Delta;
        GetComponent<CanvasGroup>()?.Alpha = Math.Clamp(Math.Min(age, left) / FadeSec, 0, 1);
        if (left <= 0)
            Gone?.Invoke();
    }
}
