namespace Tolvane.Merrowdale.View;

/// <summary>
/// Displays an event's garden. A scene whose garden view has this type loads the event's garden instead of the player's own.
/// </summary>
public class LTEGardenGameView : GardenGameView;
