using System.Net;
using System.Text;
using System.Threading.RateLimiting;
using Merrowdale.LocalBackend;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.HttpOverrides;

namespace Merrowdale.BackendHost;

/// <summary>HTTP server around the backend, for games in other processes and on other machines.</summary>
public sealed class BackendServer : IAsyncDisposable
{
    /// <summary>
    /// Maximum length of a request body in bytes, for devices that have signed in to this backend and for all others. A save takes about
    /// 0.1 MB after a year of play; one that is too long is refused and stays on its device only.
    /// </summary>
    private const long LargestCall = 1 << 20, LargestOfStrangers = 256 << 10;

    private const string Bearer = "Bearer ";

    /// <summary>Maximum number of queued calls per client address; further ones are refused.</summary>
    private const int MostWaiting = 100;

    /// <summary>
    /// How long a request's body may stand still before the call is given up. Kestrel only limits the average rate, so an upload that
    /// breaks off could keep its place for minutes. Games send the call again.
    /// </summary>
    private static readonly TimeSpan longestStandstill = TimeSpan.FromSeconds(10);

    private readonly WebApplication app;
    private readonly Backend backend;

    /// <summary>
    /// Limits how many calls are parsed and answered at once, because a long one takes several times its length in memory.
    /// </summary>
    private readonly SemaphoreSlim callSlots = new(4);

    private BackendServer(BackendOptions options, string url, IPAddress? proxy,
        Func<HttpContext, RequestDelegate, Task>? middleware)
    {
        backend = new Backend(options);
        // Leave out the framework's defaults, such as routing, which this small server doesn't need.
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new());
        // Kestrel buffers this much of each request before anything reads its body. With the default, 1 MB, a hundred long requests at once
        // delay every new connection by seconds.
        builder.WebHost.UseKestrelCore().UseSockets(static sockets =>
        {
            sockets.MaxReadBufferSize = 64 << 10;
            // A reply with a save of two years fits in. Otherwise a device that disappears before it has read one would keep its place for
            // minutes.
            sockets.MaxWriteBufferSize = 256 << 10;
        }).UseUrls(url);
        // When the backend stops, unfinished requests delay it by at most this time. Games send them again.
        builder.Services.Configure<HostOptions>(static host => host.ShutdownTimeout = TimeSpan.FromSeconds(5));
        builder.Services.AddRateLimiter(static limits =>
        {
            limits.GlobalLimiter = PartitionedRateLimiter.Create<HttpContext, string>(LimitCalls);
            limits.RejectionStatusCode = StatusCodes.Status429TooManyRequests;
        });
        app = builder.Build();
        // X-Forwarded-For is only accepted from trusted proxies: one on this machine, which is trusted by default, and the configured one.
        var forwarded = new ForwardedHeadersOptions { ForwardedHeaders = ForwardedHeaders.XForwardedFor };
        if (proxy != null)
            forwarded.KnownProxies.Add(proxy);
        app.UseForwardedHeaders(forwarded);
        app.Use(LimitLength);
        // This must come before anything that reads a body, so that waiting calls take hardly any memory.
        app.UseRateLimiter();
        if (middleware != null)
            app.Use(middleware);
        app.Run(Answer);
    }

    public string Url => app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();

    /// <param name="url">Where to listen. Port 0 takes any free one.</param>
    /// <param name="proxy">Address of a proxy on another machine that is trusted to name the client in <c>X-Forwarded-For</c>.</param>
    /// <param name="middleware">Runs around each request that has passed the limits.</param>
    public static async Task<BackendServer> Start(BackendOptions options, string url = "http://127.0.0.1:0", IPAddress? proxy = null,
        Func<HttpContext, RequestDelegate, Task>? middleware = null)
    {
        var server = new BackendServer(options, url, proxy, middleware);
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
    /// Runs two calls at a time for each client address and queues its further calls in order of arrival. With only one, an upload that
    /// breaks off would delay the next call by ten seconds. Downloads, and calls from this machine, are not limited.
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
        // A household or a rented server gets up to a whole /48 network of IPv6 addresses, so only the first 6 bytes identify it. IPv4
        // addresses have 4 bytes.
        string client = Convert.ToHexString([.. address.GetAddressBytes().Take(6)]);
        return RateLimitPartition.GetConcurrencyLimiter(client,
            static _ => new ConcurrencyLimiterOptions { PermitLimit = 2, QueueLimit = MostWaiting });
    }

    /// <summary>
    /// Sets the maximum length of the request's body, which depends on whether the device has signed in. Longer bodies are refused without
    /// being read.
    /// </summary>
    private Task LimitLength(HttpContext context, RequestDelegate next)
    {
        string token = context.Request.Headers.Authorization.ToString();
        bool isKnown = token.StartsWith(Bearer, StringComparison.Ordinal) && backend.HasSignedIn(token[Bearer.Length..]);
        var length = context.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>();
        length.MaxRequestBodySize = isKnown ? LargestCall : LargestOfStrangers;
        return next(context);
    }

    private async Task AnswerCall(HttpContext context)
    {
        if (await ReadBody(context) is not { } call)
        {
            context.Abort();
            return;
        }
        string answer;
        await callSlots.WaitAsync(context.RequestAborted);
        try
        {
            answer = backend.Answer(call);
        }
        finally
        {
            callSlots.Release();
        }
        context.Response.ContentType = "application/json; charset=UTF-8";
        await context.Response.WriteAsync(answer);
    }

    /// <summary>Returns null if the body stands still for too long.</summary>
    private static async Task<string?> ReadBody(HttpContext context)
    {
        using var standstill = CancellationTokenSource.CreateLinkedTokenSource(context.RequestAborted);
        var body = new MemoryStream();
        byte[] piece = new byte[16 << 10];
        try
        {
            int length;
            do
            {
                standstill.CancelAfter(longestStandstill);
                length = await context.Request.Body.ReadAsync(piece, standstill.Token);
                body.Write(piece, 0, length);
            }
            while (length > 0);
        }
        catch (OperationCanceledException)
        {
            return null;
        }
        body.Position = 0;
        using var reader = new StreamReader(body, Encoding.UTF8);
        return reader.ReadToEnd();
    }
}
