namespace Tolvane;

/// <summary>A place outside this computer for one small text. There is none here: nothing is kept, and every read is empty.</summary>
public class TolCloudSave
{
    private Action<string?, string>? doneCallbacks;
    private Action? signInCallbacks;

    public void AddDoneCallback(Action<string?, string> callback) => doneCallbacks += callback;

    public void AddSignInCallback(Action callback) => signInCallbacks += callback;

    public void CallDoneCallbacks(string? error, string data)
    {
        Action<string?, string>? waiting = doneCallbacks;
        doneCallbacks = null;
        waiting?.Invoke(error, data);
    }

    public void CallSignInCallback()
    {
        Action? waiting = signInCallbacks;
        signInCallbacks = null;
        waiting?.Invoke();
    }

    public virtual void SaveCloudSaveString(string data) { }

    public virtual void ReadCloudSaveString(Action<string?, string> callback)
    {
        AddDoneCallback(callback);
        CallDoneCallbacks(null, "");
    }
}
