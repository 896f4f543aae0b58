/*
 * Hosts the backend on a small Kestrel web server. Start builds the server, waits until it listens
 * and hands it out; DisposeAsync ends it. A request first passes CauseTrouble, which can delay,
 * fail, drop or cut it as options.Faults says, and then Answer, which refuses strangers and passes
 * a POST to the backend or a GET to the content files.
 */
using System.Net;
using System.Security.Cryptography;
using System.Text;
using Merrowdale.LocalBackend.Files;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.Net.Http.Headers;

namespace Merrowdale.LocalBackend;

/// <summary>The backend behind its address. Runs inside the game, inside a test, or alone.</summary>
public sealed class BackendServer : IAsyncDisposable
{
    /// <summary>
    /// 64 &lt;&lt; 20 is 67,108,864 bytes, or 64 MiB. Reading a larger body throws, so such a call
    /// doesn't reach the backend.
    /// </summary>
    private const long LargestRequest = 64 << 20;

    private readonly WebApplication app;
    private readonly Backend backend;
    private readonly ContentFiles files;
    private readonly BackendOptions options;

    private BackendServer(BackendOptions options)
    {
        this.options = options;
        files = new ContentFiles(options);
        backend = new Backend(options, files);
        // Two addresses need no routing, and the player waits for the first answer: what isn't here doesn't have to start.
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().UseUrls(options.Url).ConfigureKestrel(static k => k.Limits.MaxRequestBodySize = LargestRequest);
        // The last registration of a service wins, so this replaces the host's default lifetime,
        // which would react to Ctrl+C.
        if (!options.IsAlone)
            builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        app = builder.Build();
        // Comes before Answer, so faults also hit requests that Answer would refuse.
        app.Use(CauseTrouble);
        app.Run(Answer);
    }

    /// <summary>
    /// Kestrel fills in the addresses while it starts, so with port 0 in the options this has the
    /// port really chosen. Start hands out a server only after that.
    /// </summary>
    public string Url => app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();

    public static async Task<BackendServer> Start(BackendOptions options)
    {
        var server = new BackendServer(options);
        await server.app.StartAsync();
        return server;
    }

    public Task WaitForEnd() => app.WaitForShutdownAsync();

    public async ValueTask DisposeAsync()
    {
        // The web server goes first, so that it passes no more requests to a backend already
        // disposed.
        await app.DisposeAsync();
        backend.Dispose();
    }

    private Task Answer(HttpContext context)
    {
        if (!IsFromGame(context.Request))
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return Task.CompletedTask;
        }
        string path = context.Request.Path.Value ?? "";
        // The path must match exactly, with the slash at its end: a POST to "/api" gets 404.
        if (path == "/api/" && HttpMethods.IsPost(context.Request.Method))
            return AnswerCall(context);
        if (HttpMethods.IsGet(context.Request.Method) && files.Find(path.TrimStart('/')) is { } file)
            return context.Response.SendFileAsync(file);
        context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    /// <summary>Any program of this computer reaches the address, and so does a page in a browser, under a name of its own.</summary>
    private bool IsFromGame(HttpRequest request) =>
        !request.Headers.ContainsKey(HeaderNames.Origin)
        && (HttpMethods.IsGet(request.Method) || request.HasJsonContentType())
        && (options.IsAlone || request.Host.Host is "localhost" || IPAddress.TryParse(request.Host.Host, out IPAddress? host) && IPAddress.IsLoopback(host))
        && (options.Secret == null || CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes("Bearer " + options.Secret), Encoding.UTF8.GetBytes(request.Headers.Authorization.ToString())));

    private async Task AnswerCall(HttpContext context)
    {
        using var reader = new StreamReader(context.Request.Body, Encoding.UTF8);
        // The body is read to its end first, so a call that breaks off on the way changes nothing.
        string answer = backend.Answer(await reader.ReadToEndAsync());
        context.Response.ContentType = "application/json; charset=UTF-8";
        await context.Response.WriteAsync(answer);
    }

    private async Task CauseTrouble(HttpContext context, RequestDelegate next)
    {
        Faults faults = options.Faults;
        // Drawn before any fault, so delayed and dropped requests count, too.
        int number = faults.Next();
        if (faults.Delay > TimeSpan.Zero)
            await Task.Delay(faults.Delay, context.RequestAborted);
        if (faults.IsDown)
        {
            context.Abort();
            return;
        }
        if (Faults.Hits(faults.FailsEvery, number))
        {
            // The call hasn't run here, unlike with a lost or cut answer, where its changes stay.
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
        // Holds back the body, while status and headers still go to the real response.
        context.Response.Body = answer;
        await next(context);
        if (Faults.Hits(faults.CutsEvery, number))
        {
            // GetBuffer can be longer than the answer, so the length limits it: of 101 bytes, the
            // client gets 50. If a request is to be both cut and lost, it is cut.
            await real.WriteAsync(answer.GetBuffer().AsMemory(0, (int)answer.Length / 2));
            await real.FlushAsync();
            return;
        }
        context.Abort();
    }

    /// <summary>A guest in another program leaves the signals of the system to its host.</summary>
    private sealed class GuestLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
