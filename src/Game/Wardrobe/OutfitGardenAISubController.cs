namespace Tolvane.Merrowdale.AI;

public class OutfitGardenAISubController : AISubController
{
    public void LvlUpOutfit(string outfitTemplateId) => this.Hook().Call(this, context, outfitTemplateId);
}
