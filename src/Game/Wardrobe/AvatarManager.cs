/*
 * Keeps the player's party as data: two own bears, one invited neighbour record that supplies two
 * further avatars, and the timers and tiers around invitations. GetByIndex covers the four of
 * them, while the lookups by template, outfit and pet search only the player's own two.
 * CreateDefaultLooks fills in missing bears, and IsValid tells whether both are there and valid.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The player's two bears, and the neighbours whom the player can invite. Avatar indices 0 and 1 are the player's bears, 2 and 3 the
/// invited neighbours.
/// </summary>
public class AvatarManager : AuxDataManager<AvatarManager>
{
    public Avatar? you, partner;
    public long neighborIndex;
    public NeighborChoices? neighborChoices;
    public Neighbor? invNeighbor, waitingNeighbor;
    public IdleTimer invNeighborUntil = IdleTimer.CreateEmpty(), invNeighborWaitUntil = IdleTimer.CreateEmpty();
    public long neighborInvCD = -1;
    public string? neighborTiers;
    public int neighborTierIndex = -1;
    public IdleTimer invBPGuestUntil = IdleTimer.CreateEmpty();
    public long bpGuestInvCD = -1;
    public string? bpGuestId;

    /// <summary>
    /// A missing bear counts as invalid, because null == true is false.
    /// </summary>
    public bool IsValid() => you?.IsValid() == true && partner?.IsValid() == true;

    /// <summary>Creates the default look for bears that the player has not changed yet.</summary>
    public void CreateDefaultLooks()
    {
        // Only a null bear is filled, so a look that already exists survives repeated calls.
        you ??= Plain("YouAvatarUnitTemplate", "FurHoney", "ClothCoral");
        partner ??= Plain("PartnerAvatarUnitTemplate", "FurMilk", "ClothDenim");

        static Avatar Plain(string templateId, string fur, string cloth) =>
            new()
            {
                templateId = templateId,
                skinColorDefId = fur,
                hairColorDefId = cloth,
                faceDefId = "face_plain",
                hairDefId = "hair_plain"
            };
    }

    /// <summary>
    /// Indices 2 and 3 give null while nobody is invited, but an index outside 0 to 3 throws.
    /// </summary>
    public Avatar? GetByIndex(int index) => index switch
    {
        0 => you,
        1 => partner,
        2 => invNeighbor?.neighbor01,
        3 => invNeighbor?.neighbor02,
        _ => throw new ArgumentOutOfRangeException(nameof(index), "[AvatarManager].GetByIndex invalid index: " + index),
    };

    /// <summary>
    /// The first bear wins if both share the template; null means that neither has it.
    /// </summary>
    public Avatar? FindByTemplateId(string templateId) =>
        you?.templateId == templateId ? you : partner?.templateId == templateId ? partner : null;

    public bool IsOutfitEquipped(string outfitId, out int avatarIndex)
    {
        // If only the partner wears the outfit, the index is 1 and the result true; if neither
        // does, -1 and false. If both do, 0 is reported.
        avatarIndex = you?.IsOutfitEquipped(outfitId) == true ? 0 : partner?.IsOutfitEquipped(outfitId) == true ? 1 : -1;
        return avatarIndex >= 0;
    }

    public bool IsPetEquipped(string petId, out int avatarIndex)
    {
        avatarIndex = you?.petId == petId ? 0 : partner?.petId == petId ? 1 : -1;
        return avatarIndex >= 0;
    }
}
