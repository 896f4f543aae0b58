namespace Tolvane;

/// <summary>What every failing hook writes before its error goes on to the caller, unchanged.</summary>
internal static class HookFault
{
    /// <summary>Used as a filter: writes its lines and lets the error pass.</summary>
    internal static bool Log(HookRef hook, Exception error)
    {
        HotfixSubManager.instance?.Fault();
        Lantern.Log.Error($"[HotfixSubManager].Invoke encountered error on type: {hook.TypeName} method: {hook.Method}");
        for (Exception? inner = error; inner != null; inner = inner.InnerException)
        {
            Lantern.Log.Error("[HotfixSubManager].Invoke encountered error Inner Error: " + inner.Message);
            Lantern.Log.Warning("[HotfixSubManager].Invoke encountered error Inner Error: " + inner.StackTrace);
        }
        return false;
    }
}
