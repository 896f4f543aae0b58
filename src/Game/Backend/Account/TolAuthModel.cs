namespace Tolvane;

/// <summary>The credentials that calls to the backend carry.</summary>
public class TolAuthServer
{
    public string? pid;
    public string? jwt;

    public Dictionary<string, object?> GetRestAPICredentials() => new() { ["pid"] = pid, ["jwt"] = jwt };
}

/// <summary>An account as this device stores it, with the password that the backend generated.</summary>
public class TolAuthClient : TolAuthServer
{
    public string? password;

    /// <summary>Recovery key with which the player opens this account on another computer; null until the player asks for one.</summary>
    public string? gardenKey;

    public TolAuthClient() { }

    public TolAuthClient(string? pid, string? password, string? jwt) => (this.pid, this.password, this.jwt) = (pid, password, jwt);

    /// <summary>Takes over the other account's ID, and its password, token and recovery key if they are set.</summary>
    public void CopyFrom(TolAuthClient src)
    {
        pid = src.pid;
        password = string.IsNullOrEmpty(src.password) ? password : src.password;
        jwt = string.IsNullOrEmpty(src.jwt) ? jwt : src.jwt;
        gardenKey = string.IsNullOrEmpty(src.gardenKey) ? gardenKey : src.gardenKey;
    }
}

/// <summary>The accounts of this device; one of them may be the current one.</summary>
public class TolAuthModel
{
    public List<TolAuthClient> allAccounts = [];
    public string? curPID;

    public TolAuthClient? GetCur() => curPID == null ? null : GetTolAuthByPid(curPID);

    public TolAuthClient? GetTolAuthByPid(string pid)
    {
        // A plain loop, because this is called several times per frame and LINQ would allocate a closure each time.
        foreach (TolAuthClient account in allAccounts)
            if (account.pid == pid)
                return account;
        return null;
    }

    public bool SetCur(string pid)
    {
        if (GetTolAuthByPid(pid) == null)
            return false;
        curPID = pid;
        return true;
    }

    public void ClearCur() => curPID = null;

    public void Add(TolAuthClient newAuth)
    {
        if (allAccounts.Find(a => a.pid == newAuth.pid) is { } known)
            known.CopyFrom(newAuth);
        else
            allAccounts.Add(newAuth);
    }

    public void DeleteAccount(string pid)
    {
        allAccounts.RemoveAll(a => a.pid == pid);
        if (curPID == pid)
            curPID = null;
    }

    public void MergeWith(TolAuthModel other)
    {
        foreach (TolAuthClient account in other.allAccounts)
        {
            if (allAccounts.Find(a => a.pid == account.pid) is not { } known)
                allAccounts.Add(account);
            else if (string.IsNullOrEmpty(known.jwt) && !string.IsNullOrEmpty(account.jwt))
                known.jwt = account.jwt;
        }
    }
}

public class LoginResult
{
    public bool isSuccess;
    public string? pid;

    /// <summary>Whether a new account was created.</summary>
    public bool isFirstSignIn;

    /// <summary>Whether a new account was created although the device had others.</summary>
    public bool isHasOtherAccounts;
}
