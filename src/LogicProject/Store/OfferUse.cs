using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Lootboxes;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Pets;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>What the player must have unlocked so that certain goods are useful.</summary>
[Flags]
internal enum Uses { None = 0, Gold = 1, Houses = 2, School = 4, Festival = 8, Pet = 16 }

/// <summary>
/// Decides whether an offer is useful to the player now, and how it can be paid. Checked when an offer is shown, and again when it is
/// bought.
/// </summary>
internal static class OfferUse
{
    /// <summary>ID of the tea break that pays for an offer in the shop. All offers share its limited number of uses.</summary>
    private const string TeaOffer = "ShopTea";

    internal static bool IsOfUse(this TolSpecialOffer offer, GardenGame game)
    {
        Uses now = Now(game);
        return Array.TrueForAll(offer.buy ?? [], good => now.HasFlag(NeededBy(good)))
            && (offer.boughtCount > 0 || !Array.Exists(offer.buy ?? [], good => Skins.IsWorn(game, good)))
            && (offer.IsAway() || !Array.Exists(offer.buy ?? [], good => HoldsNothingNew(game, good)))
            && !(offer.buy is [var only] && LootboxKeys.BoxOf(only) is { } box && LootboxRolls.IsUsedUp(game, box));
    }

    /// <summary>
    /// The price that the player can pay instead of the first one; null if there is none. It can be a tea break, but only if that brings
    /// the same amount of goods as the first price, since the offer's card shows only one amount.
    /// </summary>
    internal static LootChest? OtherPrice(this TolSpecialOffer offer) =>
        offer.altCost ?? (offer is { buyWithAds: [var forTea], buy: [var good] } && forTea.dropCount == good.dropCount
            ? TeaBreak.Price(TeaOffer)
            : null);

    internal static LootChest? PriceIn(this TolSpecialOffer offer, SpecType payWith) =>
        payWith == SpecType.WatchAd && offer.buyWithAds != null ? TeaBreak.Price(TeaOffer) : offer.altCost?.specType == payWith
            ? offer.altCost
            : offer.cost;

    internal static Uses Now(GardenGame game) =>
        (GardenIncome.Of(game).Rate.isZero || !GardenProgress.IsGoldOfUse(game) ? Uses.None : Uses.Gold)
        | (HouseGate.IsOpen(game) ? Uses.Houses : Uses.None)
        | (School.Running(game) != null ? Uses.School : Uses.None)
        | (Festivals.Running(game) != null ? Uses.Festival : Uses.None)
        | (PetRaising.IsHungry(game) ? Uses.Pet : Uses.None);

    /// <summary>Whether this is a box of furniture of a style of which the player has every piece.</summary>
    private static bool HoldsNothingNew(GardenGame game, LootChest good) =>
        good.specType == SpecType.Lootbox && LootboxTemplate.GetLootboxTemplateById(good.dropType) is DecorLootboxTemplate box
        && View.LootBoxChances.PiecesOf(game, box).All(piece => game.houseManager.GetHouseDecorOwnedCount(piece.Thing.dropType!) > 0);

    private static Uses NeededBy(LootChest good) => good.specType switch
    {
        SpecType.GoldTokenSmall or SpecType.GoldTokenMid or SpecType.GoldTokenLarge => Uses.Gold,
        SpecType.HouseDecor => Uses.Houses,
        SpecType.Lootbox when LootboxTemplate.GetLootboxTemplateById(good.dropType) is DecorLootboxTemplate => Uses.Houses,
        SpecType.MergeEnergy or SpecType.MergeBoardItem => Uses.School,
        SpecType.PetFood => Uses.Pet,
        SpecType.Skin => Uses.Festival,
        var kind => SpecTypeExt.IsFestivalResource(kind) ? Uses.Festival : Uses.None,
    };
}
