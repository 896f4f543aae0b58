using System.Security.Cryptography;

namespace Tolvane.Social;

/// <summary>Where a player can prove who they are, on whatever device.</summary>
public interface IPlatformSignIn
{
    /// <summary>Answers a code that proves it to the backend once; none for a player who is not signed in.</summary>
    void Authenticate(Action<string?> doneCallback);
}

/// <summary>
/// No platform stands behind a game on a desktop, so nobody is signed in. In a game that shares its backend with others, the garden's
/// key stands for that, from the settings or as "+gardenKey TEXT": the same key finds the same garden.
/// </summary>
public sealed class GardenKey : IPlatformSignIn
{
    public const string ARG_GARDEN_KEY = "+gardenKey";

    private const int Length = 20, Group = 5;

    private const string Letters = "abcdefghjkmnpqrstuvwxyz23456789";

    /// <summary>Older games kept one key for the computer, whichever garden it was tied to.</summary>
    private const string OldKey = "GardenKey";

    public void Authenticate(Action<string?> doneCallback) =>
        doneCallback(CommandLine.GetArg(ARG_GARDEN_KEY)
            ?? MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.gardenKey ?? ProtectedStore.Read(OldKey));

    /// <summary>Easy to write down: no letters that look alike.</summary>
    public static string Create() => Written(RandomNumberGenerator.GetString(Letters, Length));

    /// <summary>In groups, however the player typed it. One of their own wording stays as it is.</summary>
    private static string Written(string key)
    {
        char[] letters = [.. key.Where(char.IsLetterOrDigit).Select(char.ToLowerInvariant)];
        return letters.Length == Length ? string.Join('-', letters.Chunk(Group).Select(static part => new string(part))) : key;
    }

    /// <summary>The key is known to be this garden's, and from now on it lies with the garden.</summary>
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
