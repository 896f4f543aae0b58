using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens panels by name, to take pictures of them during development. The previews are defined in one file per feature.</summary>
public static class PanelPreviews
{
    /// <summary>Longer than any check looks at a preview.</summary>
    private const double QuietSec = 3600;

    private static readonly Dictionary<string, (Preview Preview, FeaturePreviews Feature)> all =
        ClassEnumerator.GetClassesOfType<FeaturePreviews>()
            .Select(static type => (FeaturePreviews)Activator.CreateInstance(type)!)
            .SelectMany(static feature => feature.All.Select(preview => (preview, feature)))
            .ToDictionary(static entry => entry.preview.Name);

    public static string[] Names() => [.. all.Keys.Order()];

    public static bool IsPlace(string name) => all.TryGetValue(name, out var found) && found.Preview.IsPlace;

    public static bool NamesRace(string name) => all.TryGetValue(name, out var found) && found.Preview.NamesRace;

    /// <summary>Whether the preview can be opened during the current race.</summary>
    public static bool FitsRace(string name) =>
        !all.TryGetValue(name, out var found) || found.Preview.Race?.Invoke(LiveEventDef.GetActive()) != false;

    /// <summary>
    /// Returns to the garden from any other place. From then on, no panel opens by itself: it would cover what the previews show.
    /// </summary>
    public static void GoHome()
    {
        if (GameModes.instance is not { } modes)
            return;
        modes.Show(GameViewState.GardenGame);
        Panel.DelayAutoOpen(QuietSec);
    }

    /// <summary>Returns why the preview can't be seen after it was opened; null if it can.</summary>
    public static string? WhyUnseen(string name)
    {
        UIOverlay? front = OverlaySubView.instance?.GetFrontOverlay();
        if (!all.TryGetValue(name, out var found) || !found.Preview.HasNoPanel)
            return front == null ? "nothing opens" : null;
        bool isAtHome = GameModes.instance?.ShownGame is GardenGame and not LTEGardenGame;
        return front != null ? $"it lies under {front.GameObject.Path}" : found.Preview.IsPlace && isAtHome ? "nothing opens" : null;
    }

    /// <summary>Leaves the event's garden if the preview needs the garden at home. Returns whether it did.</summary>
    public static bool GoHomeFor(string name)
    {
        if (GameModes.instance is not { houseGameView: null } || !all.TryGetValue(name, out var found) || !found.Feature.IsAtHome)
            return false;
        EventGarden.Leave();
        return true;
    }

    /// <summary>Creates the situation that the panel shows.</summary>
    public static void Prepare(string name)
    {
        if (GameModes.instance is { gardenGameView: not null } modes && all.TryGetValue(name, out var found))
            found.Preview.Before?.Invoke(modes.gardenGame);
    }

    public static void Open(string name)
    {
        Prepare(name);
        OpenPrepared(name);
    }

    /// <summary>Opens the panel as a player does, for measurements.</summary>
    public static void OpenPrepared(string name)
    {
        if (GameModes.instance is not { gardenGameView: { } view } modes)
            Log.Error("[PanelPreviews] There is no garden to open it over.");
        else if (all.TryGetValue(name, out var found))
            found.Preview.Open(modes.gardenGame, view);
        else
            Log.Error($"[PanelPreviews] There is no \"{name}\", only {string.Join(", ", Names())}.");
    }
}
