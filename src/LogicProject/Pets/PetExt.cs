namespace Tolvane.Merrowdale.Model;

/// <summary>What a pet wears, rides in and shines with, each in a place of its own.</summary>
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

    /// <summary>A pet gets each place with a tier: first something to wear, then to ride in, then to shine with.</summary>
    public static string? GetPetOutfitBySlot(this Pet pet, PetOutfitSlot slot, bool isUnlockedOnly) => isUnlockedOnly
        && pet.tier <= (int)slot ? null : slot switch
        {
            PetOutfitSlot.Accessory => pet.oAccId,
            PetOutfitSlot.Transport => pet.oTransportId,
            PetOutfitSlot.VFX => pet.oVfxId,
            _ => null,
        };
}
