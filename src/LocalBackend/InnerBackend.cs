using System.Net;

namespace Merrowdale.LocalBackend;

/// <summary>
/// Connects the game to the backend that runs inside the game's process, without a network. The backend opens in the background while the
/// game starts; requests wait until it is ready.
/// </summary>
public sealed class InnerBackend(BackendOptions options) : HttpMessageHandler
{
    private readonly Task<Backend> backend = Task.Run(() => new Backend(options with { IsShared = false }));

    /// <summary>Runs on a background thread, because the caller's thread draws the game.</summary>
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request,
        CancellationToken cancellationToken) => Task.Run(async () =>
    {
        try
        {
            return await Answer(request);
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            // Do as an HTTP server does: log the error and answer 500.
            Console.Error.WriteLine($"The backend failed: {e}");
            return new HttpResponseMessage(HttpStatusCode.InternalServerError);
        }
    }, cancellationToken);

    protected override void Dispose(bool disposing)
    {
        if (disposing)
            backend.ContinueWith(static b => b.IsCompletedSuccessfully ? b.Result : null, TaskScheduler.Default).Result?.Dispose();
        base.Dispose(disposing);
    }

    private async Task<HttpResponseMessage> Answer(HttpRequestMessage request)
    {
        Backend open = await backend.ConfigureAwait(false);
        if (request.Content is { } call)
            return new HttpResponseMessage
            {
                Content =
                new StringContent(open.Answer(await call.ReadAsStringAsync().ConfigureAwait(false)))
            };
        return open.FindFile(Uri.UnescapeDataString(request.RequestUri!.AbsolutePath)) is { } file
            ? new HttpResponseMessage { Content = new StreamContent(File.OpenRead(file)) }
            : new HttpResponseMessage(HttpStatusCode.NotFound);
    }
}
