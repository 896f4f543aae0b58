namespace Tolvane;

/// <summary>How the store wants the player treated.</summary>
public enum TolStoreAgeSignal { TreatAsAdult = 0, TreatAsMinor = 1, VerificationRequired = 2 }

public enum TolAgeSignalsStatus { Unknown = 0, Shared = 1, NotShared = 2, VerificationRequired = 3 }

/// <summary>Whether somebody's parents agreed to a change of the game.</summary>
public enum TolSignificantChangeStatus { None = 0, Approved = 1, Pending = 2, Declined = 3 }

/// <summary>A change of the game that somebody's parents may have to agree to: its text, and the version that brought it.</summary>
public record TolSigChange(string Term, string IntroducedInBuild);

/// <summary>An answer that is still to come, perhaps on another thread: whoever gives it says last that it is done.</summary>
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

/// <summary>May the game ask for the player's age?</summary>
public sealed class TolAgeSignalsAccessOp : AgeSignalsOp
{
    public TolAgeSignalsStatus Status { get; set; }
}

/// <summary>The player's age as the store knows it; -1 for a bound that it doesn't.</summary>
public sealed class TolAgeSignalsCheckOp : AgeSignalsOp
{
    private const int OfAge = 18;

    public int AgeLower { get; set; } = -1;

    public int AgeUpper { get; set; } = -1;

    public TolSignificantChangeStatus SignificantChangeStatus { get; set; }

    public bool HasAgeRange => AgeLower >= 0 || AgeUpper >= 0;

    public bool IsMinor => HasAgeRange && AgeLower < OfAge;
}

/// <summary>The store's knowledge of the player's age. Each request is answered once.</summary>
public interface IAgeSignals
{
    TolAgeSignalsAccessOp RequestAgeSignalsAccess();

    TolAgeSignalsCheckOp CheckAgeSignals();
}
