using Lantern;

namespace Tolvane.Merrowdale.Pets;

/// <summary>Puts together the look of a pet: its kind, its coat, and the items that it got as it grew.</summary>
internal static class PetLooks
{
    internal const int Coats = 6;

    /// <summary>Stored instead of a coat's index if the player declined a new coat for the pet.</summary>
    internal const int NoCoat = -1;

    internal static RigLook Of(Pet pet)
    {
        string kind = UnitTemplate.GetUnitById(pet.templateId)!.look;
        RigLook look = Assets.Load<RigLook>(kind)!;
        if (HasCoat(pet))
            look = look.Recoloured($"{kind}@{pet.opt}");
        look = Give(look, pet, PetOutfitSlot.Accessory, "worn");
        look = Give(look, pet, PetOutfitSlot.VFX, "air");
        RigLook riding = Give(look, pet, PetOutfitSlot.Transport, "ride");
        // Hide the pet's feet while it rides in a vehicle.
        return riding == look ? look : riding.With(("footN", "", ""), ("footF", "", ""));
    }

    /// <summary>Whether the player has chosen a coat for the pet. Otherwise it has the fur with which it came.</summary>
    internal static bool HasCoat(Pet pet) => pet.tier > 0 && pet.opt > NoCoat;

    /// <summary>
    /// Returns the pet of this kind whose look is shown. There can be two: the young pet of the week, and one that has already moved in.
    /// The young one is shown only in the garden, and only while the other doesn't accompany a bear.
    /// </summary>
    internal static Pet? Find(BaseGame game, string templateId) =>
        game is GardenGame && game.petEventManager.eventPet is { } young && young.templateId == templateId
            && !game.avatarManager.IsPetEquipped(templateId, out _)
            ? young : game.petManager.GetPet(templateId);

    private static RigLook Give(RigLook look, Pet pet, PetOutfitSlot slot, string place) =>
        PetOutfitTemplate.GetById(pet.GetPetOutfitBySlot(slot, isUnlockedOnly: true)) is { } thing
            ? look.With((place, thing.part, thing.templateId))
            : look;
}
