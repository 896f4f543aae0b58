namespace Tolvane;

internal static class HookFault
{
    /// <summary>
    /// Logs an exception in a rule, and rejects a downloaded module if the garden hasn't started yet. Used as an exception filter: returns
    /// false, so that the exception goes on unchanged.
    /// </summary>
    internal static bool Log(HookRef hook, Exception error)
    {
        HotfixSubManager.instance?.OnModuleError();
        Lantern.Log.Error($"[HotfixSubManager].Invoke encountered error on type: {hook.TypeName} method: {hook.Method}");
        for (Exception? inner = error; inner != null; inner = inner.InnerException)
        {
            Lantern.Log.Error("[HotfixSubManager].Invoke encountered error Inner Error: " + inner.Message);
            Lantern.Log.Warning("[HotfixSubManager].Invoke encountered error Inner Error: " + inner.StackTrace);
        }
        return false;
    }
}
