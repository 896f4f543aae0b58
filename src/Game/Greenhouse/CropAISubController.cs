namespace Tolvane.Merrowdale.AI;

/// <summary>A feature of the greenhouse.</summary>
public abstract class CoreGameAISubController : ControllerFeature<GameLogicContext>;

public class CropAISubController : CoreGameAISubController;
