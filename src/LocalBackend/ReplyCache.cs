namespace Merrowdale.LocalBackend;

/// <summary>
/// Caches the replies to the last calls, so that a call is not executed twice if the client sends it again after its reply was lost.
/// </summary>
internal sealed class ReplyCache
{
    private const int MaxReplies = 500;

    /// <summary>Total length of the cached replies, in characters. The newest reply is kept even if it is longer.</summary>
    private const long MaxCharacters = 2 << 20;

    private readonly Lock cacheLock = new();
    private readonly Dictionary<(string Id, string? Sender), Lazy<string>> answers = [];
    private readonly Queue<(string Id, string? Sender)> order = new();
    private long numCharacters;

    internal string Answer(string? requestId, string? sender, Func<string> work)
    {
        if (string.IsNullOrEmpty(requestId))
            return work();
        (string, string?) key = (requestId, sender);
        Lazy<string>? answer;
        bool isNew;
        lock (cacheLock)
        {
            isNew = !answers.TryGetValue(key, out answer);
            if (isNew)
                answers[key] = answer = new Lazy<string>(work);
        }
        try
        {
            string text = answer!.Value;
            if (isNew)
                Keep(key, text.Length);
            return text;
        }
        catch
        {
            // The call failed: let the client retry it.
            lock (cacheLock)
                answers.Remove(key);
            throw;
        }
    }

    private void Keep((string, string?) key, int length)
    {
        lock (cacheLock)
        {
            order.Enqueue(key);
            numCharacters += length;
            while (order.Count > 1 && (order.Count > MaxReplies || numCharacters > MaxCharacters))
                if (answers.Remove(order.Dequeue(), out Lazy<string>? oldest))
                    numCharacters -= oldest.Value.Length;
        }
    }
}
