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

    /// <summary>Older games kept one key for the computer, whichever garden it was tied to.</summary>
    private const string OldKey = "GardenKey";

    public void Authenticate(Action<string?> doneCallback) =>
        doneCallback(CommandLine.GetArg(ARG_GARDEN_KEY) ?? MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.gardenKey ?? ProtectedStore.Read(OldKey));

    /// <summary>The key is known to be this garden's, and from now on it lies with the garden.</summary>
    internal static void Keep(TolAuthClient owner, string key)
    {
        if (owner.gardenKey == key)
            return;
        owner.gardenKey = key;
        MetaManager.instance!.GetSubManager<AccountSubManager>()!.LocalSaveTolAuthModel();
        if (ProtectedStore.Read(OldKey) == key)
            ProtectedStore.Write(OldKey, "");
    }
}
