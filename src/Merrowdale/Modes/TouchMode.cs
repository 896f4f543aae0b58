using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>Taps whatever can be tapped in every panel, each time as if it were the first, and names what fails.</summary>
internal static class TouchMode
{
    private const float PlayedMinutes = 90, OpenSec = 1.5f, SettleSec = 0.5f, AnswerSec = 1, Step = 1 / 30f;

    internal static int Run(Options options)
    {
        PlayerData played = SimulateMode.Play(options.Simulate ?? PlayedMinutes);
        using GameSession session = GameSession.Begin(options, isPassing: true)!;
        using var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true) { IsSeen = false };
        session.Open(options);
        PictureMode.WaitForStart(host, played);
        HashSet<string> touched = [], failed = [];
        string doing = "";
        Log.Written += (level, _, _) =>
        {
            if (level == LogLevel.Error && failed.Add(doing))
                Console.WriteLine($"FAILS {doing}");
        };
        foreach (string panel in options.Panel != null ? [options.Panel] : Hook.Named("Tolvane.Merrowdale.View.PanelPreviews", "Names").Ask<string[]>([]))
            while (TouchNext(host, panel, touched, thing => doing = $"{panel}: {thing}")) { }
        Console.WriteLine($"{touched.Count} things tapped, {failed.Count} fail");
        return failed.Count == 0 ? 0 : 1;
    }

    /// <summary>False when the panel holds nothing new any more.</summary>
    private static bool TouchNext(GameHost host, string panel, HashSet<string> touched, Action<string> tell)
    {
        tell("opening it");
        OverlaySubView.instance!.CloseAllOverlays(includeCritical: true);
        FitMode.ComeHome(host);
        host.RunFor(SettleSec, Step);
        try { Hook.Named("Tolvane.Merrowdale.View.PanelPreviews", "Open").Call(panel); }
        // It is named already; the others are still to be looked at.
        catch (Exception) { return false; }
        host.RunFor(OpenSec, Step);
        // What stands in the world is the same behind every panel.
        string here = OverlaySubView.instance.GetAllOpenedOverlays().Any() ? panel : "";
        var hand = new Newcomer(host);
        if (hand.Look(isGreyToo: true).Find(thing => touched.Add(here + thing.Name)) is not { Name: { } name } target)
            return false;
        tell(name);
        hand.Tap(target.Place);
        host.RunFor(AnswerSec, Step);
        return true;
    }
}
