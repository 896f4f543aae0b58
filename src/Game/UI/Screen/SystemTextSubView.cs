using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Short messages that come and go by themselves: at the top of the screen, or rising from a point of it.</summary>
public class SystemTextSubView : MetaSubView
{
    private const float FromTop = 250, FromBottom = 110;

    public float defaultDuration = 1.75f;
    public UIObjectPool? systemTextPool, systemTextCriticalPool, floatingTextPool;

    public static SystemTextSubView? instance => MetaManager.MetaView?.GetSubView<SystemTextSubView>();

    public void ShowSystemText(string text, float overrideDuration = -1) => ShowAtTop(systemTextPool, text, overrideDuration);

    /// <summary>The same for what went wrong.</summary>
    public void ShowSystemTextCritical(string text, float overrideDuration = -1) => ShowAtTop(systemTextCriticalPool, text, overrideDuration);

    /// <summary>The position is in pixels from the lower left corner.</summary>
    public void ShowFloatingText(string text, Vector2 screenPos, Canvas? canvas = null, float overrideDuration = -1)
    {
        if (floatingTextPool?.Get<UISystemText>() is not { } message)
            return;
        if (canvas != null)
            message.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        if (message.GetComponentInParent<Canvas>()?.DrawingCamera is { } camera)
            message.Transform.Position = camera.ScreenToWorld(screenPos);
        Play(message, text, overrideDuration);
    }

    /// <summary>
    /// One message at a time: a second one takes the place of the first. An open panel keeps its title and its buttons free: then
    /// messages stand at the lower edge.
    /// </summary>
    private void ShowAtTop(UIObjectPool? pool, string text, float overrideDuration)
    {
        systemTextPool?.ReleaseAll();
        systemTextCriticalPool?.ReleaseAll();
        if (pool?.Transform is not RectTransform place)
            return;
        bool isPanelOpen = OverlaySubView.instance is { } overlays && overlays.GetOpenedOverlayCount() + overlays.GetOpenedCriticalOverlayCount() > 0;
        place.AnchorMin = place.AnchorMax = new Vector2(0.5f, isPanelOpen ? 0 : 1);
        place.AnchoredPosition = new Vector2(0, isPanelOpen ? FromBottom : -FromTop);
        if (pool.Get<UISystemText>() is not { } message)
            return;
        Audio.AudioTrigger.PlaySound("toast");
        Play(message, text, overrideDuration);
    }

    /// <summary>Whoever is taken back early stops with it.</summary>
    private void Play(UISystemText message, string text, float overrideDuration)
    {
        message.SetText(text);
        message.StartRoutine(message.Play(overrideDuration > 0 ? overrideDuration : defaultDuration));
    }
}
