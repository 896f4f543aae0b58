using System.Net;
using System.Net.Http.Headers;
using System.Text;

namespace Tolvane;

internal sealed record HttpReply(HttpStatusCode Status, byte[] Body, string? Error = null, bool IsTimeOut = false)
{
    internal bool IsOverloaded => (int)Status is >= 500 or 429;
}

/// <summary>
/// Sends HTTP requests. A request only times out if no data moves for a while, however long it takes as a whole. Errors are returned, not
/// thrown.
/// </summary>
internal static class HttpSender
{
    /// <summary>Length in characters above which a backend may refuse a call.</summary>
    private const int LargeCall = 128 << 10;

    private static readonly HttpClient lasting = Create(TimeSpan.FromMinutes(5));

    /// <summary>Client that opens a new connection for each request, for networks that break long-lived ones.</summary>
    private static readonly HttpClient fresh = Create(TimeSpan.Zero);

    /// <summary>
    /// Client for a backend on this machine, which a proxy can't reach. The environment variable <c>http_proxy</c> would redirect such
    /// calls, too.
    /// </summary>
    private static readonly HttpClient local = Create(TimeSpan.FromMinutes(5), usesProxy: false);

    /// <summary>Client for a backend inside this process. If it is set, nothing goes to the network.</summary>
    internal static HttpClient? InProcessClient { get; set; }

    internal static async Task<HttpReply> Send(HttpMethod method, string url, string? json, float idleSeconds, bool isFresh,
        Stream? into = null, Action<long>? onProgress = null, string? token = null)
    {
        using var timeout = new CancellationTokenSource();
        void RestartTimeout()
        {
            // A backend inside this process always answers, even if a slow disk delays it, so its calls have no timeout.
            if (InProcessClient == null)
                timeout.CancelAfter(TimeSpan.FromSeconds(idleSeconds));
        }
        RestartTimeout();
        try
        {
            using var request = new HttpRequestMessage(method, url);
            // A backend on the network reads this header before the body, and accepts large calls only from devices that have signed in.
            if (token != null)
                request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", token);
            if (json != null)
                request.Content = new ProgressContent(Encoding.UTF8.GetBytes(json),
                    RestartTimeout)
                { Headers = { ContentType = new MediaTypeHeaderValue("application/json", "UTF-8") } };
            // Expect: 100-continue lets the server refuse a large body before it is sent. A refusal halfway would look like a broken
            // connection.
            request.Headers.ExpectContinue = json?.Length > LargeCall;
            HttpClient client = InProcessClient
                ?? (request.RequestUri is { IsAbsoluteUri: true, IsLoopback: true } ? local : isFresh ? fresh : lasting);
            using HttpResponseMessage response = await client.SendAsync(request,
                HttpCompletionOption.ResponseHeadersRead, timeout.Token).ConfigureAwait(false);
            await using Stream body = await response.Content.ReadAsStreamAsync(timeout.Token).ConfigureAwait(false);
            using var memory = new MemoryStream();
            Stream target = into ?? memory;
            byte[] buffer = new byte[64 * 1024];
            long received = 0;
            while (await body.ReadAsync(buffer, timeout.Token).ConfigureAwait(false) is > 0 and var count)
            {
                RestartTimeout();
                await target.WriteAsync(buffer.AsMemory(0, count), timeout.Token).ConfigureAwait(false);
                onProgress?.Invoke(received += count);
            }
            return new HttpReply(response.StatusCode, memory.ToArray());
        }
        catch (OperationCanceledException)
        {
            return new HttpReply(0, [], nameof(APIError.CONNECTION_TIME_OUT), IsTimeOut: true);
        }
        catch (HttpRequestException e) when (e.HttpRequestError is HttpRequestError.ConnectionError or HttpRequestError.NameResolutionError)
        {
            return new HttpReply(0, [], nameof(APIError.NO_CONNECTION));
        }
        catch (Exception e) when (e is HttpRequestException or IOException)
        {
            return new HttpReply(0, [], "connection was aborted: " + e.Message);
        }
        catch (Exception e) when (e is UriFormatException or InvalidOperationException or NotSupportedException)
        {
            return new HttpReply(0, [], e.Message);
        }
    }

    /// <summary>Sends the body in chunks and reports each one, so that a slow upload doesn't time out.</summary>
    private sealed class ProgressContent(byte[] body, Action onSent) : HttpContent
    {
        private const int Piece = 16 * 1024;

        protected override async Task SerializeToStreamAsync(Stream stream, TransportContext? context)
        {
            for (int at = 0; at < body.Length; at += Piece)
            {
                await stream.WriteAsync(body.AsMemory(at, Math.Min(Piece, body.Length - at))).ConfigureAwait(false);
                await stream.FlushAsync().ConfigureAwait(false);
                onSent();
            }
        }

        protected override bool TryComputeLength(out long length)
        {
            length = body.Length;
            return true;
        }
    }

    /// <summary>
    /// Creates a client, by default with the system's proxies. <see cref="SocketsHttpHandler.Proxy"/> stays unset: .NET tries the next
    /// proxy only if it uses its own proxy object.
    /// </summary>
    private static HttpClient Create(TimeSpan connectionLife, bool usesProxy = true) =>
        new(new SocketsHttpHandler
        {
            PooledConnectionLifetime = connectionLife,
            ConnectTimeout = TimeSpan.FromSeconds(20),
            UseProxy = usesProxy,
            UseCookies = false,
            AllowAutoRedirect = false
        })
        {
            Timeout = Timeout.InfiniteTimeSpan,
        };
}
