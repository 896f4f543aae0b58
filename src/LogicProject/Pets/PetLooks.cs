using Lantern;

namespace Tolvane.Merrowdale.Pets;

/// <summary>How a pet looks: its kind, the coat it has grown, and what it was given.</summary>
internal static class PetLooks
{
    internal const int Coats = 6;

    /// <summary>A pet that still has its first coat.</summary>
    internal const int NoCoat = -1;

    internal static RigLook Of(Pet pet)
    {
        string kind = UnitTemplate.GetUnitById(pet.templateId)!.look;
        RigLook look = Assets.Load<RigLook>(kind)!;
        if (pet.tier > 0 && pet.opt > NoCoat)
            look = look.Recoloured($"{kind}@{pet.opt}");
        look = Give(look, pet, PetOutfitSlot.Accessory, "worn");
        look = Give(look, pet, PetOutfitSlot.VFX, "air");
        RigLook riding = Give(look, pet, PetOutfitSlot.Transport, "ride");
        // In a vehicle the pet's feet are hidden.
        return riding == look ? look : riding.With(("footN", "", ""), ("footF", "", ""));
    }

    /// <summary>
    /// The pet of that kind to show. In the garden it is the young pet of the week, unless a grown one of its kind accompanies a bear;
    /// everywhere else the grown one.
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
