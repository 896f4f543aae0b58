using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens a panel from its template, filled before it is seen; once, however often it is asked for.</summary>
internal static class Panel
{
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
            // What could not be filled must not stand half empty over the game.
            GameObject.Destroy(panel.GameObject);
            throw;
        }
        overlays.Open(panel);
        return panel;
    }

    /// <summary>A panel that has less to say than usual ends earlier.</summary>
    internal static void SetHeight(Component inside, float height)
    {
        if (inside.Transform.Parent is RectTransform panel)
            panel.SizeDelta = panel.SizeDelta with { Y = height };
    }

    /// <summary>
    /// Something may open by itself: somebody is there and looks at the garden, and nobody leads them through a first step.
    /// </summary>
    internal static bool IsFreeToOpen =>
        Presence.IsAnybodyThere && IsScreenFree && Clock.Time >= aloneUntil && Core.GameModes.instance?.guideAI.IsHaveGuideLock != true;

    /// <summary>Who has just arrived looks round first: for so long nothing opens by itself.</summary>
    internal static void LeaveAlone(double sec) => aloneUntil = Clock.Time + sec;

    /// <summary>Nothing is open, nothing is being loaded.</summary>
    internal static bool IsScreenFree =>
        OverlaySubView.instance is { } overlays && overlays.GetOpenedOverlayCount() + overlays.GetOpenedCriticalOverlayCount() == 0
            && TolSceneManager.instance?.isLoading != true;

    /// <summary>Asks before something is done that a tap alone should not do.</summary>
    internal static void Ask(StringParamLoc title, StringParamLoc question, Action yes, bool isDestructive = false) =>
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

    /// <summary>Something to read, with one way on.</summary>
    internal static void Tell(string title, string text) =>
        new SystemDialog { Title = title, Content = text, Accept = "Word/Ok", IsCritical = false }.Show();

    /// <summary>A short message over everything else.</summary>
    internal static void Say(string term, params object[] values) =>
        SystemTextSubView.instance?.ShowSystemText(new StringParamLoc(term, values));

    /// <summary>A short answer that rises from what it is about.</summary>
    internal static void SayAt(Component place, string term, params object[] values)
    {
        Vector3 top = place.Transform is RectTransform rect
            ? new(rect.GetWorldRect().Center.X, rect.GetWorldRect().Max.Y, 0)
            : place.Transform.Position;
        if ((place.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera ?? Camera.Main)?.WorldToScreen(top) is { } at)
            SystemTextSubView.instance?.ShowFloatingText(new StringParamLoc(term, values), at);
    }
}
