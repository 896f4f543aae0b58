using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>Checks the centre of every button in every panel and reports buttons that are covered by something else.</summary>
internal static class ReachMode
{
    private const float OpenSec = 1;

    /// <summary>The minimum width of a visible button in pixels. Smaller ones are collapsed.</summary>
    private const float LeastSize = 2;

    internal static int Run(Options options)
    {
        using var tour = new PanelTour(options);
        if (!Previews.Have(tour.Panels))
            return 1;
        var named = new HashSet<string>();
        int count = 0;
        foreach (string panel in tour.PanelsInTurn())
        {
            if (!tour.Open(panel, OpenSec))
                continue;
            foreach (UIButton button in InFront())
            {
                // Skip disabled buttons that pass taps on to the card behind them, which then explains why they are disabled.
                if (MiddleOf(button) is not { } middle || !button.Interactable && button.GetComponent<Graphic>() is { HitTarget: false })
                    continue;
                count++;
                Component? hit = Pointer.HitAt(middle, out _);
                if (!IsReached(button, hit) && named.Add(button.GameObject.Path))
                    Console.WriteLine($"OUT OF REACH {panel}: {button.GameObject.Path} lies under {hit?.GameObject.Path}");
            }
        }
        Console.WriteLine($"{count} buttons pointed at, {named.Count} out of reach");
        return named.Count == 0 && count > 0 && tour.HasSeenAll ? 0 : 1;
    }

    /// <summary>The buttons of the front panel, which blocks taps on everything behind it. Without a panel, all buttons.</summary>
    private static List<UIButton> InFront()
    {
        List<UIButton> found = [];
        if (OverlaySubView.instance!.GetFrontOverlay() is { } panel)
            panel.GameObject.GetComponentsInChildren(found);
        else
            foreach (GameObject root in Scenes.All.Append(Scenes.Kept).SelectMany(static scene => scene.Roots))
                root.GetComponentsInChildren(found);
        return found;
    }

    /// <summary>Returns the centre of a button in pixels; null if it isn't visible.</summary>
    private static Vector2? MiddleOf(UIButton button)
    {
        if (button.GetCamera() is not { IsActiveAndEnabled: true } camera || button.Transform is not RectTransform rect)
            return null;
        Rect area = rect.GetWorldRect();
        Vector2 place = camera.WorldToScreen(new Vector3(area.Center, 0)),
            size = camera.WorldToScreen(new Vector3(area.Max, 0)) - camera.WorldToScreen(new Vector3(area.Min, 0));
        bool isOnScreen = place is { X: > 0, Y: > 0 } && place.X < Camera.ScreenSize.X && place.Y < Camera.ScreenSize.Y;
        bool isCut = button.GetComponentInParent<RectClip>() is { } clip && !clip.WorldRect.Contains(area.Center);
        bool isClear = button.GetComponentInParent<CanvasGroup>() is { AlphaInTree: < 0.01f };
        return isOnScreen && size.X > LeastSize && !isCut && !isClear ? place : null;
    }

    /// <summary>
    /// Whether a tap hits the button, or a smaller one on top of it. Signs in the world may be covered by the interface, because the player
    /// can scroll until they are free.
    /// </summary>
    private static bool IsReached(UIButton button, Component? hit)
    {
        for (Component? taker = hit?.GetComponentInParent<IClickable>() as Component; taker
            != null; taker = taker.Transform.Parent?.GetComponentInParent<IClickable>() as Component)
            if (taker.GameObject == button.GameObject)
                return true;
        return button.GetComponentInParent<Canvas>() is { Mode: CanvasMode.World }
            && hit?.GetComponentInParent<Canvas>() is { Mode: CanvasMode.Screen };
    }
}
