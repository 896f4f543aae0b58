using Tolvane;
using Tolvane.Analytics;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Events;

public sealed class PetCrateTests : IDisposable
{
    private readonly GameModes modes;
    private readonly GameClock clock = new(new DateTimeOffset(2026, 10, 13, 9, 0, 0, TimeSpan.Zero));

    public PetCrateTests()
    {
        modes = PlayedGame.Begin();
        modes.gardenGame.metaPerksManager.GetOrAddPerk("Renown").lvl = 5;
        PetLife.Instance.Follow(Game, null);
    }

    private GardenGame Game => modes.gardenGame;

    public void Dispose() => clock.Dispose();

    [Fact]
    public void A_hundred_pet_crates_contain_the_number_of_biscuits_in_the_reward_table()
    {
        PetEventManager state = Game.petEventManager;
        int expected = 0;
        for (int i = 0; i < 100; i++)
        {
            state.ModFloorCrateCharges(+20);
            PetCrates.Drop(Game, default);
            if (Game.GetItem(Game.floorManager.GetOrAddFloor(Game.Template.loungeFloorDef.defId).itemsManager.items.Keys.FirstOrDefault(
                )) is { } crate)
            {
                int before = PetRaising.Biscuits(Game);
                PetCrates.Open(modes.gardenGameAI.context, crate);
                Assert.Equal(before + (int)crate.chest!.dropCount.Standard(), PetRaising.Biscuits(Game));
            }
            Assert.Equal(19, state.GetFloorCrateCharges());
        }
        expected = BalloonLoad.All.Sum(static load => load.Biscuits * load.Percent);
        Assert.Equal(expected, PetRaising.Biscuits(Game));
    }

    [Fact]
    public void A_pet_event_ends_only_after_the_last_useful_biscuits_and_an_unfinished_pet_stays()
    {
        (string old, Pet pet) = (Game.petEventManager.eventId!, Game.petEventManager.eventPet!);
        // The player already owns a pet of this kind.
        Game.petManager.AddPet(Pet.CreateNew(pet.templateId, 0, 0));
        Game.petEventManager.ModPetFood(PetRaising.BiscuitsTo(Game, 0) + 7, AnalyticsSource.Cheat);
        clock.Now = clock.Now.AddDays(14);
        PetLife.Instance.Follow(Game, null);
        Assert.Equal(old, Game.petEventManager.eventId);

        // The next event doesn't start while the player has enough biscuits for the pet to grow, so feed it. With the biscuits that Granny
        // Crumb had baked, it grows by two sizes.
        while (PetRaising.HasEnoughForNext(Game))
            PetRaising.Feed(Game, 1000);
        PetGrowth.Choose(Game, PetGrowth.LeaveAsItIs);
        PetLife.Instance.Follow(Game, null);
        Assert.Equal(7 + 6 * PetGranny.OnPlate(Game) - PetRaising.BiscuitsTo(Game, 1), PetRaising.Biscuits(Game));
        Assert.Equal((PetEventDef.GetActive()!.id, pet, 2),
            (Game.petEventManager.eventId, Game.petEventManager.eventPet, Game.petEventManager.petLvl));
    }

    [Fact]
    public void Granny_Crumb_stops_baking_for_a_grown_pet_and_her_biscuits_are_collected()
    {
        clock.Now = DateTimeOffset.FromUnixTimeSeconds(PetEventDef.GetById(Game.petEventManager.eventId)!.startAt).AddHours(9);
        Assert.True(PetGranny.IsReady(Game));
        const int bowl = 5000;
        Game.petEventManager.ModPetFood(bowl, AnalyticsSource.Cheat);
        int eaten = 0;
        while (!PetRaising.IsGrown(Game))
        {
            eaten += PetRaising.BiscuitsTo(Game, Game.petEventManager.petLvl);
            PetRaising.Feed(Game, bowl);
            if (PetGrowth.IsChoiceDue(Game))
                PetGrowth.Choose(Game, PetGrowth.LeaveAsItIs);
        }
        // Nine hours into the week there are three plates: one was ready when it began, and one was added every four hours.
        Assert.Equal(bowl - eaten + 3 * PetGranny.OnPlate(Game), PetRaising.Biscuits(Game));
        clock.Now = clock.Now.AddDays(2);
        Assert.False(PetGranny.IsReady(Game));

        clock.Now = clock.Now.AddDays(6);
        PetLife.Instance.Follow(Game, null);
        Assert.True(PetGranny.IsReady(Game));
        // The player now owns a fully grown pet, so the next one needs more biscuits.
        Assert.True(Enumerable.Range(0, PetGrowth.Steps[^1].Level).Sum(level => PetRaising.BiscuitsTo(Game, level)) > eaten);
    }
}
