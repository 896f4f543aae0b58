namespace Tolvane.Merrowdale.View;

/// <summary>The garden on the screen.</summary>
public class GardenGameView : BaseGameView;
