namespace Tolvane.Merrowdale.AI;

/// <summary>Base class of the greenhouse's controllers. Each of them runs one feature, such as crops, tables or perks.</summary>
public abstract class CoreGameAISubController : ControllerFeature<GameLogicContext>;
