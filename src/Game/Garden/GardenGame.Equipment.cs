/*
 * Changes what the bears own and wear, and tells the rest of the game about it through events. A
 * typical change looks its target up in a manager, checks the request, remembers the old value,
 * writes the new one and then raises an event with data from EventDataPool. Invalid requests end
 * in Refused, which logs the reason and hands back the exception for the caller to throw. Gear and
 * blueprints share one manager and one announcement, ReportAdded. Outfits and pets have managers
 * of their own, while each bear's Avatar holds what it wears.
 */
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Gear, outfits and pets of the player's bears. Each method validates everything before it changes anything; the rules deduct the cost.
/// </summary>
public partial class GardenGame
{
    /// <summary>
    /// The result of OnAddNewEquipment is kept until the gear exists, because ReportAdded needs
    /// both that flag and the gid of the finished gear.
    /// </summary>
    public Gear CreateNewGear(string gearTemplateId)
    {
        bool isNew = gearManager.OnAddNewEquipment(gearTemplateId);
        Gear gear = gearManager.CreateAndAddNewGear(gearTemplateId);
        ReportAdded(gear, isNew);
        return gear;
    }

    public Blueprint CreateNewBlueprint(string gearTemplateId)
    {
        // One pattern refuses a missing template, a null recipe and an empty one. It runs before
        // OnAddNewEquipment, so a refused ID leaves the gear manager untouched.
        if (GearTemplate.GetById(gearTemplateId) is not { recipe.Length: > 0 })
            throw Refused("[GardenGame].CreateNewBlueprint There is no recipe for ", gearTemplateId);
        bool isNew = gearManager.OnAddNewEquipment(gearTemplateId);
        Blueprint blueprint = gearManager.CreateAndAddNewBlueprint(gearTemplateId);
        ReportAdded(blueprint, isNew);
        return blueprint;
    }

    /// <summary>
    /// Raises the event on every call, whether or not the equipment had been seen before. The flag
    /// isNew: false tells listeners to drop a "new" mark, in contrast to the true that ReportAdded
    /// sends.
    /// </summary>
    public void OnSeenEquipment(string gearTemplateId)
    {
        gearManager.OnSeenEquipment(gearTemplateId);
        ModelEventGearSeenUpdated.Invoke(EventDataPool.instance.GetModelEventGearSeenUpdatedData(gearTemplateId, isNew: false));
    }

    public bool IsCanCraftBlueprint(long blueprintGid) => this.Hook().Ask(false, this, blueprintGid);

    public void RemoveEquipementByIds(IEnumerable<long> gids)
    {
        // The sequence is needed twice, for the lookup and for the removal. Copying it first means
        // that a lazy query is evaluated once and can't change between the two.
        long[] ids = [.. gids];
        // Collected before the removal, because the event hands listeners the objects themselves.
        // OfType drops the nulls of unknown gids, so the event can list fewer entries than the
        // caller passed.
        List<Equipment> removed = [.. ids.Select(gearManager.GetEquipment).OfType<Equipment>()];
        gearManager.RemoveEquipmentByIds(ids);
        ModelEventEquipementRemoved.Invoke(EventDataPool.instance.GetModelEventEquipementRemovedData(removed));
    }

    /// <summary>
    /// Index 0 and index 1 both count as worn, so the test has to be &gt;= 0 and not &gt; 0.
    /// </summary>
    public bool IsGearEquipped(long gid) => GetGearEquippedAvatarIndex(gid) >= 0;

    /// <summary>Returns the index of the bear that wears the gear: 0 is the player's bear, 1 the partner, -1 none.</summary>
    public int GetGearEquippedAvatarIndex(long gid) =>
        avatarManager.you?.IsGearEquipped(gid) == true ? 0 : avatarManager.partner?.IsGearEquipped(gid) == true ? 1 : -1;

