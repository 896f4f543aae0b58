/*
 * Holds store product IDs in the shape that System.Text.Json fills: one set for each store, both
 * built from the same nested class, so a product added there exists for both. There is no logic
 * here; the mapping rests on the member names and the attributes. The members are fields, which
 * System.Text.Json passes over unless the options set IncludeFields, so the code that reads the
 * JSON has to set it.
 */
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>The products' IDs in each store. The JSON keys are the products' names in the game's own tables.</summary>
public class IAPProducts
{
    /// <summary>
    /// Because of "required", deserializing throws a JsonException if the key "ios" or "android" is
    /// missing. The lower-case names are the keys themselves, and matching is case-sensitive by
    /// default.
    /// </summary>
    public required Products ios;
    public required Products android;

    /// <summary>
    /// The IDs are nullable and not required: a key that the JSON lacks leaves null without an
    /// error, so check for null before using an ID.
    /// </summary>
    public class Products
    {
        /// <summary>
        /// Key and field differ by a factor of 100 here: the ID under "Product300" lands in
        /// Product3.
        /// </summary>
        [JsonPropertyName("Product100")] public string? Product1;
        [JsonPropertyName("Product200")] public string? Product2;
        [JsonPropertyName("Product300")] public string? Product3;
        [JsonPropertyName("Product400")] public string? Product4;
        [JsonPropertyName("Product500")] public string? Product5;
        [JsonPropertyName("Product600")] public string? Product6;
        /// <summary>
        /// With no attribute, the field's name is the JSON key, underscores and digits included.
        /// Renaming such a field without changing the JSON leaves it null.
        /// </summary>
        public string? PermaX2Gold;
        public string? PermaNoAds_19;
        public string? Greenhouse_4;
        public string? Greenhouse_5;
        public string? Greenhouse_6;
        public string? Greenhouse_7;
        public string? Greenhouse_8;
        public string? Greenhouse_9;
        public string? Greenhouse_10;
        public string? Greenhouse_12;
        public string? Greenhouse_15;
        public string? Greenhouse_20;
        /// <summary>
        /// The key "Voucher_Small" fills VouchersSmall, with a plural that the key lacks. The
        /// attribute must keep the key's spelling when the field is renamed.
        /// </summary>
        [JsonPropertyName("Voucher_Small")] public string? VouchersSmall;
        [JsonPropertyName("Voucher_Mid")] public string? VouchersMid;
        [JsonPropertyName("Voucher_Large")] public string? VouchersLarge;
        [JsonPropertyName("SkipIt_Small")] public string? SkipItSmall;
        [JsonPropertyName("SkipIt_Mid")] public string? SkipItMid;
        [JsonPropertyName("SkipIt_Large")] public string? SkipItLarge;
        [JsonPropertyName("Daily_Small")] public string? DailySmall;
        [JsonPropertyName("Daily_Mid")] public string? DailyMid;
        [JsonPropertyName("Daily_Large")] public string? DailyLarge;
        [JsonPropertyName("Daily_SmallA")] public string? DailySmallA;
        [JsonPropertyName("Daily_MidA")] public string? DailyMidA;
        [JsonPropertyName("Daily_LargeA")] public string? DailyLargeA;
        public string? EventOffer4;
        public string? EventOffer10;
        public string? EventOffer20;
        public string? EventOffer4A;
        public string? EventOffer10A;
        public string? EventOffer20A;
        public string? FestDaily5;
        public string? FestOffer8;
        public string? FestOffer10;
        public string? FestOffer15;
        public string? FestSpecial15;
        public string? FestSpecial10;
        public string? BattlePassLow;
        public string? BattlePassHigh;
        public string? BattlePassLowA;
        public string? BattlePassHighA;
        public string? StarterPack;
        public string? SkipItDaily;
        public string? SkipForcedAd;
        public string? SkipForcedAdLow;
        public string? SkipForcedAdLowA;
        public string? MilestoneEpic;
        public string? MilestoneEpicBox;
        public string? MilestoneLegendary;
        public string? MilestoneLegendaryBox;
        public string? MilestoneEpicA;
        public string? MilestoneLegendaryA;
        public string? Endless2;
        public string? Endless3;
        public string? Endless4;
        public string? Endless6;
        public string? Endless8;
        public string? Endless10;
        public string? Endless12;
        public string? Endless14;
        public string? Endless16;
        public string? Endless18;
        public string? Endless20;
        public string? Endless22;
        public string? Endless24;
        public string? Endless26;
        public string? Endless29;
        public string? Endless32;
        public string? Endless35;
        /// <summary>
        /// The field drops the key's "Offer": "MergeOfferA" fills MergeA.
        /// </summary>
        [JsonPropertyName("MergeOfferA")] public string? MergeA;
        [JsonPropertyName("MergeOfferB")] public string? MergeB;
        [JsonPropertyName("MergeOfferC")] public string? MergeC;
        public string? MergeSpecial12;
        public string? MergeSpecial8;
        public string? PetSpecial12;
        public string? PetSpecial8;
        public string? PetDaily;
    }
}
