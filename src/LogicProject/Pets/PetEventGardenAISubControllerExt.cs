/*
 * Lets the pets, the trainer and Granny catch up on each update, then counts down to the next
 * balloon and leaves its launch to PetCrates. The countdown is kept per game.
 */
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.AI;

/// <summary>Runs the pet event, and sends a balloon with biscuits every few minutes.</summary>
public static class PetEventGardenAISubControllerExt
{
    private const float BetweenTinsSec = 150;

    /// <summary>
    /// The first balloon is due after 150 / 3 = 50 seconds.
    /// </summary>
    private static readonly PerGame<float> secTillTin = new(BetweenTinsSec / 3);

    /// <summary>Corrects saves from versions before 1.1.8.</summary>
    public static void FirstUpdate(PetEventGardenAISubController feature, GardenLogicContext context) =>
        PetRaising.MeetAgain(context.Game);

    public static void OnUpdateFourFPS(PetEventGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        PetLife.Instance.Follow(game, context.View);
        PetTrainer.Follow(context);
        PetGranny.Follow(game);
        // The timer is tested first, so it runs down even without a pet or charges; a balloon is
        // then sent at the first update that allows it.
        if ((secTillTin[game] -= deltaTime) > 0 || PetRaising.Running(game) == null || game.petEventManager.GetFloorCrateCharges() <= 0)
            return;
        secTillTin[game] = BetweenTinsSec;
        PetCrates.Send(context);
    }

    public static void FeedPetFood(this PetEventGardenAISubController feature, int amt) => PetRaising.Feed(feature.Garden.Game, amt);

    public static void EvolveOnce(this PetEventGardenAISubController feature) => PetGrowth.Choose(feature.Garden.Game, 0);
}
