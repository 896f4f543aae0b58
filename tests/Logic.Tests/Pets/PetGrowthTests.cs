using Merrowdale.Tests.Houses;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Events;

public class PetGrowthTests
{
    private readonly GardenGame game = PlayedGame.Begin().gardenGame;

    [Fact]
    public void Each_size_brings_one_choice_which_may_be_left_and_the_pet_at_home_looks_the_same()
    {
        PetEventManager state = game.petEventManager;
        PetEventDef week = PetEventDef.GetActive()!;
        state.ResetToNewEvent(week.id);
        state.eventPet = Pet.CreateNew(week.petTemplateId, 0, 0);
        state.petLvl = PetRaising.AdoptFrom;

        LootChoice[] coats = PetGrowth.Choices(game);
        Assert.Same(coats, PetGrowth.Choices(game));
        Assert.Equal(3, coats.Select(static c => c.GetReward(0)!.dropType).Distinct().Count());
        PetGrowth.Choose(game, 2);
        Assert.Equal((1, coats[2].GetReward(0)!.dropType), (state.eventPet.tier, $"{state.eventPet.opt}"));

        PetGrowth.Choose(game, PetGrowth.LeaveAsItIs);
        Assert.Equal((2, null), (state.eventPet.tier, state.eventPet.oAccId));
        PetGrowth.Choose(game, 0);
        PetGrowth.Choose(game, 0);
        Assert.Equal((3, null), (state.eventPet.tier, state.eventPet.oVfxId));

        PetRaising.Adopt(game);
        PetRaising.Rename(game, week.petTemplateId, "Bean");
        state.petLvl = PetGrowth.Steps[^1].Level;
        PetGrowth.Choose(game, 1);
        Pet home = Assert.Single(game.petManager.GetAllPets());
        Assert.NotNull(home.oVfxId);
        Assert.True(home.IsSame(state.eventPet));
        Assert.Equal(14, PetGranny.OnPlate(game));
    }
}
