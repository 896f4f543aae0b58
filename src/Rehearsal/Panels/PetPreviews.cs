/*
 * Shows the pet event at several stages, from the first visit to a grown pet, along with its
 * balloon and its friends. Most previews run Fill in Before, directly or through Raise, and then
 * open the same panel, so the level alone decides what is seen. Fill rebuilds the event pet on
 * each call but leaves the player's other pets alone. PetTowerPreviews uses Raise too.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

internal sealed class PetPreviews : FeaturePreviews
{
    private static readonly (string Kind, int Coat, string? Worn, string? Ridden)[] friends =
        [("Bristle", 4, "StrawHat", "Cart"), ("Chestnut", 1, "Scarf", null), ("Puddle", 0, "Flower", "Teacup"), ("Dusk", 3, null, null)];

    internal override Preview[] All { get; } =
    [
        new("pet", OpenRaising) { Before = Raise(3) },
        new("pet first", OpenRaising) { Before = static game => Fill(game, 0, isFirst: true) },
        new("pet coat", OpenRaising) { Before = Raise(2) },
        new("pet hat", OpenRaising) { Before = Raise(5) },
        new("pet again", OpenRaising)
        {
            Before = static game =>
            {
                Fill(game, 5);
                string kind = game.petEventManager.eventPet!.templateId;
                // Fill leaves out the friend of the event pet's own kind, so the player may not
                // have one yet. It must be among the pets before the two can meet again.
                Pet friend = game.petManager.GetPet(kind) ?? Befriend(game, kind, 2, "StrawHat", "Cloud");
                (friend.name, friend.tier, friend.oVfxId) = ("Momo", 4, "StarsPetOutfitTemplate");
                PetRaising.MeetAgain(game);
            }
        },
        new("pet grown", OpenRaising)
        {
            Before = static game =>
            {
                Fill(game, 12);
                // Fill leaves a choice at exactly level 12 open, so it is settled here.
                PetGrowth.Choose(game, 0);
                ShelvesOfLater(game);
            }
        },
        new("pet last chance", static (game, view) => PetHudButtonExt.Open(game, view, isLastChance: true)) { Before = Raise(3) },
        new("pet stays", UIPetAdoptAndEquipDialogExt.Open) { Before = Raise(9) },
        new("pet friend", static (game, view) => UIPetInfoViewExt.Open(game, view, game.petManager.GetAllPets()[0])) { Before = Raise(3) },
        new("balloon", static (game, _) =>
        {
            (game.petEventManager.floorCrateRewards, game.petEventManager.floorCrateRewardsIndex) = ("3", 0);
            PetCrates.Drop(game, new System.Numerics.Vector2(0.2f, 0.5f));
            PetCrates.Send(GameModes.instance!.gardenGameAI.context);
        }) { Before = Raise(3), HasNoPanel = true },
        new("rare find", static (game, view) => PetCrates.OfferMore(game, view, 25)),
    ];

    /// <summary>Returns an action that raises the pet to a level, for <see cref="Preview.Before"/>.</summary>
    internal static Action<GardenGame> Raise(int level) => game => Fill(game, level);

    /// <summary>
    /// Needed as a method of its own: PetHudButtonExt.Open has an optional parameter, and C#
    /// doesn't fill that in when a method is passed as a delegate.
    /// </summary>
    private static void OpenRaising(GardenGame game, GardenGameView view) => PetHudButtonExt.Open(game, view);

    /// <summary>
    /// Raises the pet to a level. Takes the first option for each earlier change in its look, but leaves a choice at this level open.
    /// </summary>
    private static void Fill(GardenGame game, int level, bool isFirst = false)
    {
        HaveFinished(game, PetRaising.FromGarden);
        PetEventManager state = game.petEventManager;
        PetEventDef active = PetEventDef.GetActive()!;
        // Starts the event over even if it is the active one, so that levels and choices from an
        // earlier preview don't carry over. Throws if no pet event is active.
        state.ResetToNewEvent(active.id);
        state.eventPet = Pet.CreateNew(active.petTemplateId, 0, 0);
        (state.petLvl, state.petXp, state.petRewardsClaimed) = (level, 21, level);
        // The first visit takes away as many biscuits as there are, so 10 become 0; otherwise 64
        // are added.
        state.ModPetFood(isFirst ? -(int)PetRaising.Biscuits(game) : 64, AnalyticsSource.Cheat);
        // With a step at level 5, Raise(5) stops before it because 5 > 5 is false, while Raise(9)
        // takes its first option. The index is held at the last step for a pet that has been
        // through all of them.
        while (level > PetGrowth.Steps[Math.Min(state.petEvolveTimes, PetGrowth.Steps.Length - 1)].Level && PetGrowth.IsChoiceDue(game))
            PetGrowth.Choose(game, 0);
        if (PetRaising.IsGrown(game))
            PetGranny.Rest(game);
        // Friends are added only for a player without pets, so opening several previews doesn't
        // pile them up.
        if (isFirst || game.petManager.GetPetCount() > 0)
            return;
        // If the event pet is a Dusk, only the other three become friends. At least three are thus
        // added, and "pet friend" can rely on a first pet.
        foreach ((string kind, int coat, string? worn, string? ridden) in friends)
            if (kind + "PetUnitTemplate" is var id && id != state.eventPet.templateId)
                Befriend(game, id, coat, worn, ridden);
    }

    private static Pet Befriend(GardenGame game, string templateId, int coat, string? worn, string? ridden)
    {
        Pet friend = Pet.CreateNew(templateId, 3, coat);
        friend.SetPetOutfit(PetOutfitSlot.Accessory, worn + "PetOutfitTemplate");
        friend.SetPetOutfit(PetOutfitSlot.Transport, ridden + "PetOutfitTemplate");
        game.petManager.AddPet(friend);
        return friend;
    }
}
