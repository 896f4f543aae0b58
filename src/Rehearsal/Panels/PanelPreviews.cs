using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens panels by name: for pictures, while one is being made. Each stands in the file of its room.</summary>
public static class PanelPreviews
{
    private static readonly Dictionary<string, (Preview Preview, RoomPreviews Room)> all = ClassEnumerator.GetClassesOfType<RoomPreviews>()
        .Select(static type => (RoomPreviews)Activator.CreateInstance(type)!)
        .SelectMany(static room => room.All.Select(preview => (preview, room)))
        .ToDictionary(static entry => entry.preview.Name);

    public static string[] Names() => [.. all.Keys.Order()];

    public static bool IsPlace(string name) => all.TryGetValue(name, out var found) && found.Preview.IsPlace;

    public static bool NamesRace(string name) => all.TryGetValue(name, out var found) && found.Preview.NamesRace;

    /// <summary>Back to the garden, from wherever a preview has led.</summary>
    public static void GoHome() => GameModes.instance?.Show(GameViewState.GardenGame);

    /// <summary>Leaves the event's garden for what is only there beside the one at home.</summary>
    public static bool GoHomeFor(string name)
    {
        if (GameModes.instance is not { houseGameView: null } || !all.TryGetValue(name, out var found) || !found.Room.IsAtHome)
            return false;
        EventGarden.Leave();
        return true;
    }

    /// <summary>Lets happen what the panel is about.</summary>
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

    /// <summary>As a player opens it, for measurements.</summary>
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
