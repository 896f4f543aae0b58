using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// What the upgrade button offers: a gardener for a floor without one, the next floor if the player can soon afford it, or the upgrade that
/// pays back soonest.
/// </summary>
internal readonly record struct NextPurchase(CropFloorDef? Vacant, CropFloorDef? Floor, AutoUpgradeOption Upgrade, IdleNum Cost)
{
    internal static NextPurchase Of(GardenGame game)
    {
        AutoUpgradeOption upgrade = game.cachedAutoUpgradeOption;
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
        {
            if (IsVacant(game, def.defId))
                return new NextPurchase(def, null, default, IdleNum.zero);
            if (game.IsFloorUnlocked(def.defId))
                continue;
            IdleNum price = game.GetFloorUnlockCost(def.defId);
            return upgrade.IsNull() || IsNear(game, price - game.GetResourceCount(SpecType.Gold))
                ? new NextPurchase(null, def, default, price)
                : new NextPurchase(null, null, upgrade, upgrade.cost);
        }
        return new NextPurchase(null, null, upgrade, upgrade.cost);
    }

    internal bool IsSame(NextPurchase other) => Vacant == other.Vacant && Floor == other.Floor && Upgrade.IsSame(other.Upgrade);

    internal bool IsNothing => Vacant == null && Floor == null && Upgrade.IsNull();

    internal string? FloorId => (Vacant ?? Floor)?.defId ?? Upgrade.floorId;

    internal bool IsPayable(GardenGame game) => Cost <= game.GetResourceCount(SpecType.Gold);

    /// <summary>Whether a floor is open but has no gardener yet.</summary>
    internal static bool IsVacant(GardenGame game, string floorId) =>
        game.floorManager.GetFloor(floorId) is { lvl: >= 0 } floor && string.IsNullOrEmpty(floor.staffId);

    /// <summary>Whether the missing gold will be earned within <see cref="Rules.SaveForFloorSec"/>.</summary>
    private static bool IsNear(GardenGame game, IdleNum missing) => missing < GardenIncome.Of(game).RateNow * Rules.SaveForFloorSec;
}
