using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Pets;

/// <summary>A young pet for each week: biscuits make it grow, twice it changes its coat, and then it may move in.</summary>
internal static class PetRaising
{
    internal const int AdoptFrom = 8, BiscuitsInTin = 8;

    /// <summary>Sizes at which a new coat is chosen.</summary>
    private static readonly int[] coatsAt = [4, 8];

    private const int FromGarden = 2, LastLevel = 12, FirstStep = 30, EachStepMore = 10;

    internal static bool IsKnown(BaseGame game) => GardenProgress.GardensFinished(game) >= FromGarden;

    internal static PetEventDef? Running(BaseGame game) => PetEventDef.GetActive() is { } active && active.id == game.petEventManager.eventId ? active : null;

    /// <summary>A new week brings a new pet. One that was grown enough and never asked in has moved in by itself.</summary>
    internal static void Follow(GardenGame game)
    {
        PetEventManager state = game.petEventManager;
        if (!IsKnown(game) || PetEventDef.GetActive() is not { } active || active.id == state.eventId)
            return;
        if (state.petLvl >= AdoptFrom)
            Adopt(game);
        string? old = state.eventId;
        state.ResetToNewEvent(active.id);
        state.eventPet = Pet.CreateNew(active.petTemplateId, 0, 0);
        game.ModelEventPetEventIdChanged.Invoke(EventDataPool.instance.GetModelEventPetEventIdChangedData(old ?? "", active.id));
    }

    internal static int BiscuitsTo(int level) => FirstStep + EachStepMore * level;

    internal static int Biscuits(BaseGame game) => IdleNumUtil.RoundToInt(game.petEventManager.resourceManager.Get(SpecType.PetFood));

    internal static bool IsGrown(BaseGame game) => game.petEventManager.petLvl >= LastLevel;

    internal static bool IsCoatToChoose(BaseGame game) => game.petEventManager.petEvolveTimes < coatsAt.Length && game.petEventManager.petLvl >= coatsAt[game.petEventManager.petEvolveTimes];

    internal static bool IsHome(BaseGame game) => game.petEventManager.eventPet is { } pet && game.petManager.GetPet(pet.templateId) != null;

    internal static bool CanAdopt(BaseGame game) => game.petEventManager.petLvl >= AdoptFrom && !IsHome(game);

    internal static void Feed(GardenGame game, int biscuits)
    {
        PetEventManager state = game.petEventManager;
        // A choice that is due comes first: the next size belongs to the new coat.
        int eaten = IsGrown(game) || IsCoatToChoose(game) ? 0 : Math.Min(Math.Min(biscuits, Biscuits(game)), BiscuitsTo(state.petLvl) - state.petXp);
        if (eaten <= 0)
            return;
        state.ModPetFood(-eaten);
        int before = state.petXp;
        state.petXp += eaten;
        game.ModelEventPetXpUpdated.Invoke(EventDataPool.instance.GetModelEventPetXpUpdatedData(before, state.petXp));
        if (state.petXp < BiscuitsTo(state.petLvl))
            return;
        state.petXp = 0;
        state.petLvl++;
        state.petRewardsClaimed = state.petLvl;
        LootChest present = PresentFor(state.petLvl);
        game.GrantLoot(present, AnalyticsSource.Pet_Evolve, state.eventId!);
        game.ModelEventPetLvlUpdated.Invoke(EventDataPool.instance.GetModelEventPetLvlUpdatedData(state.petLvl - 1, state.petLvl));
        game.ModelEventPetLvlRewardClaimed.Invoke(EventDataPool.instance.GetModelEventPetLvlRewardClaimedData(state.eventPet!.templateId, state.petLvl, present));
    }

    internal static void ChooseCoat(GardenGame game, int coat)
    {
        PetEventManager state = game.petEventManager;
        if (!IsCoatToChoose(game) || state.eventPet is not { } pet)
            return;
        (pet.tier, pet.opt) = (++state.petEvolveTimes, Math.Clamp(coat, 0, PetLooks.Coats - 1));
        if (game.petManager.GetPet(pet.templateId) is { } atHome)
            (atHome.tier, atHome.opt) = (pet.tier, pet.opt);
        game.ModelEventPetChoiceChanged.Invoke(EventDataPool.instance.GetModelEventPetChoiceChangedData(SpecType.PetEvoColor));
    }

    /// <summary>It moves in, and goes along with the first bear that has nobody yet. One of its kind that lives here already only gets the new coat.</summary>
    internal static void Adopt(GardenGame game)
    {
        if (game.petEventManager.eventPet is not { } pet)
            return;
        if (game.petManager.GetPet(pet.templateId) is { } known)
        {
            (known.tier, known.opt) = (Math.Max(known.tier, pet.tier), pet.opt);
            return;
        }
        game.petManager.AddPet(Pet.CreateClone(pet));
        game.ModelEventPetAdopted.Invoke(EventDataPool.instance.GetModelEventPetAdoptedData(pet.templateId));
        game.ModelEventOwnedPetUpdated.Invoke(EventDataPool.instance.GetModelEventOwnedPetUpdatedData(pet.templateId));
        Avatar?[] bears = [game.avatarManager.you, game.avatarManager.partner];
        int free = Array.FindIndex(bears, static b => b != null && string.IsNullOrEmpty(b.GetPet()));
        if (free >= 0)
            game.EquipPet(free, pet.templateId);
    }

    internal static void Rename(GardenGame game, string templateId, string name)
    {
        if (game.petEventManager.eventPet is { } young && young.templateId == templateId)
            young.name = name;
        game.petManager.GetPet(templateId)?.name = name;
        game.ModelEventPetNameChanged.Invoke(EventDataPool.instance.GetModelEventPetNameChangedData(templateId, name));
    }

    internal static string NameOf(Pet pet) => pet.name is { Length: > 0 } own ? own : new StringParamLoc(UnitTemplate.GetUnitById(pet.templateId)!.name);

    private static LootChest PresentFor(int level) => level switch
    {
        LastLevel => LootChest.ChestLootBoxKeyMid(1),
        _ when level % 4 == 0 => LootChest.ChestLootBoxKeySmall(1),
        _ when level % 2 == 0 => LootChest.ChestHoney(40),
        _ => LootChest.ChestGems(5 + level),
    };
}
