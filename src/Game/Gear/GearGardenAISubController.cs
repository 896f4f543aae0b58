namespace Tolvane.Merrowdale.AI;

/// <summary>Handles gear: levelling it up with spare pieces, and crafting from blueprints.</summary>
public class GearGardenAISubController : AISubController;
