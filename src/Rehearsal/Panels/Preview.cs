namespace Tolvane.Merrowdale.View;

/// <summary>Opens a panel or a place with the data of the current game.</summary>
/// <param name="Name">Similar previews start with the same word, such as "pet", so that they are together in the sorted list.</param>
internal sealed record Preview(string Name, Action<GardenGame, GardenGameView> Open)
{
    /// <summary>Creates the situation that the preview shows, whatever others have changed. Not included in measurements.</summary>
    internal Action<GardenGame>? Before { get; init; }

    /// <summary>Whether the preview fills the window. Checks then also use large windows.</summary>
    internal bool IsPlace { get; init; }

    /// <summary>Whether the preview shows the name of the current race. Checks then open it for each race.</summary>
    internal bool NamesRace { get; init; }

    /// <summary>Whether the preview shows something in the garden or another place, and opens no panel.</summary>
    internal bool HasNoPanel { get; init; }

    /// <summary>Returns whether the preview can be opened during a race; null if it can during every race.</summary>
    internal Func<LiveEventDef?, bool>? Race { get; init; }
}
