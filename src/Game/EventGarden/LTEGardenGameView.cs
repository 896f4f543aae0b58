namespace Tolvane.Merrowdale.View;

/// <summary>The garden of an event on the screen.</summary>
public class LTEGardenGameView : GardenGameView;
