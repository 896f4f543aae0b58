namespace Tolvane.Merrowdale.AI;

/// <summary>Gear: levels from spare pieces, and new pieces from blueprints.</summary>
public class GearGardenAISubController : AISubController;
