namespace Tolvane.Merrowdale.Model;

/// <summary>Reads and changes what a pet has in its slots: accessory, transport and effect.</summary>
public static class PetExt
{
    public static void SetPetOutfit(this Pet pet, PetOutfitSlot slot, string? outfitTemplateId)
    {
        switch (slot)
        {
            case PetOutfitSlot.Accessory: pet.oAccId = outfitTemplateId; break;
            case PetOutfitSlot.Transport: pet.oTransportId = outfitTemplateId; break;
            case PetOutfitSlot.VFX: pet.oVfxId = outfitTemplateId; break;
        }
    }

    /// <summary>
    /// Returns the item in one of the pet's slots. With <paramref name="isUnlockedOnly"/>, returns null if the slot is still locked. Tier 2
    /// of the pet unlocks the accessory, tier 3 the transport, and tier 4 the effect.
    /// </summary>
    public static string? GetPetOutfitBySlot(this Pet pet, PetOutfitSlot slot, bool isUnlockedOnly) => isUnlockedOnly
        && pet.tier <= (int)slot ? null : slot switch
        {
            PetOutfitSlot.Accessory => pet.oAccId,
            PetOutfitSlot.Transport => pet.oTransportId,
            PetOutfitSlot.VFX => pet.oVfxId,
            _ => null,
        };
}
