using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Pets;

/// <summary>The young pet of the week: biscuits make it grow, and when it is big enough, it may move in with the player.</summary>
internal static class PetRaising
{
    internal const int AdoptFrom = 8, FromGarden = 5;

    private const int FromQuest = 45, AnnouncedFromQuest = 40;

    private const string MovedIn = "MovedIn";
    private const int LastLevel = 12, FirstStep = 30, EachStepMore = 10, MoreForEachGrown = 5;

    internal static bool IsKnown(BaseGame game) => GardenProgress.HasCome(game, FromQuest, FromGarden);

    internal static bool IsNearlyKnown(BaseGame game) => !IsKnown(game) && GardenProgress.HasCome(game, AnnouncedFromQuest, FromGarden - 1);

    internal static PetEventDef? Running(BaseGame game) =>
        PetEventDef.GetActive() is { } active && active.id == game.petEventManager.eventId ? active : null;

    internal static bool HasEnoughForNext(GardenGame game) =>
        !IsGrown(game) && !PetGrowth.IsChoiceDue(game)
            && Biscuits(game) >= BiscuitsTo(game, game.petEventManager.petLvl) - game.petEventManager.petXp;

    /// <summary>
    /// How many biscuits the pet needs to reach the next size. The number rises with each fully grown pet of the player, because these also
    /// add biscuits to Granny's plates. So growing up always takes about a week.
    /// </summary>
    internal static int BiscuitsTo(BaseGame game, int level) =>
        FirstStep + EachStepMore * level + MoreForEachGrown * PetGrowth.GrownFriends(game);

    internal static int Biscuits(BaseGame game) => IdleNumUtil.RoundToInt(game.petEventManager.resourceManager.Get(SpecType.PetFood));

    /// <summary>Whether the player has fewer biscuits than the pet needs to be fully grown.</summary>
    internal static bool IsHungry(BaseGame game)
    {
        if (Running(game) == null)
            return false;
        int hunger = -game.petEventManager.petXp - Biscuits(game);
        for (int level = game.petEventManager.petLvl; level < LastLevel; level++)
            hunger += BiscuitsTo(game, level);
        return hunger > 0;
    }

    internal static bool IsGrown(BaseGame game) => game.petEventManager.petLvl >= LastLevel;

    /// <summary>Whether this week's pet has moved in with the player.</summary>
    internal static bool IsHome(BaseGame game) => game.petEventManager.GetDataStoreValue(MovedIn, false);

    internal static bool CanAdopt(BaseGame game) => game.petEventManager.petLvl >= AdoptFrom && !IsHome(game);

    /// <summary>Whether the player has fed this week's pet, but it is still too small to move in.</summary>
    internal static bool IsHalfGrown(GardenGame game) =>
        game.petEventManager is { eventPet: not null, petLvl: < AdoptFrom } state && state.petLvl + state.petXp > 0;

    internal static void Feed(GardenGame game, int biscuits)
    {
        PetEventManager state = game.petEventManager;
        // The pet doesn't eat while the player hasn't decided about a change, so that it gets its new look before it grows further.
        int eaten = IsGrown(game) || PetGrowth.IsChoiceDue(game)
            ? 0
            : Math.Min(Math.Min(biscuits, Biscuits(game)), BiscuitsTo(game, state.petLvl) - state.petXp);
        if (eaten <= 0)
            return;
        state.ModPetFood(-eaten, AnalyticsSource.Generic_Spend, "PetFed");
        int before = state.petXp;
        state.petXp += eaten;
        game.ModelEventPetXpUpdated.Invoke(EventDataPool.instance.GetModelEventPetXpUpdatedData(before, state.petXp));
        if (state.petXp < BiscuitsTo(game, state.petLvl))
            return;
        state.petXp = 0;
        state.petLvl++;
        state.petRewardsClaimed = state.petLvl;
        LootChest present = PresentFor(state.petLvl);
        game.GrantLoot(present, AnalyticsSource.Pet_Evolve, state.eventId!);
        game.ModelEventPetLvlUpdated.Invoke(EventDataPool.instance.GetModelEventPetLvlUpdatedData(state.petLvl - 1, state.petLvl));
        game.ModelEventPetLvlRewardClaimed.Invoke(
            EventDataPool.instance.GetModelEventPetLvlRewardClaimedData(state.eventPet!.templateId, state.petLvl, present));
        if (IsGrown(game))
            PetGranny.Rest(game);
        if (PetGrowth.IsChoiceDue(game))
            game.ModelEventPetEvolved.Invoke(
                EventDataPool.instance.GetModelEventPetEvolvedData(state.eventPet.templateId, state.petEvolveTimes + 1,
                    PetGrowth.Choices(game)));
    }

