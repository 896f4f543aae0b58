using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Short messages that come and go by themselves: at the top of the screen, or rising from a point of it.</summary>
public class SystemTextSubView : MetaSubView
{
    private const float FadeSec = 0.25f, Rise = 100;

    public float defaultDuration = 1.75f;
    public UIObjectPool? systemTextPool, floatingTextPool;

    public static SystemTextSubView? instance => MetaManager.MetaView?.GetSubView<SystemTextSubView>();

    public void ShowSystemText(string text, float overrideDuration = -1)
    {
        // One message at a time: a second one takes the place of the first.
        systemTextPool?.ReleaseAll();
        if (systemTextPool?.Get<UISystemText>() is { } message)
            Play(message, text, overrideDuration, rise: 0);
    }

    /// <summary>The position is in pixels from the lower left corner.</summary>
    public void ShowFloatingText(string text, Vector2 screenPos, float overrideDuration = -1)
    {
        if (floatingTextPool?.Get<UISystemText>() is not { } message)
            return;
        message.Transform.Position = MetaView!.GetSubView<CameraSubView>()!.cameraDepth20!.ScreenToWorld(screenPos);
        Play(message, text, overrideDuration, Rise);
    }

    private void Play(UISystemText message, string text, float overrideDuration, float rise)
    {
        float duration = overrideDuration > 0 ? overrideDuration : defaultDuration;
        message.systemText!.Text = text;
        CanvasGroup group = message.GetComponent<CanvasGroup>()!;
        group.Alpha = 0;
        Tween.Fade(group, 1, FadeSec * 0.6f);
        RectTransform rect = (RectTransform)message.Transform;
        Vector2 from = rect.AnchoredPosition;
        Tween.Run(message, duration, Ease.OutExpo, t => rect.AnchoredPosition = from + new Vector2(0, rise * t));
        Tween.Run(message, FadeSec, Ease.InOutQuad, t => group.Alpha = 1 - t, () => message.GetComponent<GameObjectPoolChild>()?.Release(), delay: duration);
    }
}

public class UISystemText : Component
{
    public Label? systemText;
}
