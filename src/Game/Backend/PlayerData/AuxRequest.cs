namespace Tolvane;

/// <summary>A backend action, with the callbacks of all callers that requested the same action.</summary>
internal sealed class AuxRequest(Dictionary<string, object?> payload, bool isAddDbPlayerData, float minTimeout)
{
    private readonly string content = JsonUtil.Serialize(payload) + isAddDbPlayerData;

    internal List<Action<Dictionary<string, object?>>> Callbacks { get; } = [];

    /// <summary>
    /// Called with the error text of a failed request; returns true if it has handled the error. If several callers set one, the last is
    /// used.
    /// </summary>
    internal Func<string, bool>? ErrorHandler { get; set; }

    internal bool IsSame(AuxRequest other) => content == other.content;

    internal void Join(AuxRequest other)
    {
        Callbacks.AddRange(other.Callbacks);
        ErrorHandler = other.ErrorHandler ?? ErrorHandler;
    }

    /// <param name="revision">Latest revision that the client knows: a backend with older data doesn't change them.</param>
    internal APICall ToCall(long? revision, Func<dbPlayer?> getSave, ApiDoneCallback done) => new("PlayerAux", new(payload), done)
    {
        mode = TolRestAPI.Mode.Queue,
        isTollock = true,
        minTimeout = minTimeout,
        readyToProcessAddPayload = p =>
        {
            p["revision"] = revision;
            if (isAddDbPlayerData)
                p["clientDbPlayer"] = SerializerUtil.Serialize(getSave());
        },
    };
}
