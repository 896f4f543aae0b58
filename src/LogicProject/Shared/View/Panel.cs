using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens panels and shows messages.</summary>
internal static class Panel
{
    private const double SecondClickSec = 0.8;

    private static double aloneUntil;

    internal static T? Open<T>(string template, Action<T> fill) where T : UIOverlay
    {
        if (OverlaySubView.instance is not { } overlays || overlays.GetAllOpenedOverlays().Any(panel => panel.id == template)
            || overlays.Create<T>(template) is not { } panel)
            return null;
        panel.id = template;
        try
        {
            fill(panel);
        }
        catch
        {
            // If an exception occurs, remove the panel. Otherwise it would stay on the screen, incomplete, and cover the game.
            GameObject.Destroy(panel.GameObject);
            throw;
        }
        overlays.Open(panel);
        return panel;
    }

    /// <summary>Sets the height of the panel that directly contains this component.</summary>
    internal static void SetHeight(Component inside, float height)
    {
        if (inside.Transform.Parent is RectTransform panel)
            panel.SizeDelta = panel.SizeDelta with { Y = height };
    }

    /// <summary>
    /// Whether a panel may open by itself now: the player is present, the screen is free, no guide is running, and the delay from
    /// <see cref="DelayAutoOpen"/> is over.
    /// </summary>
    internal static bool IsFreeToOpen =>
        Presence.IsAnybodyThere && IsScreenFree && Clock.Time >= aloneUntil && Core.GameModes.instance?.guideAI.IsHaveGuideLock != true;

    /// <summary>
    /// Prevents panels from opening by themselves for some seconds, so that the player can first look around in a new place.
    /// </summary>
    internal static void DelayAutoOpen(double sec) => aloneUntil = Clock.Time + sec;

    /// <summary>Whether no panel is open and nothing is being loaded.</summary>
    internal static bool IsScreenFree =>
        OverlaySubView.instance is { } overlays && overlays.GetOpenedOverlayCount() + overlays.GetOpenedCriticalOverlayCount() == 0
            && TolSceneManager.instance?.isLoading != true;

    /// <summary>Opens a confirmation dialog, for actions that a single tap must not trigger.</summary>
    internal static void Ask(StringParamLoc title, StringParamLoc question, Action yes, bool isDestructive = false)
    {
        IgnoreSecondClick();
        new SystemDialog
        {
            Title = title,
            Content = question,
            Accept = "Word/Yes",
            Reject = "Word/Cancel",
            OnAccept = yes,
            IsDestructive = isDestructive,
            IsCritical = false
        }.Show();
    }

    /// <summary>
    /// Called when a question or new offers appear: ignores presses for a moment where the player has just clicked, so that the second
    /// click of a slow double click doesn't answer it.
    /// </summary>
    internal static void IgnoreSecondClick() => Pointer.HoldBack(SecondClickSec);

    /// <summary>Shows a message that the player has to confirm.</summary>
    internal static void Tell(string title, string text) =>
        new SystemDialog { Title = title, Content = text, Accept = "Word/Ok", IsCritical = false }.Show();

    /// <summary>Shows a short message above everything else. It disappears by itself.</summary>
    internal static void Say(string term, params object[] values)
    {
        if (SystemTextSubView.instance is not { } messages)
            return;
        string text = new StringParamLoc(term, values);
        messages.ShowSystemText(text, ReadingTime.Of(text));
    }

    /// <summary>Shows a short message that rises from a component and fades.</summary>
    internal static void SayAt(Component place, string term, params object[] values)
    {
        if (SystemTextSubView.instance is not { } messages)
            return;
        Vector3 top = place.Transform is RectTransform rect
            ? new(rect.GetWorldRect().Center.X, rect.GetWorldRect().Max.Y, 0)
            : place.Transform.Position;
        string text = new StringParamLoc(term, values);
        if ((place.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera ?? Camera.Main)?.WorldToScreen(top) is { } at)
            messages.ShowFloatingText(text, at, overrideDuration: ReadingTime.Of(text));
    }
}
