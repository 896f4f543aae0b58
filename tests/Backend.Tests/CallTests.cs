using System.Net;
using System.Net.Sockets;
using System.Text;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>What a caller hears, whatever a backend answers.</summary>
public sealed class CallTests : IDisposable
{
    private readonly GameRun game = new();
    private readonly HttpListener backend = new();
    private readonly string url = $"http://127.0.0.1:{FreePort()}";
    private string answer = "";
    private int numRequests;

    public CallTests()
    {
        backend.Prefixes.Add(url + "/");
        backend.Start();
        _ = Task.Run(Answer);
        TolRestAPI.OverrideBackendURL(url, null);
    }

    public void Dispose()
    {
        backend.Close();
        game.Dispose();
    }

    [Theory]
    [InlineData("""{"errorMessage":7}""", "7", 1)]
    [InlineData("""{"errorMessage":{"code":3}}""", """{"code":3}""", 1)]
    [InlineData("""{"errorMessage":"","fine":true}""", null, 1)]
    [InlineData("""{"errorMessage":null}""", null, 1)]
    [InlineData("""{"errorMessage":"full","result":"[half"}""", "full", 1)]
    [InlineData("""{"tollockData":"[half"}""", null, 1)]
    [InlineData("", "Invalid Server Response", 4)]
    [InlineData("", null, 1, false)]
    public void Every_answer_is_an_error_or_none(string reply, string? expected, int requests, bool isVerbose = true)
    {
        answer = reply;
        string? heard = "nothing";
        TolRestAPI.instance.InvokeRestAPI(new APICall("Any", null, (error, _) => heard = error) { isVerbose = isVerbose, isTollock = true });
        game.Until(() => heard != "nothing");
        Assert.Equal((expected, requests), (heard, numRequests));
        Assert.Empty(game.Dialogs);
    }

    /// <summary>Otherwise a start would wait for ever, without a word.</summary>
    [Fact]
    public void Answers_of_the_wrong_shape_are_errors_too()
    {
        answer = """{"bundleCheckResult":7,"manifest":7}""";
        game.Begin();
        game.Until(() => game.Dialogs.Count > 0);
        Assert.Equal("Error/VersionCheck", game.Dialogs[0].Content.term);
        bool isAnswered = false;
        TolFileDownloaderSubManager.ServerGetAllChecksums(latest => isAnswered = latest == null);
        game.Until(() => isAnswered);
    }

    private async Task Answer()
    {
        while (backend.IsListening)
        {
            HttpListenerContext call = await backend.GetContextAsync();
            numRequests++;
            await call.Response.OutputStream.WriteAsync(Encoding.UTF8.GetBytes(answer));
            call.Response.Close();
        }
    }

    private static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
