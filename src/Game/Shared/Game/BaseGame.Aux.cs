namespace Tolvane.Merrowdale.Model;

/// <summary>The player's data that only the backend writes. The members are null until the data have been received.</summary>
public abstract partial class BaseGame
{
    public ChallengeHouseManager[]? auxChallengeHouseManagers
    {
        get => Aux?.challengeHouseManagers;
        set => Writable("auxChallengeHouseManager").challengeHouseManagers = value;
    }

    /// <summary>The manager of the current challenge, which is the last in the list.</summary>
    public ChallengeHouseManager? auxChallengeHouseManager => auxChallengeHouseManagers is [.., var latest] ? latest : null;

    public NameManager? auxNameManager
    {
        get => Aux?.nameManager;
        set => Writable("auxNameManager").nameManager = value;
    }

    public RaceAuxManager? auxRaceManager
    {
        get => Aux?.raceAuxManager;
        set => Writable("auxRaceManager").raceAuxManager = value;
    }

    private static PlayerAuxSubManager? Service =>
        MetaManager.instance?.GetSubManager<PlayerAuxSubManager>() is { } service && service.IsInit() ? service : null;

    private static PlayerAuxData? Aux => Service?.GetDbPlayerAux()?.playerAuxData;

    /// <summary>Returns the client's copy of the backend's data, for the setters above. Throws if no data have been received yet.</summary>
    private static PlayerAuxData Writable(string member) =>
        Aux ?? throw new InvalidOperationException(
            $"[BaseGame].{member} Setter, {(Service == null ? "subManager is not initialized!" : "dbAuxPlayerData is null!")}");
}
