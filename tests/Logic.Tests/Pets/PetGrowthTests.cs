/*
 * Covers how an event pet grows, gets new looks, moves in with the player and comes back in a
 * later week. The constructor puts a new pet of the current week into petEventManager; the tests
 * then set petLvl and petEvolveTimes directly to reach a stage, and call PetGrowth to choose a
 * look. Time passes by moving the clock, after which GoOn enters the week that is active then.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Events;

public sealed class PetGrowthTests : IDisposable
{
    /// <summary>
    /// Fields are initialised in the order in which they are written, so the clock exists before
    /// the game begins and before the active week is looked up.
    /// </summary>
    private readonly GameClock clock = new();
    private readonly GameModes modes = PlayedGame.Begin();
    /// <summary>
    /// Stays the week in which the test began, even after GoOn has moved the clock on.
    /// </summary>
    private readonly PetEventDef week = PetEventDef.GetActive()!;

    public PetGrowthTests()
    {
        State.ResetToNewEvent(week.id);
        State.eventPet = Pet.CreateNew(week.petTemplateId, 0, 0);
    }

    private GardenGame Game => modes.gardenGame;

    private PetEventManager State => Game.petEventManager;

    /// <summary>
    /// The test framework creates a new instance for each test case and disposes of it afterwards,
    /// so no clock outlives its test.
    /// </summary>
    public void Dispose() => clock.Dispose();

    [Fact]
    public void A_double_click_on_a_pet_upgrade_buys_only_one()
    {
        (State.petLvl, State.petEvolveTimes) = (PetGrowth.Steps[2].Level, 1);
        Game.GrantLoot(LootChest.ChestGems(500), AnalyticsSource.Cheat);
        // Looks for a choice that costs something, since a second purchase of a free one wouldn't
        // show in the gems.
        int dear = Array.FindIndex(PetGrowth.Choices(Game), static choice => choice.GetCostCount() > 0);
        // What must be left is worked out before buying, with the price taken off once.
        IdleNum left = Game.GetResourceCount(SpecType.Gems) - PetGrowth.Choices(Game)[dear].GetCost(0)!.dropCount;

        PetGrowth.Buy(modes.gardenGameAI.context, step: 1, dear);
        // The second click still names step 1, but the first has raised petEvolveTimes to 2. It
        // must neither cost gems nor use up the next step.
        PetGrowth.Buy(modes.gardenGameAI.context, step: 1, dear);
        Assert.Equal((left, 2), (Game.GetResourceCount(SpecType.Gems), State.petEvolveTimes));
    }

    [Fact]
    public void Each_pet_size_offers_one_optional_new_look_and_the_pet_at_home_gets_it_too()
    {
        State.petLvl = PetRaising.AdoptFrom;

        LootChoice[] coats = PetGrowth.Choices(Game);
        // The offer must stay the same array between calls, because Choose gets a mere index into
        // it.
        Assert.Same(coats, PetGrowth.Choices(Game));
        Assert.Equal(3, coats.Select(static c => c.GetReward(0)!.dropType).Distinct().Count());
        PetGrowth.Choose(Game, 2);
        Assert.Equal((1, coats[2].GetReward(0)!.dropType), (State.eventPet!.tier, $"{State.eventPet!.opt}"));

        // Declining a look uses up the step too: tier rises from 1 to 2, while oAccId stays null.
        PetGrowth.Choose(Game, PetGrowth.LeaveAsItIs);
        Assert.Equal((2, null), (State.eventPet!.tier, State.eventPet!.oAccId));
        // At size AdoptFrom three steps are due, and this is the third. The second call finds
        // nothing to choose, so tier stays at 3 and oVfxId at null.
        PetGrowth.Choose(Game, 0);
        PetGrowth.Choose(Game, 0);
        Assert.Equal((3, null), (State.eventPet!.tier, State.eventPet!.oVfxId));

        // The pet moves in before its last step, so the look chosen below has to reach the pet at
        // home as well.
        PetRaising.Adopt(Game);
        PetRaising.Rename(Game, week.petTemplateId, "Bean");
        State.petLvl = PetGrowth.Steps[^1].Level;
        PetGrowth.Choose(Game, 1);
        Pet home = Assert.Single(Game.petManager.GetAllPets());
        Assert.NotNull(home.oVfxId);
        Assert.True(home.IsSame(State.eventPet!));
        Assert.Equal(14, PetGranny.OnPlate(Game));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_friend_who_comes_again_keeps_its_name_and_all_that_it_wears(bool wasBegunBy117)
    {
        HaveAllKindsAtHome();
        // The copy keeps the look as it was at the start. Comparing with friend itself would miss
        // a change made to that object.
        Pet friend = Game.petManager.GetPet(week.petTemplateId)!, before = Pet.CreateClone(friend);
        if (wasBegunBy117)
        {
            // That version sent a new pet without a name, which has got a coat and a scarf since.
            (State.eventPet!.tier, State.eventPet.opt, State.eventPet.oAccId) = (2, 5, "ScarfPetOutfitTemplate");
            // Has an offer made for the pet as it is now, before OnFirstUpdate gives it the look
            // of the friend. The options checked below must match the friend's look nevertheless.
            PetGrowth.Choices(Game);
            modes.gardenGameAI.GetAISubController<PetEventGardenAISubController>()!.OnFirstUpdate();
        }
        else
            GoOn(weeks: 6);
        Assert.True(before.IsSame(State.eventPet));

        // The friend lives with the player already, so it can't be adopted. What it has is the last option and free, and what it got with an
        // earlier change isn't announced again.
        string?[] things = [$"{before.opt}", before.oAccId, before.oTransportId, before.oVfxId];
        // Step and index go together: step 0 is about opt, step 1 about oAccId, step 2 about
        // oTransportId and step 3 about oVfxId.
        for (int step = 0; step < PetGrowth.Steps.Length; step++)
        {
            State.petLvl = PetGrowth.Steps[step].Level;
            Assert.False(PetRaising.CanAdopt(Game) || PetGrowth.BringsMore(Game));
            // Exactly one option may be what the friend already has, and the next line requires it
            // to be the one at index 2.
            LootChoice own = Assert.Single(PetGrowth.Choices(Game), option => option.GetReward(0)!.dropType == things[step]);
            Assert.Equal((PetGrowth.Choices(Game)[2], 0), (own, own.GetCostCount()));
            PetGrowth.Choose(Game, PetGrowth.LeaveAsItIs);
            Assert.True(before.IsSame(friend) && before.IsSame(State.eventPet));
        }

        // Only half grown, it stays for another week. Whatever the player chooses is also seen at home.
        GoOn(weeks: 6);
        (State.petLvl, State.petEvolveTimes) = (PetGrowth.Steps[1].Level, 1);
        // One step is still open at this size, so the pet must not be replaced when the week
        // changes.
        GoOn(weeks: 1);
        // The expected look is noted before choosing, while the offer for this step is still open.
        before.oAccId = PetGrowth.Choices(Game)[0].GetReward(0)!.dropType;
        PetGrowth.Choose(Game, 0);
        Assert.True(before.IsSame(friend) && before.IsSame(State.eventPet));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void All_six_kinds_of_pets_come_within_90_days_even_if_each_takes_two_weeks_to_grow(int weeksToGrow)
    {
        string[] calendar = [.. PetEventDef.GetAll().Where(later => later.startAt >= week.startAt).Select(static d => d.petTemplateId).Take(6)];
        // Runs 12 times, for days 0 to 77, as a week from day 84 would end on day 91.
        for (int day = 0; day + 7 <= 90; day += 7)
        {
            // With two weeks to grow, the pet is ready in every second round: day 0 gives 1 % 2 =
            // 1 and level 1, day 7 gives 2 % 2 = 0 and AdoptFrom. Nothing here calls Adopt, so
            // entering the next week must take the grown pet home.
            State.petLvl = (day / 7 + 1) % weeksToGrow == 0 ? PetRaising.AdoptFrom : 1;
            GoOn(weeks: 1);
        }
        string[] came = [.. Game.petManager.GetAllPets().Select(static pet => pet.templateId)];
        Assert.Equal(calendar.Order(), came.Order());
        // The order of arrival has to follow the calendar just when each pet is grown within its
        // week.
        if (weeksToGrow == 1)
            Assert.Equal(calendar, came);
    }

    [Fact]
    public void The_pets_biscuits_add_up_while_the_player_is_away()
    {
        clock.Now = DateTimeOffset.FromUnixTimeSeconds(week.startAt + 6 * 86400);
        PetGranny.Take(Game);
        // Taking again at the same moment must add nothing: the sum stays at six plates.
        PetGranny.Take(Game);
        Assert.Equal(6 * PetGranny.OnPlate(Game), PetRaising.Biscuits(Game));
    }

    [Fact]
    public void An_adopted_pet_keeps_its_look_when_an_event_pet_of_its_kind_appears()
    {
        Pet young = State.eventPet!, friend = Pet.CreateNew(week.petTemplateId, 3, 2);
        Game.petManager.AddPet(friend);
        // While the young pet is being raised, the garden shows that one and the house shows the
        // friend. Once the player's own look names this kind, the garden shows the friend too.
        Assert.Equal((young, friend), (PetLooks.Find(Game, week.petTemplateId), PetLooks.Find(modes.houseGame, week.petTemplateId)));

        Game.avatarManager.CreateDefaultLooks();
        Game.avatarManager.you!.petId = week.petTemplateId;
        Assert.Equal(friend, PetLooks.Find(Game, week.petTemplateId));
    }

    private void HaveAllKindsAtHome()
    {
        // Distinct keeps a kind with several events from being added twice.
        foreach (string kind in PetEventDef.GetAll().Select(static d => d.petTemplateId).Distinct())
            Game.petManager.AddPet(new Pet
            {
                templateId = kind,
                name = "Momo",
                tier = 4,
                opt = 2,
                oAccId = "StrawHatPetOutfitTemplate",
                oTransportId = "CloudPetOutfitTemplate",
                oVfxId = "StarsPetOutfitTemplate",
            });
    }

    /// <summary>Lets weeks pass, and begins the one that has come then.</summary>
    private void GoOn(int weeks)
    {
        // The clock must move first, because GetActive goes by its time.
        clock.Now = clock.Now.AddDays(7 * weeks);
        PetLife.Instance.Enter(Game, PetEventDef.GetActive()!.id);
    }
}
