/*
 * Sends JSON requests to the backend's /api/ address and remembers one player's account between
 * them. SignUp or SignIn fills Pid, Password and Token; while Token is set, Call adds it to each
 * request together with Pid. Load and Save go through Call too, and carry the save as JSON text
 * within the JSON message.
 */
using System.Net.Http.Json;
using System.Text.Json.Nodes;

namespace Merrowdale.Tests;

/// <summary>Client that calls the backend without the game: another device, or a stranger.</summary>
internal sealed class Client(BackendServer server, string deviceId = "other") : IDisposable
{
    private readonly HttpClient http = new() { BaseAddress = new Uri(server.Url) };

    internal string? Pid { get; set; }

    internal string? Password { get; set; }

    internal string? Token { get; set; }

    internal JsonObject Call(string function, string action, JsonObject? payload = null, string? requestId = null)
    {
        // A payload that is passed in is itself extended, not copied, so the caller's object holds
        // the added fields afterwards. A fixed requestId lets a test send the same request twice.
        payload ??= [];
        payload["functionName"] = function;
        payload["action"] = action;
        payload["requestID"] = requestId ?? Guid.NewGuid().ToString();
        if (Token != null)
            payload["tolAuth"] = new JsonObject { ["pid"] = Pid, ["jwt"] = Token };
        using HttpResponseMessage reply = http.PostAsJsonAsync("/api/", payload).Result;
        return JsonNode.Parse(reply.Content.ReadAsStringAsync().Result)!.AsObject();
    }

    internal static string? ErrorOf(JsonObject reply) => reply["errorMessage"]?.ToString();

    internal Client SignUp()
    {
        JsonObject token = Call("TolAuth", "CreateAccountToken");
        JsonObject account = Call("TolAuth", "Create", new JsonObject { ["token"] = token["token"]!.ToString(), ["deviceId"] = deviceId });
        (Pid, Password, Token) = (account["pid"]!.ToString(), account["password"]!.ToString(), account["jwt"]!.ToString());
        return this;
    }

    internal Client SignIn(string pid, string password)
    {
        (Pid, Password) = (pid, password);
        // A reply without "jwt" sets Token to null instead of throwing, so later calls are sent
        // without "tolAuth".
        Token = Call("TolAuth", "Login",
            new JsonObject { ["pid"] = pid, ["password"] = password, ["deviceId"] = deviceId })["jwt"]?.ToString();
        return this;
    }

    /// <summary>Returns the stored save.</summary>
    internal JsonObject Load() => JsonNode.Parse(Call("PlayerData", "InitSync")["dbPlayer"]!.ToString())!.AsObject();

    internal JsonObject Save(JsonObject document, string action = "AutoSync", string? requestId = null) =>
        Call("PlayerData", action, new JsonObject { ["clientDbPlayer"] = document.ToJsonString() }, requestId);

    /// <summary>
    /// Uri would normally shorten "/a/../b" to "/b" before sending. With that turned off, the
    /// server receives the path exactly as the test wrote it.
    /// </summary>
    internal int StatusOf(string path) =>
        (int)http.GetAsync(new Uri(server.Url + path,
            new UriCreationOptions { DangerousDisablePathAndQueryCanonicalization = true })).Result.StatusCode;

    public void Dispose() => http.Dispose();
}