    /// <summary>Puts gear on a bear; a negative ID empties the slot. Doesn't check whether the other bear wears the gear.</summary>
    public void EquipGear(int avatarIndex, long newGid, GearSlot slot)
    {
        Avatar avatar = GetAvatar(avatarIndex);
        // Read before the slot is overwritten, because the event reports which gear was taken off.
        long oldGid = avatar.GetGearIdBySlot(slot);
        // Gid 0 is a real ID and gets the full check. A negative one skips the lookup and the slot
        // check, since there is no gear to compare.
        if (newGid >= 0)
        {
            Gear gear = gearManager.GetGear(newGid) ?? throw Refused("[GardenGame].EquipGear Failed to find gear with: ", newGid);
            CheckSlot(GearTemplate.GetById(gear.templateId)?.slot, slot, gear.templateId);
        }
        // Raises any number below Avatar.NoGear to that value, so that an empty slot has one
        // stored form. The event still carries newGid as it was passed, so listeners should test
        // for a negative number.
        avatar.SetGearIdBySlot(slot, Math.Max(Avatar.NoGear, newGid));
        ModelEventGearEquipped.Invoke(EventDataPool.instance.GetModelEventGearEquippedData(avatarIndex, oldGid, newGid, slot));
    }

    /// <summary>
    /// Stores the level and experience as given, without a range check; the caller works them out.
    /// The old pair is saved first, because the event reports both states.
    /// </summary>
    public void LevelUpGear(long gid, int newLvl, IdleNum newXp)
    {
        Gear gear = gearManager.GetGear(gid) ?? throw Refused("[GardenGame].LevelUpGear Failed to find gear with: ", gid);
        (int oldLvl, IdleNum oldXp) = (gear.lvl, gear.xp);
        (gear.lvl, gear.xp) = (newLvl, newXp);
        ModelEventGearLvlUp.Invoke(EventDataPool.instance.GetModelEventGearLvlUpData(gid, oldLvl, oldXp, newLvl, newXp));
    }

    public void ModifyOutfitShardCount(string outfitTemplateId, int delta)
    {
        // Called for its check alone: it throws for an unknown outfit before the count changes.
        FindOutfitTemplate(outfitTemplateId);
        int old = outfitManager.GetShardCount(outfitTemplateId);
        outfitManager.ModifyShardCount(outfitTemplateId, delta);
        // The new count is read back from the manager instead of being computed as old + delta, so
        // listeners get what is really stored.
        ModelEventOutfitShardCountChanged.Invoke(
            EventDataPool.instance.GetModelEventOutfitShardCountChangedData(outfitTemplateId, old,
                outfitManager.GetShardCount(outfitTemplateId), delta));
    }

    /// <summary>Changes an outfit's level without deducting a cost. The result stays between -1 (locked) and the highest level.</summary>
    public void OutfitLvlUpOnly(string outfitTemplateId, int delta)
    {
        OutfitTemplate template = FindOutfitTemplate(outfitTemplateId);
        Outfit outfit = outfitManager.GetOrCreate(outfitTemplateId);
        int old = outfit.lvl;
        // With a highest level of 3, level 1 and delta 5 give 3, and level 1 and delta -5 give -1.
        // The inner Math.Max keeps the upper bound from falling below -1, because Math.Clamp
        // throws if its bounds are reversed. The event carries the requested delta, which can be
        // larger than the actual change.
        outfit.lvl = Math.Clamp(old + delta, -1, Math.Max(-1, template.GetMaxLvl()));
        ModelEventOutfitLvl.Invoke(EventDataPool.instance.GetModelEventOutfitLvlData(outfitTemplateId, old, outfit.lvl, delta));
    }

