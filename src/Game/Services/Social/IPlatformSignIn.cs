namespace Tolvane.Social;

/// <summary>Where a player can prove who they are, on whatever device.</summary>
public interface IPlatformSignIn
{
    /// <summary>Answers a code that proves it to the backend once; none for a player who is not signed in.</summary>
    void Authenticate(Action<string?> doneCallback);
}

/// <summary>
/// No platform stands behind a game on a desktop, so nobody is signed in. In a game that shares its backend with others, a key of the
/// player's own stands for that, from the settings or as "+gardenKey TEXT": the same key finds the same garden.
/// </summary>
public sealed class GardenKey : IPlatformSignIn
{
    public const string ARG_GARDEN_KEY = "+gardenKey";

    private const string KeptKey = "GardenKey";

    /// <summary>The key that this computer remembers.</summary>
    public static string? Kept
    {
        get => ProtectedStore.Read(KeptKey);
        set => ProtectedStore.Write(KeptKey, value ?? "");
    }

    public void Authenticate(Action<string?> doneCallback) => doneCallback(CommandLine.GetArg(ARG_GARDEN_KEY) ?? Kept);
}
