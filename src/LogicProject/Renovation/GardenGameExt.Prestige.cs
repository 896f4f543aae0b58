using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

/// <summary>The requirement, the price and the rewards for finishing a garden.</summary>
public static partial class GardenGameExt
{
    private const int HeartsForMore = 5;

    /// <summary>
    /// The level that all crop floors need before the player can renovate the garden, that is, leave it for the next one. An event's garden
    /// can't be renovated, so its level is out of reach.
    /// </summary>
    public static LootChest GetPretigeRequirement(this GardenGame game) =>
        LootChest.ChestAllFloorLvl(game is LTEGardenGame ? int.MaxValue : game.Template.prestigeAllFloorLvl);

    /// <summary>The price for moving to the next garden: nothing.</summary>
    public static LootChest GetPrestigeCost(this GardenGame game) => LootChest.ChestGold(IdleNum.zero);

    public static LootChest[] GetPrestigeRewards(this GardenGame game)
    {
        PrestigeRow row = PrestigeRow.For(GardenProgress.GardensFinished(game));
        int cap = (int)game.Template.gardenMaxLvlType;
        bool isMoreThanAsked = game.Template.prestigeAllFloorLvl < cap && game.IsHaveEnough(LootChest.ChestAllFloorLvl(cap));
        LootChest[] keepsake = Renovation.Keepsakes.Next(game) is { } next ? [next] : [];
        return
        [
            LootChest.ChestPaymentMul(new IdleNum(row.PaymentMul)),
            LootChest.ChestHeart(new IdleNum(row.Hearts + (isMoreThanAsked ? HeartsForMore : 0))),
            LootChest.ChestGems(row.Gems),
            LootChest.ChestLootBoxKeySmall(row.Keys),
            .. row.Buttons > 0 ? [new LootChest(SpecType.OutfitLootKeySmall, new IdleNum(row.Buttons))] : Array.Empty<LootChest>(),
            .. keepsake,
        ];
    }
}
