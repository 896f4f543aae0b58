using Tolvane;
using Tolvane.Analytics;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

/// <summary>The event pet of the week, with the real calendar and the real rules.</summary>
public sealed class PetTests : IDisposable
{
    private readonly GameRun run = new();
    private readonly GameClock clock = new();

    public void Dispose()
    {
        clock.Dispose();
        run.Dispose();
    }

    [Fact]
    public void A_fully_grown_event_pet_joins_the_players_pets_when_its_week_ends()
    {
        run.Start();
        run.Save.playerData.metaSave.perksManager.GetOrAddPerk("Renown").lvl = 5;
        var modes = new GameModes();
        modes.Load(run.Save.playerData);
        GardenGame garden = modes.gardenGame;
        PetEventGardenAISubController feature = modes.gardenGameAI.GetAISubController<PetEventGardenAISubController>()!;
        feature.OnFirstUpdate();
        feature.OnUpdateFourFPS(0.25f);
        PetEventManager state = garden.petEventManager;
        string kind = state.eventPet!.templateId;

        Feed(50);
        Assert.Equal((0, 0), (state.petLvl, state.petXp));
        state.ModPetFood(2000, AnalyticsSource.Cheat);
        Grow();
        // The pet grows no further until the player has chosen its new look.
        Assert.Equal((2, 0), (state.petLvl, state.eventPet.tier));
        Evolve();
        Evolve();
        Assert.Equal(1, state.eventPet.tier);
        Grow();
        Evolve();
        Assert.NotNull(PetOutfitTemplate.GetById(state.eventPet.oAccId));
        Grow();
        Assert.Equal((8, 0), (state.petLvl, garden.petManager.GetPetCount()));

        long end = PetEventDef.GetActive()!.endAt;
        clock.Now = DateTimeOffset.FromUnixTimeSeconds(end + 10);
        feature.OnUpdateFourFPS(0.25f);
        // The event's time is over, but the pet is only added to the player's pets once its last look is chosen and no biscuits are left.
        Assert.Null(garden.petManager.GetPet(kind));
        Evolve();
        state.ModPetFood(-2000, AnalyticsSource.Cheat);
        feature.OnUpdateFourFPS(0.25f);
        Assert.Equal(3, garden.petManager.GetPet(kind)!.tier);
        Assert.Equal((0, IdleNum.zero), (state.petLvl, state.resourceManager.Get(SpecType.PetFood)));
        Assert.NotEqual(kind, state.eventPet!.templateId);

        void Feed(int biscuits) => Hook.For<PetEventGardenAISubController>("FeedPetFood").Call(feature, biscuits);

        void Evolve() => Hook.For<PetEventGardenAISubController>("EvolveOnce").Call(feature);

        void Grow()
        {
            for (int i = 0; i < 500; i++)
                Feed(5);
        }
    }
}
