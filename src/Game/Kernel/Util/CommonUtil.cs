using Lantern;

namespace Tolvane;

public static class CommonUtil
{
    /// <summary>The text of a term in the player's language; the term itself when the table lacks it.</summary>
    public static string LString(string term) => TermTable.Find(term) is { Length: > 0 } text ? text : term;

    /// <summary>Logs an error with all errors behind it; only the outermost message counts as an error of its own.</summary>
    public static void TraceLogError(string? functionName, Exception? error)
    {
        if (error == null)
            return;
        for (Exception? inner = error; inner != null; inner = inner.InnerException)
        {
            TolDebug.LogWarning("Error: " + inner.Message);
            TolDebug.LogWarning("StackTrace: " + inner.StackTrace);
        }
        TolDebug.LogError(functionName ?? "", error.Message);
    }

    public static void DestroyChildren(Transform transform)
    {
        foreach (Transform child in transform.Children)
            GameObject.Destroy(child.GameObject);
    }
}
