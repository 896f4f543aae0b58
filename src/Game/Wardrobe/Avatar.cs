/*
 * Keeps a bear's look and equipment as ids and turns them into objects through the game's managers
 * when asked. CreateRandom sets the template and lets RandomizeLook draw the four look parts that
 * IsValid requires. Copy and CopyEquipment each take one half of the state, so a full duplicate
 * needs both. The slot methods choose a field by GearSlot; gear and outfits accept different
 * slots, and a slot without a case ends in the exception from Unsupported.
 */
using System.Runtime.CompilerServices;
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>The look and equipment of a player's bear. Gear is stored by instance ID, outfits and pets by template ID.</summary>
public class Avatar
{
    /// <summary>The gear ID of an empty slot. Any other ID of 0 or less also stands for an empty slot.</summary>
    public const long NoGear = -1;

    public string templateId = "";
    public string? name;
    public string? skinColorDefId, hairColorDefId, faceDefId, hairDefId;
    /// <summary>
    /// A new avatar holds 0 here and not NoGear; both count as empty, since GetGearBySlot looks up
    /// ids above 0 only.
    /// </summary>
    public long gTransportGid, gHeadId, gBodyGid;
    public string? oHandId, oHeadId, oBodyId;
    public string? petId;

    public static Avatar CreateRandom(string unitTemplateId)
    {
        var avatar = new Avatar { templateId = unitTemplateId };
        avatar.RandomizeLook();
        return avatar;
    }

    /// <summary>
    /// Replaces the four look parts and leaves name and equipment alone. Each settings array needs
    /// at least one entry, or there is nothing to draw and the call fails.
    /// </summary>
    public void RandomizeLook()
    {
        AvatarSettingsTemplate settings = AvatarSettingsTemplate.GetTemplate();
        skinColorDefId = Draw(settings.skinColorDefs);
        hairColorDefId = Draw(settings.hairColorDefs);
        faceDefId = Draw(settings.faceDefs);
        hairDefId = Draw(settings.hairDefs);

        static string Draw(AvatarDef[] defs) => defs[GlobalRandom.Range(0, defs.Length)].defId;
    }

    /// <summary>Whether the look is complete, so that the bear can be drawn.</summary>
    public bool IsValid() => skinColorDefId != null && hairColorDefId != null && faceDefId != null && hairDefId != null;

    /// <summary>Copies name and look, but not the equipment.</summary>
    public void Copy(Avatar other)
    {
        (templateId, name) = (other.templateId, other.name);
        (skinColorDefId, hairColorDefId, faceDefId, hairDefId) = (other.skinColorDefId, other.hairColorDefId, other.faceDefId,
            other.hairDefId);
    }

    /// <summary>Copies gear, outfits and pet.</summary>
    public void CopyEquipment(Avatar other)
    {
        (gTransportGid, gHeadId, gBodyGid) = (other.gTransportGid, other.gHeadId, other.gBodyGid);
        (oHandId, oHeadId, oBodyId, petId) = (other.oHandId, other.oHeadId, other.oBodyId, other.petId);
    }

    public virtual bool IsPlayerAvatar() => true;

    public void SetPet(string? petId) => this.petId = petId;

    public string? GetPet() => petId;

    /// <summary>
    /// Meant for the id of an existing piece of gear: the fields are compared as they stand,
    /// including those of empty slots.
    /// </summary>
    public bool IsGearEquipped(long gid) => gid == gTransportGid || gid == gHeadId || gid == gBodyGid;

    /// <summary>
    /// Looks at head, body and hand; a pet's id is not compared, although SetOutfit can store one.
    /// </summary>
    public bool IsOutfitEquipped(string outfitId) => outfitId == oHeadId || outfitId == oBodyId || outfitId == oHandId;

    public void SetOutfit(GearSlot slot, string? outfitTemplateId)
    {
        switch (slot)
        {
            case GearSlot.Head: oHeadId = outfitTemplateId; break;
            case GearSlot.Body: oBodyId = outfitTemplateId; break;
            case GearSlot.Hand: oHandId = outfitTemplateId; break;
            case GearSlot.Pet: petId = outfitTemplateId; break;
            // Transport has gear but no outfit, so the call is accepted and changes nothing, just
            // as GetOutfitBySlot answers null for it.
            case GearSlot.Transport: break;
            default: throw Unsupported(slot);
        }
    }

    public virtual string? GetOutfitBySlot(GearSlot slot) => slot switch
    {
        GearSlot.Head => oHeadId,
        GearSlot.Body => oBodyId,
        GearSlot.Hand => oHandId,
        GearSlot.Pet => petId,
        GearSlot.Transport => null,
        _ => throw Unsupported(slot),
    };

    /// <summary>
    /// Goes through the virtual GetOutfitBySlot, so an override there also changes this result. An
    /// empty slot gives null without asking the manager.
    /// </summary>
    public virtual Outfit? GetOutfitInstanceBySlot(BaseGame game, GearSlot slot) =>
        GetOutfitBySlot(slot) is { } outfitId ? game.outfitManager.Get(outfitId) : null;

    /// <summary>
    /// Hand has no gear field and reads as empty, while Pet has no case and throws.
    /// </summary>
    public long GetGearIdBySlot(GearSlot slot) => slot switch
    {
        GearSlot.Head => gHeadId,
        GearSlot.Body => gBodyGid,
        GearSlot.Transport => gTransportGid,
        GearSlot.Hand => NoGear,
        _ => throw Unsupported(slot),
    };

    /// <summary>
    /// Stricter than the getter: Hand throws here, because there is no field to store its gear in.
    /// </summary>
    public void SetGearIdBySlot(GearSlot slot, long gid)
    {
        switch (slot)
        {
            case GearSlot.Head: gHeadId = gid; break;
            case GearSlot.Body: gBodyGid = gid; break;
            case GearSlot.Transport: gTransportGid = gid; break;
            default: throw Unsupported(slot);
        }
    }

    /// <summary>
    /// With gBodyGid at 7, Body asks the manager for gear 7; at 0 or -1 the pattern fails and the
    /// result is null. Hand gives NoGear and so null as well.
    /// </summary>
    public virtual Gear? GetGearBySlot(BaseGame game, GearSlot slot) =>
        GetGearIdBySlot(slot) is > 0 and var gid ? game.gearManager.GetGear(gid) : null;

    /// <summary>
    /// Builds the exception and leaves throwing to the caller, which lets it stand in a switch
    /// expression. The compiler fills in the calling method: GetGearIdBySlot with Pet gives
    /// "[Avatar].GetGearIdBySlot: Unsupported Slot Type: Pet". A subclass can pass its own name as
    /// owner.
    /// </summary>
    protected static ArgumentException Unsupported(GearSlot slot, [CallerMemberName] string operation = "",
        string owner = nameof(Avatar)) => new($"[{owner}].{operation}: Unsupported Slot Type: {slot}");
}
