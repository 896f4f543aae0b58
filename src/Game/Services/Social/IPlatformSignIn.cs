using System.Security.Cryptography;

namespace Tolvane.Social;

/// <summary>Identifies a player across devices.</summary>
public interface IPlatformSignIn
{
    /// <summary>Calls back with a code that proves the player's identity to the backend; with null if the player isn't signed in.</summary>
    void Authenticate(Action<string?> doneCallback);
}

/// <summary>
/// Identifies a player by a recovery key, because desktops have no platform account. With a shared backend, the same key opens the same
/// save on any device. The key is passed as the argument "+gardenKey TEXT" or stored on the device with the game account; without a key
/// the player isn't signed in.
/// </summary>
public sealed class GardenKey : IPlatformSignIn
{
    public const string ARG_GARDEN_KEY = "+gardenKey";

    private const int Length = 20, Group = 5;

    private const string Letters = "abcdefghjkmnpqrstuvwxyz23456789";

    /// <summary>Name under which older versions stored one key per device instead of one per account.</summary>
    private const string OldKey = "GardenKey";

    public void Authenticate(Action<string?> doneCallback) =>
        doneCallback(CommandLine.GetArg(ARG_GARDEN_KEY)
            ?? MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.gardenKey ?? ProtectedStore.Read(OldKey));

    /// <summary>Creates a random key without letters that look alike.</summary>
    public static string Create() => Written(RandomNumberGenerator.GetString(Letters, Length));

    /// <summary>
    /// Formats a key in lower-case groups with hyphens, since players may type it differently. A key whose length differs from that of
    /// generated keys was chosen by a player, and stays unchanged.
    /// </summary>
    private static string Written(string key)
    {
        char[] letters = [.. key.Where(char.IsLetterOrDigit).Select(char.ToLowerInvariant)];
        return letters.Length == Length ? string.Join('-', letters.Chunk(Group).Select(static part => new string(part))) : key;
    }

    /// <summary>
    /// Stores a recovery key on the device, with its account. Call this only after the backend has confirmed that the two belong together.
    /// </summary>
    internal static void Keep(TolAuthClient owner, string key)
    {
        if (owner.gardenKey == Written(key))
            return;
        owner.gardenKey = Written(key);
        MetaManager.instance!.GetSubManager<AccountSubManager>()!.LocalSaveTolAuthModel();
        if (ProtectedStore.Read(OldKey) == key)
            ProtectedStore.Write(OldKey, "");
    }
}
