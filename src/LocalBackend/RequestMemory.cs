using System.Collections.Concurrent;

namespace Merrowdale.LocalBackend;

/// <summary>The answers of the last calls: a call that a client sends again, because the answer got lost, is not done twice.</summary>
internal sealed class RequestMemory
{
    private const int Kept = 500;

    private readonly ConcurrentDictionary<string, Lazy<string>> answers = new();
    private readonly ConcurrentQueue<string> order = new();

    internal string Answer(string? requestId, Func<string> work)
    {
        if (string.IsNullOrEmpty(requestId))
            return work();
        Lazy<string> answer = answers.GetOrAdd(requestId, id =>
        {
            order.Enqueue(id);
            return new Lazy<string>(work);
        });
        while (order.Count > Kept && order.TryDequeue(out string? oldest))
            answers.TryRemove(oldest, out _);
        try
        {
            return answer.Value;
        }
        catch
        {
            // What was not done may be tried again.
            answers.TryRemove(requestId, out _);
            throw;
        }
    }
}
