/*
 * Decides on each update what the pet event sends and which pets stand in the lounge. The first
 * controller lets the trainer and Granny catch up, may open the last-chance dialog, and sends a
 * balloon when its timer has run out. The second compares the pets that belong in the lounge with
 * the units that exist, and acts only where the two differ.
 */
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>The pet of the week. Now and then the bears find a tin of biscuits for it.</summary>
public static class PetEventGardenAISubControllerExt
{
    private const float BetweenTinsSec = 150;

    /// <summary>
    /// One timer for all games. FirstUpdate has to set it to 150 / 3 = 50 seconds before the
    /// updates begin: from its initial zero, the first update could already send a balloon.
    /// </summary>
    private static float secTillTin;

    public static void FirstUpdate(PetEventGardenAISubController feature, GardenLogicContext context)
    {
        secTillTin = BetweenTinsSec / 3;
        PetCrates.Reset();
    }

    public static void OnUpdateFourFPS(PetEventGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        PetRaising.Follow(game);
        PetTrainer.Follow(context);
        PetGranny.Follow(game);
        if (context.View is { } view && Panel.IsFreeToOpen && PetRaising.IsLastChance(game))
            PetHudButtonExt.Open(game, view, isLastChance: true);
        // Counts down even while no pet is there or no charge is left, so the next balloon then
        // needs no new wait.
        if ((secTillTin -= deltaTime) > 0 || PetRaising.Running(game) == null || game.petEventManager.GetFloorCrateCharges() <= 0)
            return;
        secTillTin = BetweenTinsSec;
        PetCrates.Send(context);
    }

    public static void FeedPetFood(PetEventGardenAISubController feature, GardenLogicContext context, int amt) => PetRaising.Feed(context.Game, amt);

    public static void EvolvePetOnce(PetEventGardenAISubController feature, GardenLogicContext context) => PetGrowth.Choose(context.Game, 0);
}

/// <summary>Pets are where their bears are: in the lounge.</summary>
public static class PetGardenAISubControllerExt
{
    private const float First = 580, Between = 112;

    public static void OnUpdateFourFPS(PetGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        if (!PetRaising.IsKnown(game))
            return;
        // Null when no pet's week is running; then only equipped pets belong here.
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
            // Moves on for each definition, whether or not its pet is here, so a pet's place
            // depends only on its position in the list: 580, 692, 804, then 580 again for the
            // fourth.
            place = (place + 1) % 3;
        }
    }
}
