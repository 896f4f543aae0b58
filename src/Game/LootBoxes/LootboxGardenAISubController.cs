namespace Tolvane.Merrowdale.AI;

/// <summary>Boxes that keys open.</summary>
public class LootboxGardenAISubController : AISubController;
