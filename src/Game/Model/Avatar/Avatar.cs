namespace Tolvane.Merrowdale.Model;

/// <summary>How a player's bear looks and what it wears.</summary>
public class Avatar
{
    public string templateId = "";
    public string name = "";
    public string? skinColorDefId, hairColorDefId, faceDefId, hairDefId;

    /// <summary>0 or less means nothing in that slot.</summary>
    public long gTransportGid, gHeadId, gBodyGid;

    public string? oHandId, oHeadId, oBodyId;
    public string? petId;

    /// <summary>Complete enough to be shown.</summary>
    public bool IsValid() => skinColorDefId != null && hairColorDefId != null && faceDefId != null && hairDefId != null;
}

public class NeighborAvatar : Avatar
{
    public Gear? gTransport, gHead, gBody;
    public Outfit? oHand, oHead, oBody;
    public IdleNum neighborProfitBonusAdditive;
}

/// <summary>A pair of bears from the valley who may help for a while.</summary>
public class Neighbor
{
    public long neighborId;
    public NeighborAvatar? neighbor01, neighbor02;
    public LootChest? cost;
    public int useCount;
}

public class NeighborChoices
{
    public Neighbor[]? choices;
    public long generatedAt;
    public IdleNum profitMulAtGen;
}

public class AvatarManager : AuxDataManager<AvatarManager>
{
    public Avatar? you, partner;
    public long neighborIndex;
    public NeighborChoices? neighborChoices;
    public Neighbor? invNeighbor, waitingNeighbor;
    public IdleTimer invNeighborUntil = new(), invNeighborWaitUntil = new();
    public long neighborInvCD = -1;
    public string? neighborTiers;
    public int neighborTierIndex = -1;
    public IdleTimer invBPGuestUntil = new();
    public long bpGuestInvCD = -1;
    public string? bpGuestId;

    public bool IsValid() => (you?.IsValid() ?? false) && (partner?.IsValid() ?? false);
}

/// <summary>
/// Time that runs out by the clock, but no faster than somebody plays: up to <see cref="maxSec"/> of it waits for a player who
/// was away.
/// </summary>
public class IdleTimer
{
    public long deadline;
    public float maxSec;
}
