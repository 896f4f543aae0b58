namespace Tolvane.Merrowdale.Template;

/// <summary>A sequence of perks of one kind, with the condition for showing them.</summary>
public class PerkSetDef
{
    public string perkSetId = "";
    public LootChest[]? perksByLvl;
    public LootChest? req;

    /// <summary>
    /// Turns an amount of gold into a condition: the player must have owned that much gold at some time. Throws for other resources, with
    /// <paramref name="owner"/> as the class in the error message.
    /// </summary>
    protected static LootChest? RequirementFor(LootChest? unlockCost, string owner) => unlockCost switch
    {
        null => null,
        { specType: SpecType.Gold } => LootChest.ChestStatsMaxGold(unlockCost.dropCount),
        _ => throw new ArgumentException($"[{owner}].GetPerkReq only SpecType.Gold is supported atm: {unlockCost.specType}"),
    };
}

public class PerkSetDefCropSpeed : PerkSetDef
{
    public PerkSetDefCropSpeed(string cropTemplateId, LootChest? unlockReq) => (perkSetId, req) = (cropTemplateId + "-Spd", unlockReq);

    public static LootChest? GetPerkReq(LootChest? unlockCost) => RequirementFor(unlockCost, nameof(PerkSetDefCropSpeed));
}

public class PerkSetDefCropValue : PerkSetDef
{
    public PerkSetDefCropValue(string cropTemplateId, LootChest? unlockReq) => (perkSetId, req) = (cropTemplateId + "-Val", unlockReq);

    public static LootChest? GetPerkReq(LootChest? unlockCost) => RequirementFor(unlockCost, nameof(PerkSetDefCropValue));
}

public class PerkSetDefGuests : PerkSetDef
{
    public PerkSetDefGuests(string[] placementTableIds, int[] guestUnlockCount) =>
        (perkSetId, perksByLvl) = ("guest-unlock", GetLootChestGuestUnlock(placementTableIds, guestUnlockCount));

    /// <summary>Creates one perk for each table, with the number of guests that it seats.</summary>
    public static LootChest[] GetLootChestGuestUnlock(string[] placementTableIds, int[] guestUnlockCount)
    {
        if (placementTableIds.Length == 0)
            throw new ArgumentException("[PerkSetDefGuests].GetLootChestGuestUnlock placementTableIds.length must be > 0: 0");
        if (placementTableIds.Any(string.IsNullOrEmpty))
            throw new ArgumentException("[PerkSetDefGuests].GetLootChestGuestUnlock placementTableId cannot have null or empty string");
        return [.. placementTableIds.Select((id, i) => LootChest.ChestPerkUnlockGuest(id, guestUnlockCount[i]))];
    }
}

public class PerkSetDefStaff : PerkSetDef
{
    private const int MaxStaff = 8;

    public PerkSetDefStaff(int maxStaffCount) => (perkSetId, perksByLvl) = ("staff-unlock", GetLootChestUnlockStaff(maxStaffCount));

    public static LootChest[] GetLootChestUnlockStaff(int maxStaffCount) => maxStaffCount is >= 1 and <= MaxStaff
        ? [.. Enumerable.Range(0, maxStaffCount).Select(static _ => LootChest.ChestPerkUnlockStaffAbstract())]
        : throw new ArgumentException(
            $"[PerkSetDefStaff].GetLootChestUnlockStaff expected: {maxStaffCount} to be between 1 and {MaxStaff}");
}

/// <summary>All perk sets of a room.</summary>
public class PerkSetsDef
{
    public PerkSetDefCropSpeed[]? perkSetsDefCropSpeed;
    public PerkSetDefCropValue[]? perkSetsDefCropValue;
    public PerkSetDefGuests? perkSetDefGuest;
    public PerkSetDefStaff? perkSetDefStaff;

    public PerkSetDef? GetPerkSetById(string perkSetId) =>
        new PerkSetDef?[] { perkSetDefGuest, perkSetDefStaff }.Concat(perkSetsDefCropValue ?? []).Concat(perkSetsDefCropSpeed ?? [])
            .FirstOrDefault(s => s?.perkSetId == perkSetId);
}
