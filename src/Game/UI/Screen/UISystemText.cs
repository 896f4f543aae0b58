using System.Collections;
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>A short message. It plays its own animation, and then returns to its pool.</summary>
public abstract class UISystemText : Component
{
    public Label? systemText;

    /// <summary>
    /// The topic of the message. A newer message about the same topic replaces this one; empty if nothing should replace it.
    /// </summary>
    public string Topic { get; set; } = "";

    public void SetText(string text) => systemText?.Text = text;

    /// <summary>Distance of the message from the edge of the screen, in canvas units.</summary>
    internal float FromEdge { get; set; }

    /// <summary>The size of the text's background, once it is laid out.</summary>
    internal virtual Vector2 Room => (systemText?.Transform.Parent as RectTransform)?.Size ?? default;

    public abstract IEnumerator Play(float duration);

    /// <summary>Hides the message early.</summary>
    public void Vanish()
    {
        StopAllRoutines();
        StartRoutine(Leave());
    }

    protected virtual IEnumerator Leave()
    {
        Release();
        yield break;
    }

    protected void Release() => GetComponent<GameObjectPoolChild>()?.Release();
}

/// <summary>A message that is shown and hidden by an animation.</summary>
public class UISystemAnimText : UISystemText
{
    private const float HideSec = 0.3f;

    public Animator? anim;

    public override IEnumerator Play(float duration)
    {
        anim?.SetTrigger("Show");
        yield return Wait.Seconds(duration);
        for (IEnumerator leave = Leave(); leave.MoveNext();)
            yield return leave.Current;
    }

    protected override IEnumerator Leave()
    {
        anim?.SetTrigger("Hide");
        yield return Wait.Seconds(HideSec);
        Release();
    }
}

/// <summary>A message that rises from where something happened, and fades.</summary>
public class UISystemFloatingText : UISystemText
{
    /// <summary>Duration of the fade-in and of the fade-out, as fractions of the time for which the message is shown.</summary>
    private const float Appears = 0.15f, Hides = 0.25f;

    public CanvasGroup? canvasGroup;
    public RectTransform? textTrans;
    public float moveDist = 100;

    /// <summary>The size of the message, including the distance by which it rises.</summary>
    internal override Vector2 Room => base.Room + new Vector2(0, moveDist);

    public override IEnumerator Play(float duration)
    {
        for (float elapsed = 0; elapsed <= duration; elapsed += Clock.Delta)
        {
            float part = elapsed / duration;
            canvasGroup!.Alpha = Ease.OutQuad.At(part / Appears) * (1 - Ease.InOutQuad.At((part - 1 + Hides) / Hides));
            textTrans!.AnchoredPosition = new Vector2(0, moveDist * Ease.OutExpo.At(part));
            yield return null;
        }
        Release();
    }
}
