/*
 * Declares an AI sub-controller that adds no members to AISubController.
 */
namespace Tolvane.Merrowdale.AI;

public class OutfitGardenAISubController : AISubController;
