using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>Opens the gallery and every panel in windows of all shapes and in all languages, and names what can't be seen whole.</summary>
internal static class FitMode
{
    private const float PlayedMinutes = 90, OpenSec = 1.2f, SettleSec = 0.3f;

    /// <summary>As designed, wide, tall, tiny, square.</summary>
    private static readonly Vector2Int[] shapes = [new(270, 480), new(640, 360), new(180, 500), new(120, 160), new(320, 320)];

    internal static int Run(Options options)
    {
        float minutes = options.Simulate ?? PlayedMinutes;
        PlayerData? played = options.Gallery ? null : SimulateMode.Play(minutes);
        using GameSession? session = GameSession.Begin(options, isPassing: true);
        using var host = new GameHost("Merrowdale", shapes[0].X, shapes[0].Y, isHidden: true);
        session?.Open(options);
        if (!options.Gallery)
            PictureMode.WaitForStart(host, played);
        host.RunFor(OpenSec);
        OverlaySubView.instance?.CloseAllOverlays(includeCritical: true);
        HookRef previews = Hook.Named("Tolvane.Merrowdale.View.PanelPreviews", "Open");
        int count = 0;
        foreach (string language in options.Language != null ? [options.Language] : TermTable.Languages.Where(IsTranslated).ToArray())
        {
            TermTable.CurrentLanguage = language;
            var seen = new HashSet<string>();
            count += Look(host, options.Gallery ? "gallery" : "garden", language, seen);
            if (options.Gallery)
                continue;
            foreach (string panel in options.Panel != null ? [options.Panel] : Hook.Named("Tolvane.Merrowdale.View.PanelPreviews", "Names").Ask<string[]>([]))
            {
                previews.Call(panel);
                host.RunFor(OpenSec, step: 1 / 20f);
                count += Look(host, panel, language, seen);
                OverlaySubView.instance?.CloseAllOverlays(includeCritical: true);
                PanelTour.ComeHome(host);
                host.RunFor(SettleSec, step: 1 / 20f);
            }
        }
        Console.WriteLine($"{count} places that can't be seen whole");
        return count == 0 ? 0 : 1;
    }

    private static bool IsTranslated(string language) => language == TermTable.Languages[0] || TermTable.CountOf(language) > 0;

    /// <summary>Names each fault of a language once: what stands behind the panels would come with every one of them.</summary>
    private static int Look(GameHost host, string panel, string language, HashSet<string> seen)
    {
        int known = seen.Count;
        // Words grow and shrink with the language, panels with the window: one language is enough for all windows.
        foreach (Vector2Int shape in language == TermTable.Languages[0] ? shapes : shapes[..1])
        {
            host.Window.Resize(shape);
            host.RunFor(SettleSec, step: 1 / 20f);
            foreach (string fault in LayoutCheck.FindFaults())
                if (seen.Add(fault))
                    Console.WriteLine($"{panel}, {language}, {shape.X}x{shape.Y}: {fault}");
        }
        host.Window.Resize(shapes[0]);
        return seen.Count - known;
    }
}
