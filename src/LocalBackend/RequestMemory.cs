using System.Collections.Concurrent;

namespace Merrowdale.LocalBackend;

/// <summary>The answers of the last calls: a call that a client sends again, because the answer got lost, is not done twice.</summary>
internal sealed class RequestMemory
{
    private const int Kept = 500;

    private readonly ConcurrentDictionary<(string Id, string? Sender), Lazy<string>> answers = new();
    private readonly ConcurrentQueue<(string Id, string? Sender)> order = new();

    internal string Answer(string? requestId, string? sender, Func<string> work)
    {
        if (string.IsNullOrEmpty(requestId))
            return work();
        (string, string?) key = (requestId, sender);
        Lazy<string> answer = answers.GetOrAdd(key, k =>
        {
            order.Enqueue(k);
            return new Lazy<string>(work);
        });
        while (order.Count > Kept && order.TryDequeue(out (string, string?) oldest))
            answers.TryRemove(oldest, out _);
        try
        {
            return answer.Value;
        }
        catch
        {
            // What was not done may be tried again.
            answers.TryRemove(key, out _);
            throw;
        }
    }
}
