using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>Opens all panels, one after the other, in a garden after some hours of play.</summary>
internal sealed class PanelTour : IDisposable
{
    private const float PlayedMinutes = 90, SettleSec = 0.5f, Step = 1 / 30f, RaceHours = 96;

    /// <summary>Number of races after which all kinds of them have been held.</summary>
    private const int MostRaces = 8;

    private readonly GameSession session;
    private readonly Options options;
    private readonly HashSet<string> unseen = [];

    internal PanelTour(Options options)
    {
        this.options = options;
        AllEventsDay.Go();
        PlayerData played = SimulateMode.Play(options.Simulate ?? PlayedMinutes);
        session = GameSession.Begin(options, isPassing: true)!;
        Host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true) { IsDrawn = false };
        session.Open(options);
        PictureMode.WaitForStart(Host, played);
    }

    internal GameHost Host { get; }

    /// <summary>All panels, or the one given on the command line.</summary>
    internal string[] Panels => options.Panel != null ? [options.Panel] : Previews.Names;

    /// <summary>Whether each panel could be seen whenever it was opened. Otherwise the check fails, since it has missed one.</summary>
    internal bool HasSeenAll => unseen.Count == 0;

    /// <summary>Yields all panels. Those that need another race come last, once the clock has moved on to it.</summary>
    internal IEnumerable<string> PanelsInTurn()
    {
        List<string> later = [];
        foreach (string panel in Panels)
            if (Previews.FitsRace(panel))
                yield return panel;
            else
                later.Add(panel);
        for (int race = 1; race < MostRaces && later.Count > 0; race++)
        {
            WaitForNextRace(Host);
            foreach (string panel in later.FindAll(Previews.FitsRace))
            {
                later.Remove(panel);
                yield return panel;
            }
        }
        foreach (string panel in later)
            Miss(panel, "no race has it");
    }

    internal static void WaitForNextRace(GameHost host) => new PictureStep.Sleep(RaceHours).Do(host);

    /// <summary>
    /// Comes home, opens this panel and runs the game for some seconds. Returns false and prints the reason if it can't be seen.
    /// </summary>
    internal bool Open(string panel, float sec)
    {
        ComeHome(Host);
        try
        {
            Open(Host, panel, sec, Step);
            return true;
        }
        catch (Exception e)
        {
            Miss(panel, e.Message);
            return false;
        }
    }

    /// <summary>Opens a panel and runs the game for some seconds. Throws an exception if the panel can't be seen then.</summary>
    internal static void Open(GameHost host, string panel, float sec, float step)
    {
        Previews.Open(panel);
        Arrive(host);
        host.RunFor(sec, step);
        if (Previews.WhyUnseen(panel) is { } reason)
            throw new InvalidOperationException(reason);
    }

    private void Miss(string panel, string reason)
    {
        if (unseen.Add(panel))
            Console.WriteLine($"UNSEEN {panel}: {reason}");
    }

    /// <summary>
    /// Closes all panels and returns to the garden. Some previews open another place, even an event's garden, where later previews wouldn't
    /// work.
    /// </summary>
    internal static void ComeHome(GameHost host)
    {
        if (TolSceneManager.instance is not { } scenes)
            return;
        // A tap may have started a story. Until it has ended, letters stay closed.
        OverlaySubView.instance?.GetOpenedOverlay<StorySkipButtonOverlay>()?.Button?.OnClick();
        OverlaySubView.instance?.CloseAllOverlays(includeCritical: true);
        Arrive(host);
        if (scenes.GetCurrentTolScene() != TolScene.Main)
            scenes.SetTolScene(TolScene.Main, allowSceneActivation: true);
        Arrive(host);
        Previews.GoHome();
        host.RunFor(SettleSec, Step);
    }

    private static void Arrive(GameHost host)
    {
        while (TolSceneManager.instance is { isLoading: true })
            host.RunFor(SettleSec, Step);
    }

    public void Dispose()
    {
        Host.Dispose();
        session.Dispose();
    }
}
