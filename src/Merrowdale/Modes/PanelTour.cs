using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>Opens all panels, one after the other, in a garden after some hours of play.</summary>
internal sealed class PanelTour : IDisposable
{
    private const float PlayedMinutes = 90, SettleSec = 0.5f, Step = 1 / 30f;

    private readonly GameSession session;
    private readonly Options options;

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

    /// <summary>
    /// Closes all panels, opens this one and runs the game for some seconds. Returns false if opening it fails; the error has been logged.
    /// </summary>
    internal bool Open(string panel, float sec)
    {
        OverlaySubView.instance!.CloseAllOverlays(includeCritical: true);
        ComeHome(Host);
        try { Previews.Open(panel); }
        catch (Exception) { return false; }
        Host.RunFor(sec, Step);
        return true;
    }

    /// <summary>
    /// Returns to the garden. Some previews open another place, even an event's garden, where later previews wouldn't work.
    /// </summary>
    internal static void ComeHome(GameHost host)
    {
        if (TolSceneManager.instance is not { } scenes)
            return;
        Arrive();
        if (scenes.GetCurrentTolScene() != TolScene.Main)
            scenes.SetTolScene(TolScene.Main, allowSceneActivation: true);
        Arrive();
        Previews.GoHome();
        host.RunFor(SettleSec, Step);

        void Arrive()
        {
            while (scenes.isLoading)
                host.RunFor(SettleSec, Step);
        }
    }

    public void Dispose()
    {
        Host.Dispose();
        session.Dispose();
    }
}
