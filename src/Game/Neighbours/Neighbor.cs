using System.Runtime.CompilerServices;

namespace Tolvane.Merrowdale.Model;

/// <summary>A neighbour: a bear with gear and clothes of its own.</summary>
public class NeighborAvatar : Avatar
{
    public Gear? gTransport, gHead, gBody;
    public Outfit? oHand, oHead, oBody;
    public IdleNum neighborProfitBonusAdditive;

    public override bool IsPlayerAvatar() => false;

    public override string? GetOutfitBySlot(GearSlot slot) => GetOwnOutfit(slot)?.templateId;

    public override Outfit? GetOutfitInstanceBySlot(BaseGame game, GearSlot slot) => GetOwnOutfit(slot);

    public override Gear? GetGearBySlot(BaseGame game, GearSlot slot) => slot switch
    {
        GearSlot.Head => gHead,
        GearSlot.Body => gBody,
        GearSlot.Transport => gTransport,
        GearSlot.Hand => null,
        _ => throw Unsupported(slot, owner: nameof(NeighborAvatar)),
    };

    /// <summary>Returns the sum of all gear levels as the player sees them, counted from 1.</summary>
    public int GetTotalGearLevelDisplay() => (gTransport?.lvl + 1 ?? 0) + (gHead?.lvl + 1 ?? 0) + (gBody?.lvl + 1 ?? 0);

    private Outfit? GetOwnOutfit(GearSlot slot, [CallerMemberName] string operation = "") => slot switch
    {
        GearSlot.Head => oHead,
        GearSlot.Body => oBody,
        GearSlot.Hand => oHand,
        GearSlot.Transport or GearSlot.Pet => null,
        _ => throw Unsupported(slot, operation),
    };
}

/// <summary>A pair of neighbours. While they visit the player's garden, all its crops are worth more.</summary>
public class Neighbor
{
    public long neighborId;
    public NeighborAvatar? neighbor01, neighbor02;
    public LootChest? cost;
    public int useCount;

    public int GetTotalGearLevelDisplay() => (neighbor01?.GetTotalGearLevelDisplay() ?? 0) + (neighbor02?.GetTotalGearLevelDisplay() ?? 0);
}

/// <summary>
/// The pairs of neighbours that the player can invite. The better the gear of the player's bears, the better is theirs. The choices expire
/// after 12 hours, or when the gold multiplier of the player's bears has changed by more than 20 %.
/// </summary>
public class NeighborChoices
{
    private const long SecondsValid = 43200;
    private const double ProfitDrift = 0.2;

    public Neighbor[]? choices;
    public long generatedAt;
    public IdleNum profitMulAtGen;

    public bool IsValid(IdleNum playerBestProfitMul)
    {
        IdleNum drift = IdleNumUtil.Abs(profitMulAtGen - playerBestProfitMul) / (profitMulAtGen + new IdleNum(0.001));
        return (double)drift <= ProfitDrift && ServerTime.Unix - generatedAt < SecondsValid;
    }
}
