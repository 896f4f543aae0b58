namespace Tolvane.Merrowdale.AI;

/// <summary>Controller for gear. Its methods, which level up gear and craft it from blueprints, are in the logic module.</summary>
public class GearGardenAISubController : AISubController;
