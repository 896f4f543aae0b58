/*
 * Puts the garden's pet event into a chosen state, so that pet panels have something to show. Fill
 * moves the event state to the active event if it holds another, sets level and food, settles the
 * earlier choices of look and gives a player without pets the friends listed here, except for a
 * first visit. An event pet that already exists is kept, so a second call builds on the first.
 */
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>A pet that has been fed for some days; what was chosen on the way was chosen in passing.</summary>
internal static class PetPreview
{
    private static readonly (string Kind, int Coat, string? Worn, string? Ridden)[] friends =
        [("Bristle", 4, "StrawHat", "Cart"), ("Chestnut", 1, "Scarf", null), ("Puddle", 0, "Flower", "Teacup"), ("Dusk", 3, null, null)];

    internal static void Fill(GardenGame game, int level, bool isFirst = false)
    {
        PanelPreviews.HaveFinished(game, PetRaising.FromGarden);
        PetEventManager state = game.petEventManager;
        PetEventDef active = PetEventDef.GetActive()!;
        if (state.eventId != active.id)
            state.ResetToNewEvent(active.id);
        state.eventPet ??= Pet.CreateNew(active.petTemplateId, 0, 0);
        (state.petLvl, state.petXp, state.petRewardsClaimed) = (level, 21, level);
        state.ModPetFood(isFirst ? -(int)PetRaising.Biscuits(game) : 64, AnalyticsSource.Cheat);
        // A step below the level gets its first option; one at exactly this level stays open. The
        // index stops at the last step, so petEvolveTimes may equal the number of steps without
        // reading past the end.
        while (level > PetGrowth.Steps[Math.Min(state.petEvolveTimes, PetGrowth.Steps.Length - 1)].Level && PetGrowth.IsChoiceDue(game))
            PetGrowth.Choose(game, 0);
        if (PetRaising.IsGrown(game))
            PetGranny.Rest(game);
        if (isFirst || game.petManager.GetPetCount() > 0)
            return;
        foreach ((string kind, int coat, string? worn, string? ridden) in friends)
        {
            Pet friend = Pet.CreateNew(kind + "PetUnitTemplate", 3, coat);
            friend.SetPetOutfit(PetOutfitSlot.Accessory, worn + "PetOutfitTemplate");
            friend.SetPetOutfit(PetOutfitSlot.Transport, ridden + "PetOutfitTemplate");
            game.petManager.AddPet(friend);
        }
    }
}
