namespace Tolvane.Merrowdale.View;

/// <summary>A panel, or another sight, opened with what the present game has to show.</summary>
/// <param name="Name">Begins with the word for all of its kind, so that they stand together in the list.</param>
internal sealed record Preview(string Name, Action<GardenGame, GardenGameView> Open)
{
    /// <summary>What has to have happened for it to have anything to show. How long that takes is never measured.</summary>
    internal Action<GardenGame>? Before { get; init; }

    /// <summary>It fills the window, and is looked at in large ones as well.</summary>
    internal bool IsPlace { get; init; }

    /// <summary>It speaks of the race, and each race has a name of its own.</summary>
    internal bool NamesRace { get; init; }
}
