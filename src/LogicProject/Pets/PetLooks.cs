using Lantern;

namespace Tolvane.Merrowdale.Pets;

/// <summary>How a pet looks: its kind, the coat it has grown, and what it was given.</summary>
internal static class PetLooks
{
    internal const int Coats = 6;

    /// <summary>The coat that it was born with.</summary>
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
        // Whoever rides keeps the feet inside.
        return riding == look ? look : riding.With(("footN", "", ""), ("footF", "", ""));
    }

    /// <summary>
    /// The pet of that kind which somebody sees there. The young one of the week is in the garden alone, unless an older one of its
    /// kind goes along with a bear.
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
