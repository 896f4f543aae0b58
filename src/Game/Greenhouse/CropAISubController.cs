namespace Tolvane.Merrowdale.AI;

/// <summary>A feature of the one-room garden.</summary>
public abstract class CoreGameAISubController : ControllerFeature<GameLogicContext>;

public class CropAISubController : CoreGameAISubController
{
    public void ConsumeCostAndUnlockCrop(string cropTemplateId) => this.Hook().Call(this, context, cropTemplateId);

    public void ConsumeCostToLvlUpCrop(string cropTemplateId) => this.Hook().Call(this, context, cropTemplateId);
}
