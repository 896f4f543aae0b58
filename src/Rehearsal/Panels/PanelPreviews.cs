using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens panels by name, to take pictures of them during development. The previews are defined in one file per feature.</summary>
public static class PanelPreviews
{
    private static readonly Dictionary<string, (Preview Preview, FeaturePreviews Feature)> all =
        ClassEnumerator.GetClassesOfType<FeaturePreviews>()
            .Select(static type => (FeaturePreviews)Activator.CreateInstance(type)!)
            .SelectMany(static feature => feature.All.Select(preview => (preview, feature)))
            .ToDictionary(static entry => entry.preview.Name);

    public static string[] Names() => [.. all.Keys.Order()];

    public static bool IsPlace(string name) => all.TryGetValue(name, out var found) && found.Preview.IsPlace;

    public static bool NamesRace(string name) => all.TryGetValue(name, out var found) && found.Preview.NamesRace;

    /// <summary>
    /// Returns to the garden from any other place. Ends a streak that a preview has broken: its page would open over other panels.
    /// </summary>
    public static void GoHome()
    {
        if (GameModes.instance is not { } modes)
            return;
        modes.Show(GameViewState.GardenGame);
        Streak.DailyStreak.StartOver(modes.gardenGame);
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
