using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>
/// Opens the gallery, every place and every panel in windows of many shapes and in all languages, and reports what isn't fully visible.
/// </summary>
internal static class FitMode
{
    private const float PlayedMinutes = 90, OpenSec = 1.2f, SettleSec = 0.3f;
    private const int MostGreetings = 3;

    /// <summary>Window sizes for all checks: the shape that the game is designed for, then wide, tall, tiny and square.</summary>
    private static readonly Vector2Int[] shapes = [new(270, 480), new(640, 360), new(180, 500), new(120, 160), new(320, 320)];

    /// <summary>
    /// More window sizes, up to two screens side by side, for places such as the yard, whose background must fill the window.
    /// </summary>
    private static readonly Vector2Int[] placeShapes =
    [
        new(1080, 1920), new(1000, 1000), new(1440, 900), new(1920, 1080), new(2560, 1080), new(5120, 1440)
    ];

    private const string Garden = "garden", Loading = "loading", Mirror = "mirror";

    internal static int Run(Options options)
    {
        float minutes = options.Simulate ?? PlayedMinutes;
        AllEventsDay.Go();
        PlayerData? played = options.Gallery ? null : SimulateMode.Play(minutes);
        using GameSession? session = GameSession.Begin(options, isPassing: true);
        using var host = new GameHost("Merrowdale", shapes[0].X, shapes[0].Y, isHidden: true) { IsDrawn = false };
        session?.Open(options);
        if (!options.Gallery)
            PictureMode.WaitForStart(host, played);
        // Panels that greet the player open one after the other.
        for (int i = 0; i < MostGreetings; i++)
        {
            host.RunFor(OpenSec);
            OverlaySubView.instance?.CloseAllOverlays(includeCritical: true);
        }
        int count = 0;
        string[] panels = [.. options.Steps.OfType<PictureStep.Open>().Select(static step => step.Panel)];
        if (panels.Length == 0)
            panels = [.. Previews.Names, Loading, Mirror];
        if (!options.Gallery && !Previews.Have(panels.Except([Loading, Mirror])))
            return 1;
        string[] languages = options.Language != null ? [TermTable.CurrentLanguage] : [.. TermTable.Languages.Where(IsTranslated)];
        List<string> later = [.. panels.Where(static panel => !Previews.FitsRace(panel))];
        foreach (string language in languages)
            count += LookThrough(host, options.Gallery ? [] : [.. panels.Except(later)], language, options.Gallery ? "gallery" : Garden);
        if (!options.Gallery && panels.Where(Previews.NamesRace).ToArray() is var naming && naming.Length + later.Count > 0)
            count += LookAtOtherRaces(host, naming, later, languages);
        Console.WriteLine($"{count} places that can't be seen whole");
        return count == 0 ? 0 : 1;
    }

    /// <summary>
    /// Checks panels that name the race during every race except the current one, and the others, which need another race, as soon as it is
    /// held. Only one race runs at a time, so this moves the clock forward from race to race. Returns the number of errors.
    /// </summary>
    private static int LookAtOtherRaces(GameHost host, string[] naming, List<string> later, string[] languages)
    {
        int count = 0;
        HashSet<LiveEventType?> seen = [LiveEventDef.GetActive()?.eventType];
        for (PanelTour.WaitForNextRace(host); seen.Add(LiveEventDef.GetActive()?.eventType); PanelTour.WaitForNextRace(host))
        {
            string[] panels = [.. naming, .. later.Where(Previews.FitsRace)];
            later.RemoveAll(Previews.FitsRace);
            foreach (string language in languages)
                count += LookThrough(host, panels, language, Garden);
        }
        foreach (string panel in later)
            Console.Error.WriteLine($"{panel}: no race has it");
        return count + later.Count;
    }

    private static int LookThrough(GameHost host, string[] panels, string language, string place)
    {
        TermTable.CurrentLanguage = language;
        var seen = new HashSet<string>();
        int count = Look(host, place, language, seen);
        foreach (string panel in panels)
        {
            try
            {
                Open(panel, host);
                count += Look(host, panel, language, seen);
            }
            catch (Exception e)
            {
                Console.Error.WriteLine($"{panel}, {language}: can't be opened: {e.Message}");
                count++;
            }
            Leave(host);
        }
        return count;
    }

    private static void Open(string panel, GameHost host)
    {
        TolSceneManager scenes = TolSceneManager.instance!;
        switch (panel)
        {
            case Loading: scenes.LoadingStart(Loading); break;
            case Mirror:
                scenes.SetTolScene(TolScene.ChooseAvatar, allowSceneActivation: true);
                while (scenes.isLoading)
                    host.RunFor(SettleSec, step: 1 / 20f);
                break;
            default: PanelTour.Open(host, panel, OpenSec, step: 1 / 20f); return;
        }
        host.RunFor(OpenSec, step: 1 / 20f);
    }

    private static void Leave(GameHost host)
    {
        if (TolSceneManager.instance!.HasLock(Loading))
            TolSceneManager.instance.LoadingEnd(Loading);
        PanelTour.ComeHome(host);
        host.RunFor(SettleSec, step: 1 / 20f);
    }

    private static bool IsPlace(string panel) => panel is Garden or Loading or Mirror || Previews.IsPlace(panel);

    private static Vector2Int[] WindowsFor(string panel, string language)
    {
        if (language != TermTable.Languages[0])
            return shapes[..1];
        return IsPlace(panel) ? [.. shapes, .. placeShapes] : shapes;
    }

    private static bool IsTranslated(string language) => TermTable.MissingIn(language).Count() < TermTable.Terms.Count();

    /// <summary>
    /// Checks a panel in all windows and prints the errors, each once per language. An error in the place behind the panels would otherwise
    /// be reported for every panel.
    /// </summary>
    private static int Look(GameHost host, string panel, string language, HashSet<string> seen)
    {
        int known = seen.Count;
        // Each language is checked in one window size. The other sizes are checked in one language only: texts don't change with the size.
        foreach (Vector2Int shape in WindowsFor(panel, language))
        {
            host.Window.Resize(shape);
            host.RunFor(SettleSec, step: 1 / 20f);
            foreach (string fault in IsPlace(panel)
                ? LayoutCheck.FindFaults().Concat(BackdropCheck.FindFaults())
                : LayoutCheck.FindFaults())
                if (seen.Add(fault))
                    Console.Error.WriteLine($"{panel}, {language}, {shape.X}x{shape.Y}: {fault}");
        }
        host.Window.Resize(shapes[0]);
        return seen.Count - known;
    }
}
