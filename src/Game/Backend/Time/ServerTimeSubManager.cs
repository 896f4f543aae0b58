using Lantern;

namespace Tolvane;

/// <summary>
/// Sets <see cref="ServerTime"/> to the backend's time, every few minutes and after each pause. In between, a stopwatch measures the
/// time that has passed, because the player can change the device clock.
/// </summary>
public class ServerTimeSubManager : MetaSubManager
{
    private const double UsualPause = 300, PauseAfterSlowReply = 20, SlowReplySec = 10, LongestPauseAfterError = 60;

    /// <summary>Hour in UTC at which the game's day begins.</summary>
    public const int DayStartHour = 7;

    private static TimeSpan? backendOffset;

    private long lastRequest, lastAccepted;
    private double nextDirtyTime, nextTry, pauseAfterError = 1;

    public static DateTimeOffset serverTimeUtc => ServerTime.Utc;

    /// <summary>The current time in the backend's time zone.</summary>
    public static DateTimeOffset serverTimeNow => ServerTime.Utc.ToOffset(backendOffset ?? DateTimeOffset.Now.Offset);

    public static DateTimeOffset startOfDayInLA => StartOfDay(ServerTime.Utc);

    public static DateTimeOffset StartOfDay(DateTimeOffset utc) =>
        new DateTimeOffset(utc.AddHours(-DayStartHour).UtcDateTime.Date, TimeSpan.Zero).AddHours(DayStartHour);

    /// <summary>Converts a time of the backend to the device clock.</summary>
    public static DateTimeOffset ServerToLocalTime(DateTimeOffset serverTime) => DateTimeOffset.Now + (serverTime - ServerTime.Utc);

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        Clock.RealTime >= nextTry && IsReadyToInitChecks(root, db, isCheckAccount: false, isCheckPlayerData: false);

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        double sentAt = Clock.RealTime;
        ServerList((error, request, serverTime) =>
        {
            if (TolRestAPI.IsValidErr(error))
            {
                TolDebug.LogError("[ServerTimeSubManager] " + error);
                nextTry = Clock.RealTime + pauseAfterError;
                pauseAfterError = Math.Min(pauseAfterError * 2, LongestPauseAfterError);
                return;
            }
            pauseAfterError = 1;
            UpdateServerTime(request, serverTime);
            nextDirtyTime = Clock.RealTime + (Clock.RealTime - sentAt > SlowReplySec ? PauseAfterSlowReply : UsualPause);
            base.OnInit(root, db);
        });
    }

    public override void OnApplicationResume() => SetDirty();

    public override void OnUpdateFourFPS(MetaManager root, float deltaTime)
    {
        if (Clock.RealTime >= nextDirtyTime)
            SetDirty();
    }

    /// <summary>
    /// Requests the time from the backend. The callback also gets the request's sequence number, so that an older reply never replaces a
    /// newer one.
    /// </summary>
    public void ServerList(Action<string?, long, DateTimeOffset> doneCallback)
    {
        long request = ++lastRequest;
        NumApiCallsInc("DEFAULT");
        TolRestAPI.instance.InvokeRestAPI(new APICall("ServerTime", null, (error, reply) =>
        {
            NumApiCallsDec("DEFAULT");
            DateTimeOffset? time = TolRestAPI.IsValidErr(error)
                ? null
                : TimeUtil.ParseTime(reply!.GetValueOrDefault("serverTime") as string);
            doneCallback(TolRestAPI.IsValidErr(error) ? error : time == null ? "Failed" : null, request, time ?? default);
        })
        { readyToProcessAddPayload = static payload => payload["clientTime"] = DateTimeOffset.UtcNow });
    }

    public void UpdateServerTime(long request, DateTimeOffset serverTime)
    {
        if (request <= lastAccepted)
            return;
        lastAccepted = request;
        backendOffset = serverTime.Offset;
        double acceptedAt = Clock.RealTime;
        DateTimeOffset utc = serverTime.ToUniversalTime(), now = utc;
        long frame = -1;
        // Within a frame the time stays the same for all callers.
        ServerTime.Source = () =>
        {
            if (frame != Clock.FrameCount)
                (frame, now) = (Clock.FrameCount, utc.AddSeconds(Clock.RealTime - acceptedAt));
            return now;
        };
    }
}
