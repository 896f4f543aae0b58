namespace Tolvane.Merrowdale.View;

/// <summary>The view of an event's garden.</summary>
public class LTEGardenGameView : GardenGameView;
