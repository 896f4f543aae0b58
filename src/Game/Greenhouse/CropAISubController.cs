namespace Tolvane.Merrowdale.AI;

/// <summary>A feature of the one-room garden.</summary>
public abstract class CoreGameAISubController : ControllerFeature<GameLogicContext>;

public class CropAISubController : CoreGameAISubController;
