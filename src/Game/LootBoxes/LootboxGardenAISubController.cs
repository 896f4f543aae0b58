/*
 * Adds nothing to AISubController: the timers run, but the hooks they call are empty.
 */
namespace Tolvane.Merrowdale.AI;

public class LootboxGardenAISubController : AISubController;
