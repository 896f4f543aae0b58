namespace Tolvane.Merrowdale.View;

/// <summary>The garden of an event, seen as every other.</summary>
public class LTEGardenGameView : GardenGameView;
