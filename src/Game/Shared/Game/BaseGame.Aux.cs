namespace Tolvane.Merrowdale.Model;

/// <summary>What only the backend writes; none until it has sent it.</summary>
public abstract partial class BaseGame
{
    public ChallengeHouseManager[]? auxChallengeHouseManagers
    {
        get => Aux?.challengeHouseManagers;
        set => WritableAux.challengeHouseManagers = value;
    }

    /// <summary>The challenge at hand.</summary>
    public ChallengeHouseManager? auxChallengeHouseManager => auxChallengeHouseManagers is [.., var latest] ? latest : null;

    public NameManager? auxNameManager
    {
        get => Aux?.nameManager;
        set => WritableAux.nameManager = value;
    }

    public RaceAuxManager? auxRaceManager
    {
        get => Aux?.raceAuxManager;
        set => WritableAux.raceAuxManager = value;
    }

    private static PlayerAuxData? Aux => MetaManager.instance?.GetSubManager<PlayerAuxSubManager>() is { } service && service.IsInit() ? service.GetDbPlayerAux()?.playerAuxData : null;

    private static PlayerAuxData WritableAux => Aux ?? throw new InvalidOperationException("The backend has not sent the player's data yet.");
}
