using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>Feeds the pet of the current event until it is fully grown.</summary>
internal static class PetKeeper
{
    private const int SafeLines = 4;

    internal static void Play(GameModes modes, Action<string> news)
    {
        GardenGame game = modes.gardenGame;
        // The pet stays after its event has ended, so go on with it: the next event only starts when nothing is left to do for this pet.
        if (game.petEventManager.eventPet == null)
            return;
        news("pet");
        PetGranny.Take(game);
        if (PetGrowth.IsChoiceDue(game))
        {
            PetGrowth.Choices(game);
            modes.Feature<PetEventGardenAISubController>().EvolveOnce();
        }
        while (PetRaising.Biscuits(game) > 0 && !PetRaising.IsGrown(game) && !PetGrowth.IsChoiceDue(game))
            if (!Hand.Use<UIPetIncubatorView>(modes, "pets/pet", (panel, garden, _) => panel.Initialize(game, garden, isLastChance: false),
                panel => Hand.Press(panel.feedButton!.onPressTick, () => new IdleNum(PetRaising.Biscuits(game)), "\"Feed\"")))
                PetRaising.Feed(game, PetRaising.Biscuits(game));
        if (PetRaising.IsGrown(game))
            news("pet grown up: " + HomePlayerExt.Short(game.petEventManager.eventPet!.templateId));
        if (!PetRaising.CanAdopt(game))
            return;
        PetRaising.Adopt(game);
        news("pet: " + HomePlayerExt.Short(game.petEventManager.eventPet!.templateId));
    }

    /// <summary>
    /// Opens one box in each of the first rows of the pet tower and keeps the loot. Bees in a box end the climb and cost part of the loot.
    /// </summary>
    internal static void ClimbTower(GameModes modes, Action<string> news)
    {
        GardenGame game = modes.gardenGame;
        if (!PetTrainer.IsHere(game))
            return;
        news("tower of parcels");
        PetTrainer.TakeVisit(game);
        var load = new PetTowerData();
        double share = 1;
        foreach (TowerLine line in TowerLine.All.Take(SafeLines))
        {
            bool isStung = game.rng.Range(0, TowerLine.Boxes) < line.Bees;
            if (isStung)
            {
                share -= TowerLine.DroppedShare;
                break;
            }
            load.AddLoot(line.Loot[game.rng.Range(0, line.Loot.Length)]);
        }
        foreach (LootChest loot in load.Loot)
            game.GrantLoot(PetTower.Keep(loot, share), AnalyticsSource.Pet_MinigameReward);
    }
}
