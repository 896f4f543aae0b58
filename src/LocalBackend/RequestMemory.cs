namespace Merrowdale.LocalBackend;

/// <summary>The answers of the last calls: a call that a client sends again, because the answer got lost, is not done twice.</summary>
internal sealed class RequestMemory
{
    private const int Kept = 500;

    /// <summary>Letters in all of them. Whole saves come and go, and the newest answer is kept in any case.</summary>
    private const long MostLetters = 2 << 20;

    private readonly Lock turn = new();
    private readonly Dictionary<(string Id, string? Sender), Lazy<string>> answers = [];
    private readonly Queue<(string Id, string? Sender)> order = new();
    private long numLetters;

    internal string Answer(string? requestId, string? sender, Func<string> work)
    {
        if (string.IsNullOrEmpty(requestId))
            return work();
        (string, string?) key = (requestId, sender);
        Lazy<string>? answer;
        bool isNew;
        lock (turn)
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
            // What was not done may be tried again.
            lock (turn)
                answers.Remove(key);
            throw;
        }
    }

    private void Keep((string, string?) key, int length)
    {
        lock (turn)
        {
            order.Enqueue(key);
            numLetters += length;
            while (order.Count > 1 && (order.Count > Kept || numLetters > MostLetters))
                if (answers.Remove(order.Dequeue(), out Lazy<string>? oldest))
                    numLetters -= oldest.Value.Length;
        }
    }
}