    /// <summary>Puts an outfit on a bear; an empty ID empties the slot.</summary>
    public void EquipOutfit(int avatarIndex, GearSlot slot, string? outfitTemplateId)
    {
        Avatar avatar = GetAvatar(avatarIndex);
        string? old = avatar.GetOutfitBySlot(slot);
        if (!string.IsNullOrEmpty(outfitTemplateId))
        {
            // Both checks are skipped for a null or empty ID, which is passed on to SetOutfit as
            // it is.
            if (!outfitManager.IsOutfitUnlocked(outfitTemplateId))
                throw Refused("[GardenGame].EquipOutfit Outfit is not unlocked: ", outfitTemplateId);
            CheckSlot(FindOutfitTemplate(outfitTemplateId).slot, slot, outfitTemplateId);
        }
        avatar.SetOutfit(slot, outfitTemplateId);
        TolAnalyticsSubManager.LogCustomEvent("OutfitEquip", ("outfitId", outfitTemplateId ?? ""));
        ModelEventOutfitEquipped.Invoke(EventDataPool.instance.GetModelEventOutfitEquippedData(avatarIndex, old!, outfitTemplateId!, slot));
    }

    /// <summary>Assigns a pet to a bear; an empty ID removes the bear's pet. Throws if the other bear has the pet.</summary>
    public void EquipPet(int avatarIndex, string? petId)
    {
        Avatar avatar = GetAvatar(avatarIndex);
        if (!string.IsNullOrEmpty(petId))
        {
            // The pet has to be known to the pet manager and also have a template of the pet kind;
            // an ID of another kind of unit is refused.
            if (petManager.GetPet(petId) == null || UnitTemplate.GetUnitById(petId) is not PetUnitTemplate)
                throw Refused("[GardenGame].EquipPet failed to find pet with id: ", petId);
            // Has to come before the next check, which asks about the pet without naming a bear.
            // Choosing the same pet again ends here, with no event and no analytics.
            if (avatar.petId == petId)
                return;
            if (avatarManager.IsPetEquipped(petId, out _))
                throw Refused("[GardenGame].EquipPet Already equipped: ", petId);
        }
        string? old = avatar.petId;
        avatar.SetPet(petId);
        TolAnalyticsSubManager.LogCustomEvent("PetEquip", ("petId", petId ?? ""));
        ModelEventEquippedPetChanged.Invoke(EventDataPool.instance.GetModelEventEquippedPetChangedData(avatarIndex, old!, petId!));
    }

    private static OutfitTemplate FindOutfitTemplate(string outfitTemplateId) =>
        OutfitTemplate.GetById(outfitTemplateId) ?? throw Refused("[GardenGame] There is no outfit ", outfitTemplateId);

    private static void CheckSlot(GearSlot? its, GearSlot wanted, string templateId)
    {
        // The comparison also refuses equipment without a template: its is null then, and null
        // differs from every slot.
        if (its != wanted)
            throw Refused($"[GardenGame] Incompatible slot {its} vs {wanted} for ", templateId);
    }

    /// <summary>
    /// Creates the exception for an invalid request. Logs the reason as well, because the caller may show only that something went wrong.
    /// </summary>
    private static ArgumentException Refused(string why, object what)
    {
        // Returns the exception instead of throwing it, so that callers can write "?? throw
        // Refused(...)" inside an expression.
        Log.Warning(why + what);
        return new ArgumentException(why + what);
    }

    private Avatar GetAvatar(int avatarIndex) =>
        avatarManager.GetByIndex(avatarIndex) ?? throw Refused("[GardenGame] There is no avatar ", avatarIndex);

    /// <summary>
    /// Gear and blueprints both pass through here after the manager has stored them. The added
    /// event goes first, so listeners know the item before they hear that its template is new.
    /// </summary>
    private void ReportAdded(Equipment equipment, bool isNew)
    {
        ModelEventGearAdded.Invoke(EventDataPool.instance.GetModelEventGearAddedData(equipment.gid));
        if (isNew)
            ModelEventGearSeenUpdated.Invoke(EventDataPool.instance.GetModelEventGearSeenUpdatedData(equipment.templateId, isNew: true));
    }
}