    internal static void Adopt(GardenGame game)
    {
        if (game.petEventManager.eventPet is not { } pet || IsHome(game))
            return;
        game.petEventManager.SetDataStoreValue(MovedIn, true);
        if (game.petManager.GetPet(pet.templateId) == null)
            game.petManager.AddPet(Pet.CreateClone(pet));
        else
            MeetAgain(game);
        game.ModelEventPetAdopted.Invoke(EventDataPool.instance.GetModelEventPetAdoptedData(pet.templateId));
        game.ModelEventOwnedPetUpdated.Invoke(EventDataPool.instance.GetModelEventOwnedPetUpdatedData(pet.templateId));
    }

    /// <summary>
    /// If the player already has a pet of this kind, the pet of the week is this friend: gives it the friend's name and all that it wears.
    /// Versions before 1.1.8 sent a new pet instead. What that one has got stays if the friend has nothing as dear in its place.
    /// </summary>
    internal static void MeetAgain(GardenGame game)
    {
        PetEventManager state = game.petEventManager;
        if (state.eventPet is not { } pet || game.petManager.GetPet(pet.templateId) is not { } friend)
            return;
        state.SetDataStoreValue(MovedIn, true);
        if (pet.IsSame(friend))
            return;
        friend.name ??= pet.name;
        if (PetLooks.HasCoat(pet) && !PetLooks.HasCoat(friend))
            friend.opt = pet.opt;
        foreach (PetOutfitSlot slot in new[] { PetOutfitSlot.Accessory, PetOutfitSlot.Transport, PetOutfitSlot.VFX })
            if (Price(pet, slot) > Price(friend, slot))
                friend.SetPetOutfit(slot, pet.GetPetOutfitBySlot(slot, isUnlockedOnly: false));
        friend.tier = Math.Max(friend.tier, pet.tier);
        friend.CopyTo(pet);
        // Draw other options: these may include what the friend wears.
        state.petEvoChoices = null;

        static int Price(Pet pet, PetOutfitSlot slot) =>
            PetOutfitTemplate.GetById(pet.GetPetOutfitBySlot(slot, isUnlockedOnly: false)) is not { } thing ? -1
            : IdleNumUtil.RoundToInt(thing.cost?.dropCount ?? IdleNum.zero);
    }

    /// <summary>Copies the look and name of the pet of the week to the player's own pet of the same kind.</summary>
    internal static void ShowAtHome(GardenGame game)
    {
        Pet pet = game.petEventManager.eventPet!;
        pet.CopyTo(game.petManager.GetPet(pet.templateId)!);
        game.ModelEventOwnedPetUpdated.Invoke(EventDataPool.instance.GetModelEventOwnedPetUpdatedData(pet.templateId));
    }

    internal static void Rename(GardenGame game, string templateId, string name)
    {
        if (game.petEventManager.eventPet is { } young && young.templateId == templateId)
            young.name = name;
        game.petManager.GetPet(templateId)?.name = name;
        game.ModelEventPetNameChanged.Invoke(EventDataPool.instance.GetModelEventPetNameChangedData(templateId, name));
    }

    internal static string NameOf(Pet pet) =>
        pet.name is { Length: > 0 } own ? own : new StringParamLoc(UnitTemplate.GetUnitById(pet.templateId)!.name);

    internal static LootChest PresentFor(int level) => level switch
    {
        LastLevel => LootChest.ChestLootBoxKeyMid(1),
        _ when level % 4 == 0 => LootChest.ChestLootBoxKeySmall(1),
        _ when level % 2 == 0 => LootChest.ChestHoney(40),
        _ => LootChest.ChestGems(5 + level),
    };
}
