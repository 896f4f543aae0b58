using System.Buffers;
using System.IO.Hashing;
using System.Text;
using System.Text.Json;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Tolvane;

/// <summary>
/// Checksum of a save without the values that change while nobody plays: income, passive quest progress, visitors, timers, random state,
/// the backend's own fields. Any other change gives a new checksum, also in fields added later.
/// </summary>
internal static class PlayedChecksum
{
    private static readonly byte[][] ignoredKeys = Names(
        nameof(SpecType.Gold), nameof(SpecType.Honey), nameof(PlayerStat.GoldCollectTimes), nameof(PlayerStat.ActivePlaySec),
        nameof(Quest.curProgress), nameof(BattlePassManager.tasks), "rng", nameof(IdleTimer.secLeft),
        nameof(FestivalManager.specialGuest), nameof(AvatarManager.invNeighbor), nameof(AvatarManager.neighborChoices),
        nameof(AvatarManager.neighborIndex), nameof(AvatarManager.neighborTiers), nameof(AvatarManager.neighborTierIndex),
        nameof(AvatarManager.waitingNeighbor), nameof(AvatarManager.invNeighborWaitUntil), nameof(PetEventManager.floorCrateCharges),
        nameof(FestBearCurrencyManager.cachedValue), nameof(PetEventManager.lastFloorCrateChargeReset),
        nameof(StoreManager.lastDailyPurchaseResetAt), nameof(BattlePassManager.taskGeneratedAt),
        nameof(MergeOrderChargesData.chargeCdStartAt), nameof(MergeOrderChargesData.charges), nameof(dbPlayer.tollock),
        nameof(dbPlayer.updatedAt), nameof(dbPlayer.lineage));

    /// <summary>
    /// Prefixes of keys whose values change while nobody plays: when the player was last seen, unpaid time away, tips, the gardeners' zeal,
    /// and things that lie around until they are picked up.
    /// </summary>
    private static readonly byte[][] ignoredPrefixes = Names("LastSeen", "Away", "Tips-", "Zeal", "TokensLying", "CrateFloor", "CrateSince",
        "HoneyPot");

    internal static ulong Of(ReadOnlySpan<byte> save)
    {
        // Copy the tokens that count to one buffer first: hashing one long text is much faster than hashing thousands of short ones. Each
        // token gets an extra byte for its type, which at most doubles the length.
        byte[] kept = ArrayPool<byte>.Shared.Rent(save.Length * 2);
        int length = 0;
        var reader = new Utf8JsonReader(save, new JsonReaderOptions { MaxDepth = SerializerUtil.MaxDepth });
        while (reader.Read())
        {
            if (reader.TokenType == JsonTokenType.PropertyName && IsIgnored(reader.ValueSpan))
            {
                reader.Skip();
                continue;
            }
            kept[length++] = (byte)reader.TokenType;
            reader.ValueSpan.CopyTo(kept.AsSpan(length));
            length += reader.ValueSpan.Length;
        }
        ulong checksum = XxHash3.HashToUInt64(kept.AsSpan(0, length));
        ArrayPool<byte>.Shared.Return(kept);
        return checksum;
    }

    private static bool IsIgnored(ReadOnlySpan<byte> name)
    {
        foreach (byte[] whole in ignoredKeys)
            if (name.SequenceEqual(whole))
                return true;
        foreach (byte[] start in ignoredPrefixes)
            if (name.StartsWith(start))
                return true;
        return false;
    }

    private static byte[][] Names(params string[] names) => Array.ConvertAll(names, Encoding.UTF8.GetBytes);
}
