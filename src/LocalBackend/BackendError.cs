namespace Merrowdale.LocalBackend;

/// <summary>Ends a call with an error text that the client recognises.</summary>
public sealed class BackendError(string text) : Exception(text)
{
    public const string TokenExpired = "JWT_EXPIRED", NotTheLatest = "ConditionalUpdateError", MustReset = "ERR_BAD_ACCOUNT_MUST_RESET",
        WrongPassword = "ERR_WRONG_PASSWORD";

    /// <summary>The player has deleted the account, possibly on another device. Older clients recognise only the first word.</summary>
    public const string AccountDeleted = MustReset + " GIVEN_BACK";
}
