using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.AI;

/// <summary>Pets are where their bears are: in the lounge.</summary>
public static class PetGardenAISubControllerExt
{
    private const float First = 580, Between = 112;

    public static void OnUpdateFourFPS(PetGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        if (!PetRaising.IsKnown(game))
            return;
        string? young = PetRaising.Running(game) != null ? game.petEventManager.eventPet?.templateId : null;
        int place = 0;
        foreach (PetEventDef def in PetEventDef.GetAll())
        {
            string id = def.petTemplateId;
            bool isHere = id == young || game.avatarManager.IsPetEquipped(id, out _);
            Unit? unit = game.GetUnit(game.GetUnitIdByTemplateId(id));
            if (isHere && unit == null)
                Arrivals.Bring(context, game.Template.loungeFloorDef.defId, id, First + Between * place, null);
            else if (!isHere && unit != null)
                Arrivals.SendAway(context, unit);
            place = (place + 1) % 3;
        }
    }
}
