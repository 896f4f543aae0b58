/*
 * Puts a small HTTP server in place of the backend and checks what callers and the player get for
 * good, broken and missing replies. A test sets `status` and `answer`, makes a call or starts the
 * game, and then waits with `game.Until` for the callback or a dialog. The server loop runs on a
 * background task and reads both fields anew for each request, so they must be set before the call
 * that needs them. The constructor starts the listener before it points the game's API at it.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>What the caller of a backend function gets for each kind of reply.</summary>
public sealed class CallTests : IDisposable
{
    private readonly GameRun game = new();
    private readonly HttpListener backend = new();
    private readonly string url = $"http://127.0.0.1:{FreePort()}";
    private string answer = "";
    private int status = 200;
    private int numRequests;

    public CallTests()
    {
        backend.Prefixes.Add(url + "/");
        backend.Start();
        // The task isn't awaited. Closing the listener in Dispose makes the pending
        // GetContextAsync throw, and that ends the loop.
        _ = Task.Run(Answer);
        TolRestAPI.OverrideBackendURL(url, null);
    }

    public void Dispose()
    {
        backend.Close();
        game.Dispose();
    }

    /// <summary>
    /// An empty or null errorMessage counts as success, and any other value reaches the caller as
    /// text, so 7 becomes "7". An empty body is requested four times before it's an error, but with
    /// isVerbose off it succeeds after one request. Code 413 fails at once, without another
    /// request.
    /// </summary>
    [Theory]
    [InlineData("""{"errorMessage":7}""", "7", 1)]
    [InlineData("""{"errorMessage":{"code":3}}""", """{"code":3}""", 1)]
    [InlineData("""{"errorMessage":"","fine":true}""", null, 1)]
    [InlineData("""{"errorMessage":null}""", null, 1)]
    [InlineData("""{"errorMessage":"full","result":"[half"}""", "full", 1)]
    [InlineData("""{"tollockData":"[half"}""", null, 1)]
    [InlineData("", "Invalid Server Response", 4)]
    [InlineData("", null, 1, false)]
    [InlineData("", "Server response error code 413", 1, true, 413)]
    public void Each_reply_is_a_success_or_an_error(string reply, string? expected, int requests, bool isVerbose = true, int code = 200)
    {
        (status, answer) = (code, reply);
        // A null error means success, so the start value must be some other text to show that no
        // callback has come yet.
        string? heard = "nothing";
        TolRestAPI.instance.InvokeRestAPI(
            new APICall("Any", null, (error, _) => heard = error) { isVerbose = isVerbose, isTollock = true });
        game.Until(() => heard != "nothing");
        Assert.Equal((expected, requests), (heard, numRequests));
        Assert.Empty(game.Dialogs);
    }

    /// <summary>A reply of the wrong type counts as an error. Otherwise the game would wait forever.</summary>
    [Fact]
    public void A_reply_of_the_wrong_JSON_type_is_handled_as_an_error()
    {
        // One reply serves both calls below: the version check reads 7 as its result, and the
        // checksum call finds 7 as its manifest.
        answer = """{"bundleCheckResult":7,"manifest":7}""";
        game.Begin();
        game.Until(() => game.Dialogs.Count > 0);
        Assert.Equal("Error/VersionCheck", game.Dialogs[0].Content.term);
        bool isAnswered = false;
        TolFileDownloaderSubManager.ServerGetAllChecksums(latest => isAnswered = latest == null);
        game.Until(() => isAnswered);
    }

    /// <summary>
    /// A reverse proxy answers for a backend that is down. The client must retry instead of reporting a conflict or restarting.
    /// </summary>
    [Theory]
    [InlineData(502)]
    [InlineData(429)]
    public void Calls_to_a_backend_that_is_down_can_be_retried(int code)
    {
        (status, answer) = (code, "<html>");
        string? heard = "nothing", background = "nothing";
        TolRestAPI.instance.InvokeRestAPI(new APICall("Any", null, (error, _) => heard = error));
        // This mode hands the error straight to the caller. The call above, in the default mode,
        // keeps its caller waiting while the dialog is open.
        TolRestAPI.instance.InvokeRestAPI(
            new APICall("Any", null, (error, _) => background = error) { mode = TolRestAPI.Mode.ParallelNoRetryPopUp });
        game.Until(() => game.Dialogs.Count > 0 && background != "nothing");
        Assert.Equal(("nothing", "CONNECTION_TIME_OUT"), (heard, background));
        (status, answer) = (200, "{}");
        // The backend must work again before the dialog is accepted, because accepting sends the
        // waiting call once more.
        game.Accept("Error/PleaseCheckConnection");
        game.Until(() => heard != "nothing");
        Assert.Null(heard);
        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void No_dialog_is_shown_if_the_backup_URL_works()
    {
        status = 502;
        // The first URL answers 502, so the start can only succeed through the second one.
        TolRestAPI.OverrideBackendURL(url, game.Server.Url);
        game.Start();
        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void A_backend_on_this_machine_is_called_without_a_proxy()
    {
        var proxy = (WebProxy)HttpClient.DefaultProxy;
        // The .invalid domain never resolves, so a call that went through this proxy would fail.
        proxy.Address = new Uri("http://proxy.invalid");
        try
        {
            answer = "{}";
            string? heard = "nothing";
            TolRestAPI.instance.InvokeRestAPI(
                new APICall("Any", null, (error, _) => heard = error) { mode = TolRestAPI.Mode.ParallelNoRetryPopUp });
            game.Until(() => heard != "nothing");
            Assert.Null(heard);
        }
        finally
        {
            // The default proxy is shared by the whole process, so it must be reset even if the
            // test fails. A null address means no proxy.
            proxy.Address = null;
        }
    }

    [Fact]
    public void An_invalid_backend_URL_stops_the_start_with_a_message()
    {
        // The misspelled scheme still parses as a URI, but HttpClient doesn't support it, so the
        // failure comes from the call itself.
        TolRestAPI.OverrideBackendURL("htps://garden.example.org", null);
        game.Begin();
        game.Accept("Error/VersionCheck");
    }

    private async Task Answer()
    {
        while (backend.IsListening)
        {
            HttpListenerContext call = await backend.GetContextAsync();
            // Counted before the reply goes out, so the number is up to date when the caller's
            // callback runs.
            numRequests++;
            call.Response.StatusCode = status;
            await call.Response.OutputStream.WriteAsync(Encoding.UTF8.GetBytes(answer));
            call.Response.Close();
        }
    }

    private static int FreePort()
    {
        // Port 0 lets the system pick a free port. The probe is disposed on return, which releases
        // the port for the HttpListener.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
