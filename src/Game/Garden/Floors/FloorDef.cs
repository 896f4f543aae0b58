namespace Tolvane.Merrowdale.Template;

/// <summary>Describes a floor: its prices, where its coins are collected, its perks, and the names of its placement points.</summary>
public abstract class FloorDef
{
    /// <summary>ID of the floor. A crop floor has the ID of its crop; the lounge has a fixed one.</summary>
    public string defId = "";

    public TolAssetPrefab? floorPrefab;
    public TolAssetPrefab? ladderPrefab;
    public IdleNum costCoeff;
    public IdleNum costPowBase;

    /// <summary>Price of opening the floor, as a multiple of the price of its first level.</summary>
    public double unlockFactor = 1.67;
    public ItemBoxDef? itemBoxDef;

    public abstract PerkDef[]? GetPerkDefBySpecType(SpecType perkType);

    public abstract IEnumerable<PerkDef> GetAllPerkDefs();

    public IdleNum GetBaseCostAtLvl(int lvl) => costCoeff * IdleNumUtil.Pow(costPowBase, lvl);

    public IdleNum GetUnlockCost(IdleNum diffCostMul) => IdleNumUtil.RoundBelow1K(GetBaseCostAtLvl(0) * diffCostMul * unlockFactor);

    public PerkDef? GetPerkDefByPropId(PropId propId) => GetAllPerkDefs().FirstOrDefault(p => p.propId == propId);

    public string GetStaffPlacementId(int staffIndex) => PlacementPtUtil.StaffPlacementName(staffIndex);

    public string GetLadderPlacementId() => "PlacementLadder";

    public string GetLittleBearPlacementId() => "PlacementLittleBear";
}

public class CropFloorDef : FloorDef
{
    public IdleNum valueCoeff;
    public IdleNum valuePowBase;

    /// <summary>
    /// Replaces <c>valuePowBase</c>, the factor by which each level raises the crop's value, once the player has finished all chapters and
    /// repeats them.
    /// </summary>
    public IdleNum valuePowBaseAlt;

    public float baseHarvestSec;
    public PerkDef[] perkDefsValue = [];
    public PerkDef[] perkDefsHarvestSpd = [];
    public PerkDef[] perkDefsStaff = [];
    public LvlPropIdRule[] lvlPropIdRules = [];

    /// <summary>The colours of the floor's wall and of the cloth above it.</summary>
    public string wall = "wallmint", valance = "coral";

    public override PerkDef[]? GetPerkDefBySpecType(SpecType perkType) => perkType switch
    {
        SpecType.Perk_Crop_HarvestSpd => perkDefsHarvestSpd,
        SpecType.Perk_Crop_Value => perkDefsValue,
        SpecType.Perk_Gardener => perkDefsStaff,
        _ => null,
    };

    public override IEnumerable<PerkDef> GetAllPerkDefs() => perkDefsHarvestSpd.Concat(perkDefsValue).Concat(perkDefsStaff);

    public string GetItemBoxId() => "ItemBox-" + defId;

    public LvlPropIdRule? GetLvlPropIdRule(int newFloorLvl) => Array.Find(lvlPropIdRules, r => r.IsApplyRule(newFloorLvl));

    /// <summary>
    /// Returns the index of the crop's sprite at a floor level. In <c>lvlPropIdRules</c>, sprites for higher levels come first, so the
    /// first match applies.
    /// </summary>
    public int GetCropTierByFloorLvl(int floorLvl)
    {
        foreach (LvlPropIdRule rule in lvlPropIdRules)
            if (rule is CropEvoLvlPropId && rule.lvlNum <= floorLvl + 1)
                return rule.index;
        return 0;
    }

    public string GetCropPlacementId() => "PlacementCrop";

    public string GetCropHarvestPlacementId() => "PlacementCropHarvest";

    public string GetCropTipPlacementId() => "PlacementTip";

    public string GetCropTipSourcePlacementId() => "PlacementTipSource";
}

public class LoungeFloorDef : FloorDef
{
    public const string LOUNGE_FLOOR_DEF_ID = "LoungeFloorDef";

    public PerkDef[] perkDefsMvSpd = [];
    public PerkDef[] perkDefMaxCoins = [];

    public override PerkDef[]? GetPerkDefBySpecType(SpecType perkType) => perkType switch
    {
        SpecType.Perk_MvSpd => perkDefsMvSpd,
        SpecType.Perk_MaxCoins => perkDefMaxCoins,
        _ => null,
    };

    public override IEnumerable<PerkDef> GetAllPerkDefs() => perkDefsMvSpd.Concat(perkDefMaxCoins);

    public string GetMamaBearTablePlacementId() => "PlacementMamaBearTable";

    public string GetLittleBearTablePlacementId(int index) => $"PlacementLittleBearTable{index}";

    public string GetLittleBearRestPlacementId(int index) => $"PlacementLittleBearRest{index}";

    public string GetInvestorPlacementId() => "PlacementInvestor";

    public string GetAvatarPlacementId(int index) => $"PlacementAvatar{index}";

    public string GetMamaBearCoinSourcePlacementId() => "PlacementMamaBearCoinSource";

    public string GetOverflowCoinPlacementId() => "PlacementCoinOverflow";

    public string GetHoneyHarvestPlacementId() => "PlacementHoneyHarvestLine";

    public string GetExitPlacementId() => "PlacementExit";

    public string GetHibernatePlacementId(int index) => $"PlacementHibernate{index}";
}
