using System.Collections.Concurrent;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Extensions;

namespace Merrowdale.Tests;

/// <summary>Middleware for a backend that simulates failures of the network and the server.</summary>
internal sealed class Faults
{
    private readonly ConcurrentDictionary<string, bool> met = [];
    private int numCalls;

    internal bool IsDown { get; set; }

    /// <summary>Every n-th call is executed, but its reply is lost; 0 for none.</summary>
    internal int LosesEvery { get; set; }

    /// <summary>Every n-th call gets only half of its reply; 0 for none.</summary>
    internal int CutsEvery { get; set; }

    /// <summary>Every n-th call fails with status 500 before it is executed; 0 for none.</summary>
    internal int FailsEvery { get; set; }

    internal TimeSpan Delay { get; set; }

    internal async Task Inject(HttpContext context, RequestDelegate next)
    {
        int number = LosesEvery + CutsEvery + FailsEvery > 0 ? Number(await IdOf(context.Request)) : 0;
        if (Delay > TimeSpan.Zero)
            await Task.Delay(Delay, context.RequestAborted);
        if (IsDown)
        {
            context.Abort();
            return;
        }
        if (Hits(FailsEvery, number))
        {
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
            return;
        }
        if (!Hits(LosesEvery, number) && !Hits(CutsEvery, number))
        {
            await next(context);
            return;
        }
        Stream real = context.Response.Body;
        using var answer = new MemoryStream();
        context.Response.Body = answer;
        await next(context);
        if (Hits(CutsEvery, number))
        {
            await real.WriteAsync(answer.GetBuffer().AsMemory(0, (int)answer.Length / 2));
            await real.FlushAsync();
            return;
        }
        context.Abort();
    }

    /// <summary>Counts a call and returns its number. Returns 0 for a retry, so that no fault is injected into it.</summary>
    private int Number(string call) => met.TryAdd(call, true) ? Interlocked.Increment(ref numCalls) : 0;

    private static bool Hits(int every, int number) => every > 0 && number > 0 && number % every == 0;

    /// <summary>ID of a call. Retries of the same call have the same ID.</summary>
    private static async Task<string> IdOf(HttpRequest request)
    {
        if (HttpMethods.IsGet(request.Method))
            return request.GetEncodedPathAndQuery();
        request.EnableBuffering();
        JsonNode? call = await JsonNode.ParseAsync(request.Body);
        request.Body.Position = 0;
        return call?["requestID"]?.ToString() ?? "";
    }
}
