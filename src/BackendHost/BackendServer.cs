using System.Text;
using Merrowdale.LocalBackend;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;

namespace Merrowdale.BackendHost;

/// <summary>The backend behind an address, for games in other programs and on other machines.</summary>
public sealed class BackendServer : IAsyncDisposable
{
    private const long LargestRequest = 64 << 20;

    private readonly WebApplication app;
    private readonly Backend backend;
    private readonly Faults faults;

    private BackendServer(BackendOptions options, string url, Faults faults)
    {
        this.faults = faults;
        backend = new Backend(options);
        // Two addresses need no routing.
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().UseUrls(url).ConfigureKestrel(static k => k.Limits.MaxRequestBodySize = LargestRequest);
        app = builder.Build();
        app.Use(CauseTrouble);
        app.Run(Answer);
    }

    public string Url => app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();

    /// <param name="url">Where to listen. Port 0 takes any free one.</param>
    public static async Task<BackendServer> Start(BackendOptions options, string url = "http://127.0.0.1:0", Faults? faults = null)
    {
        var server = new BackendServer(options, url, faults ?? new Faults());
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

    private async Task AnswerCall(HttpContext context)
    {
        using var reader = new StreamReader(context.Request.Body, Encoding.UTF8);
        string answer = backend.Answer(await reader.ReadToEndAsync());
        context.Response.ContentType = "application/json; charset=UTF-8";
        await context.Response.WriteAsync(answer);
    }

    private async Task CauseTrouble(HttpContext context, RequestDelegate next)
    {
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
