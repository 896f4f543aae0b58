/*
 * Advances the running pet by one turn: settles a growth choice that is due, always with option 0,
 * then feeds it and adopts it as soon as that is allowed.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Pets;

namespace Merrowdale.Simulation;

/// <summary>Feeds the pet of the season until it can move in.</summary>
internal static class PetKeeper
{
    internal static void Play(GameModes modes, Action<string> news)
    {
        GardenGame game = modes.gardenGame;
        if (PetRaising.Running(game) == null)
            return;
        news("pet");
        PetGranny.Take(game);
        if (PetGrowth.IsChoiceDue(game))
        {
            PetGrowth.Choices(game);
            PetGrowth.Choose(game, 0);
        }
        // Feeding pauses when a new choice falls due; the next call settles it first.
        while (PetRaising.Biscuits(game) > 0 && !PetRaising.IsGrown(game) && !PetGrowth.IsChoiceDue(game))
            PetRaising.Feed(game, PetRaising.Biscuits(game));
        if (!PetRaising.CanAdopt(game))
            return;
        PetRaising.Adopt(game);
        news("pet: " + HomePlayerExt.Short(game.petEventManager.eventPet!.templateId));
    }
}
