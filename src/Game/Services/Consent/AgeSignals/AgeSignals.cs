namespace Tolvane;

/// <summary>How the store wants the player to be treated.</summary>
public enum TolStoreAgeSignal { TreatAsAdult = 0, TreatAsMinor = 1, VerificationRequired = 2 }

public enum TolAgeSignalsStatus { Unknown = 0, Shared = 1, NotShared = 2, VerificationRequired = 3 }

/// <summary>Whether the player's parents have approved a significant change of the game.</summary>
public enum TolSignificantChangeStatus { None = 0, Approved = 1, Pending = 2, Declined = 3 }

/// <summary>A change of the game that may need the parents' approval: its text and the version that introduced it.</summary>
public record TolSigChange(string Term, string IntroducedInBuild);

/// <summary>
/// The result of an asynchronous request, possibly set by another thread. Set IsDone last: as soon as it is true, the other values may be
/// read.
/// </summary>
public abstract class AgeSignalsOp
{
    private volatile bool isDone;

    public bool IsDone { get => isDone; set => isDone = value; }

    public bool IsError { get; private set; }

    public int ErrorCode { get; private set; }

    public string ErrorMessage { get; private set; } = "";

    public void Fail(int code, string message)
    {
        (IsError, ErrorCode, ErrorMessage) = (true, code, message);
        IsDone = true;
    }
}

/// <summary>A request for permission to ask for the player's age, with the store's answer.</summary>
public sealed class TolAgeSignalsAccessOp : AgeSignalsOp
{
    public TolAgeSignalsStatus Status { get; set; }
}

/// <summary>A request for the player's age range, with the store's answer. A limit that the store doesn't know is -1.</summary>
public sealed class TolAgeSignalsCheckOp : AgeSignalsOp
{
    private const int OfAge = 18;

    public int AgeLower { get; set; } = -1;

    public int AgeUpper { get; set; } = -1;

    public TolSignificantChangeStatus SignificantChangeStatus { get; set; }

    public bool HasAgeRange => AgeLower >= 0 || AgeUpper >= 0;

    public bool IsMinor => HasAgeRange && AgeLower < OfAge;
}

/// <summary>Asks the store for the player's age. Each request completes once.</summary>
public interface IAgeSignals
{
    TolAgeSignalsAccessOp RequestAgeSignalsAccess();

    TolAgeSignalsCheckOp CheckAgeSignals();
}
