using System.Net;
using System.Text;
using System.Text.Json.Nodes;
using System.Threading.RateLimiting;
using Merrowdale.LocalBackend;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http.Extensions;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.HttpOverrides;

namespace Merrowdale.BackendHost;

/// <summary>The backend behind an address, for games in other programs and on other machines.</summary>
public sealed class BackendServer : IAsyncDisposable
{
    /// <summary>A garden of a year has 0.1 MB. A larger one goes on where it is, and holds up nobody here.</summary>
    private const long LargestCall = 1 << 20, LargestOfStrangers = 256 << 10;

    private const string Bearer = "Bearer ";

    /// <summary>How many calls of one client address wait while another one is answered; further ones are refused.</summary>
    private const int MostWaiting = 100;

    private readonly WebApplication app;
    private readonly Backend backend;
    private readonly Faults faults;

    /// <summary>Whoever has come first is next, and so many calls at once take little memory, however long they are.</summary>
    private readonly SemaphoreSlim turns = new(4);

    private BackendServer(BackendOptions options, string url, Faults faults, IPAddress? proxy)
    {
        this.faults = faults;
        backend = new Backend(options);
        // Two addresses need no routing.
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new());
        // Kestrel reads this much of a call before anything asks for its body. With the default, 1 MB, a hundred long calls at once delay
        // every new connection by seconds.
        builder.WebHost.UseKestrelCore().UseSockets(static sockets => sockets.MaxReadBufferSize = 64 << 10).UseUrls(url);
        builder.Services.AddRateLimiter(static limits =>
        {
            limits.GlobalLimiter = PartitionedRateLimiter.Create<HttpContext, string>(LimitCalls);
            limits.RejectionStatusCode = StatusCodes.Status429TooManyRequests;
        });
        app = builder.Build();
        // A proxy on this machine is known by default. What any other peer says about the client's address is ignored.
        var forwarded = new ForwardedHeadersOptions { ForwardedHeaders = ForwardedHeaders.XForwardedFor };
        if (proxy != null)
            forwarded.KnownProxies.Add(proxy);
        app.UseForwardedHeaders(forwarded);
        app.Use(LimitLength);
        // Before anything reads a body: a call that waits takes no memory for it.
        app.UseRateLimiter();
        app.Use(CauseTrouble);
        app.Run(Answer);
    }

    public string Url => app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();

    /// <param name="url">Where to listen. Port 0 takes any free one.</param>
    /// <param name="proxy">A proxy on another machine, whose <c>X-Forwarded-For</c> names the client.</param>
    public static async Task<BackendServer> Start(BackendOptions options, string url = "http://127.0.0.1:0", Faults? faults = null,
        IPAddress? proxy = null)
    {
        var server = new BackendServer(options, url, faults ?? new Faults(), proxy);
        try
        {
            await server.app.StartAsync();
            return server;
        }
        catch
        {
            await server.DisposeAsync();
            throw;
        }
    }

    public Task WaitForEnd() => app.WaitForShutdownAsync();

    public async ValueTask DisposeAsync()
    {
        await app.DisposeAsync();
        backend.Dispose();
    }

    private Task Answer(HttpContext context)
    {
        string path = context.Request.Path.Value ?? "";
        if (path == "/api/" && HttpMethods.IsPost(context.Request.Method))
            return AnswerCall(context);
        if (HttpMethods.IsGet(context.Request.Method) && backend.FindFile(path) is { } file)
            return context.Response.SendFileAsync(file);
        context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    /// <summary>
    /// Answers one call at a time for each client address, and the others in the order in which they came. Files and programs on this
    /// machine have no limit.
    /// </summary>
    private static RateLimitPartition<string> LimitCalls(HttpContext context)
    {
        IPAddress address = context.Connection.RemoteIpAddress ?? IPAddress.Loopback;
        if (address.IsIPv4MappedToIPv6)
            address = address.MapToIPv4();
        IHeaderDictionary headers = context.Request.Headers;
        bool isForwarded = headers.ContainsKey(ForwardedHeadersDefaults.XForwardedForHeaderName)
            || headers.ContainsKey(ForwardedHeadersDefaults.XOriginalForHeaderName);
        if (HttpMethods.IsGet(context.Request.Method) || IPAddress.IsLoopback(address) && !isForwarded)
            return RateLimitPartition.GetNoLimiter("");
        // A household has a whole /64 of IPv6: the first 8 bytes. IPv4 has 4.
        string client = Convert.ToHexString([.. address.GetAddressBytes().Take(8)]);
        return RateLimitPartition.GetConcurrencyLimiter(client,
            static _ => new ConcurrencyLimiterOptions { PermitLimit = 1, QueueLimit = MostWaiting });
    }

    /// <summary>What is too long is refused before it is read.</summary>
    private Task LimitLength(HttpContext context, RequestDelegate next)
    {
        string slip = context.Request.Headers.Authorization.ToString();
        bool isKnown = slip.StartsWith(Bearer, StringComparison.Ordinal) && backend.HasSignedIn(slip[Bearer.Length..]);
        var length = context.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>();
        length.MaxRequestBodySize = isKnown ? LargestCall : LargestOfStrangers;
        return next(context);
    }

    private async Task AnswerCall(HttpContext context)
    {
        using var reader = new StreamReader(context.Request.Body, Encoding.UTF8);
        string call = await reader.ReadToEndAsync(), answer;
        await turns.WaitAsync(context.RequestAborted);
        try
        {
            answer = backend.Answer(call);
        }
        finally
        {
            turns.Release();
        }
        context.Response.ContentType = "application/json; charset=UTF-8";
        await context.Response.WriteAsync(answer);
    }

    /// <summary>A call that is sent again keeps its id.</summary>
    private static async Task<string> NameOf(HttpRequest request)
    {
        if (HttpMethods.IsGet(request.Method))
            return request.GetEncodedPathAndQuery();
        request.EnableBuffering();
        JsonNode? call = await JsonNode.ParseAsync(request.Body);
        request.Body.Position = 0;
        return call?["requestID"]?.ToString() ?? "";
    }

    private async Task CauseTrouble(HttpContext context, RequestDelegate next)
    {
        int number = faults.IsCounting ? faults.Number(await NameOf(context.Request)) : 0;
        if (faults.Delay > TimeSpan.Zero)
            await Task.Delay(faults.Delay, context.RequestAborted);
        if (faults.IsDown)
        {
            context.Abort();
            return;
        }
        if (Faults.Hits(faults.FailsEvery, number))
        {
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
            return;
        }
        if (!Faults.Hits(faults.LosesEvery, number) && !Faults.Hits(faults.CutsEvery, number))
        {
            await next(context);
            return;
        }
        Stream real = context.Response.Body;
        using var answer = new MemoryStream();
        context.Response.Body = answer;
        await next(context);
        if (Faults.Hits(faults.CutsEvery, number))
        {
            await real.WriteAsync(answer.GetBuffer().AsMemory(0, (int)answer.Length / 2));
            await real.FlushAsync();
            return;
        }
        context.Abort();
    }
}
