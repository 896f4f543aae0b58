using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Pets;

/// <summary>
/// Starts each week of the pet event. Before that, the player gets a last chance to feed the previous pet up to its next size, to choose
/// its next change, or to adopt it.
/// </summary>
internal sealed class PetLife() : LifeCycle<GardenGame>(AnalyticsSource.Pet_MinigameReward)
{
    internal static readonly PetLife Instance = new();

    protected override string? Current(GardenGame game) => game.petEventManager.eventPet != null ? game.petEventManager.eventId : null;

    protected override string? Next(GardenGame game) => PetRaising.IsKnown(game) ? PetEventDef.GetActive()?.id : null;

    protected override void Begin(GardenGame game, string id)
    {
        PetEventManager state = game.petEventManager;
        // A pet that is big enough moves in, even if the player hasn't adopted it.
        if (PetRaising.CanAdopt(game))
            PetRaising.Adopt(game);
        string? old = state.eventId;
        // A pet that has been fed, but is still too small to move in, stays for another week.
        (Pet? pet, int level, int xp, int changes, LootChoice[]? choices) = (PetRaising.IsHalfGrown(game) ? state.eventPet : null,
            state.petLvl, state.petXp, state.petEvolveTimes, state.petEvoChoices);
        // Keep the biscuits for the next pet.
        ResourceManager bowl = state.resourceManager;
        state.ResetToNewEvent(id);
        state.resourceManager = bowl;
        if (pet != null)
            (state.eventPet, state.petLvl, state.petRewardsClaimed, state.petXp, state.petEvolveTimes, state.petEvoChoices)
                = (pet, level, level, xp, changes, choices);
        else
            state.eventPet = Pet.CreateNew(KindFor(game, PetEventDef.GetById(id)!), 0, 0);
        PetRaising.MeetAgain(game);
        game.ModelEventPetEventIdChanged.Invoke(EventDataPool.instance.GetModelEventPetEventIdChangedData(old ?? "", id));
    }

    /// <summary>
    /// Returns the kind of pet that comes in a week: the one in the calendar, or if the player has it, the next one that the player lacks.
    /// Otherwise pets that stay for a second week would always keep away the same kinds.
    /// </summary>
    private static string KindFor(GardenGame game, PetEventDef week) => PetEventDef.GetAll()
        .OrderBy(other => other.startAt <= week.startAt).Select(static other => other.petTemplateId).Prepend(week.petTemplateId)
        .FirstOrDefault(kind => game.petManager.GetPet(kind) == null, week.petTemplateId);

    protected override IEnumerable<LootChest> TakeOwed(GardenGame game) => UnclaimedRewards.ByPet(game);

    protected override bool HasLastChance(GardenGame game) =>
        PetGrowth.IsChoiceDue(game) || PetRaising.HasEnoughForNext(game) || HasScreen && PetRaising.CanAdopt(game);

    protected override UIOverlay? OfferLastChance(GardenGame game, BaseGameView view) =>
        PetHudButtonExt.Open(game, (GardenGameView)view, isLastChance: true);
}
