namespace Merrowdale.LocalBackend;

/// <summary>Ends a call with a text that the client acts on.</summary>
public sealed class BackendError(string text) : Exception(text)
{
    public const string TokenExpired = "JWT_EXPIRED", NotTheLatest = "ConditionalUpdateError", MustReset = "ERR_BAD_ACCOUNT_MUST_RESET",
        WrongPassword = "ERR_WRONG_PASSWORD";

    /// <summary>
    /// The player has deleted the account, on whichever computer. Clients that don't know the second word go by the first.
    /// </summary>
    public const string GivenBack = MustReset + " GIVEN_BACK";
}
