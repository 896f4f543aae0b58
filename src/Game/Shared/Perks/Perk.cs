/*
 * Stores the player's perks by id, each with a status, a level and free-form variables.
 * PerksManager offers reads that leave the dictionary unchanged and GetOrAddPerk, which creates
 * the missing entry. Variables are kept as objects and read back through typed calls.
 */
namespace Tolvane.Merrowdale.Model;

public interface ICustomVars
{
    bool IsHasVar<T>(string key);

    T GetVar<T>(string key, T defaultValue);

    void SetVar(string key, object value);
}

public enum PerkStatus { Locked = 0, Selecting = 1, Unlocked = 2 }

/// <summary>
/// A perk that the player has or may get. The logic module stores further data in its variables, such as the time when the perk ends.
/// </summary>
public class Perk : ICustomVars
{
    public const string KEY_CONVERTED_PERKS = "convertedPerks", KEY_CONVERTED_PERK_SELECTION = "convertedPerkSelection",
        KEY_UNLOCK_TILL_UNIX = "unlockedTill",
        KEY_SEC_LEFT = "secLeft", KEY_UNLOCK_TILL_IDLE_TIMER = "unlockTillIdleTimer";

    public string perkId = "";
    public PerkStatus status;
    public int lvl = -1;
    public Dictionary<string, object>? customVars;

    public Perk() { }

    public Perk(string perkId) => this.perkId = perkId;

    public virtual bool IsHasVar<T>(string key) => customVars.TryGet(key, out T _);

    public virtual T GetVar<T>(string key, T defaultValue) => customVars.Get(key, defaultValue);

    /// <summary>
    /// Creates the dictionary on the first write, so perks without variables keep it null. An
    /// existing key is overwritten.
    /// </summary>
    public virtual void SetVar(string key, object value) => (customVars ??= [])[key] = value;
}

public class PerksManager : AuxDataManager<PerksManager>
{
    public Dictionary<string, Perk> perks = [];

    public Perk? GetPerk(string perkId) => perks.GetValueOrDefault(perkId);

    /// <summary>
    /// An unknown perk reads as Locked and isn't added.
    /// </summary>
    public PerkStatus GetPerkStatus(string perkId) => GetPerk(perkId)?.status ?? PerkStatus.Locked;

    /// <summary>
    /// A new perk starts as Locked, the enum's zero value, with level -1.
    /// </summary>
    public Perk GetOrAddPerk(string perkId)
    {
        if (!perks.TryGetValue(perkId, out Perk? perk))
            perks[perkId] = perk = new Perk(perkId);
        return perk;
    }
}
