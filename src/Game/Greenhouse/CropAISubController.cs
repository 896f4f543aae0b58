/*
 * A crop controller that takes all its behaviour from its base class.
 */
namespace Tolvane.Merrowdale.AI;

public class CropAISubController : CoreGameAISubController;
