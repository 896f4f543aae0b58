namespace Tolvane;

/// <summary>
/// Countdown that stands still while the game is closed. It ends at <see cref="maxDurationUntil"/> (Unix time in seconds), or later if the
/// game is closed in the meantime. The time left is never more than <see cref="maxSec"/>.
/// </summary>
public class IdleTimer
{
    public float secLeft = -1;
    public double lastTickDownAtActiveSec = -1;
    public long maxDurationUntil;
    public float maxSec;

    public static IdleTimer CreateEmpty() => new() { secLeft = 0 };

    public static IdleTimer Create(long maxUntilUnix, float maxSec)
    {
        var timer = new IdleTimer { maxDurationUntil = maxUntilUnix, maxSec = maxSec };
        timer.secLeft = Math.Max(timer.GetSecLeft(), 0);
        return timer;
    }

    public float GetSecLeft()
    {
        float tillDeadline = maxDurationUntil - ServerTime.Unix;
        if (secLeft < tillDeadline || !float.IsFinite(secLeft))
            secLeft = Math.Min(tillDeadline, maxSec);
        return secLeft;
    }

    public void TickDown(float deltaTime) => secLeft = Math.Max(GetSecLeft() - deltaTime, 0);

    /// <summary>Counts down by the seconds played since the last call, and returns the seconds left.</summary>
    public float GetSecLeftWithActiveSecPlayed(double curActivePlaySec)
    {
        if (lastTickDownAtActiveSec < 0)
            lastTickDownAtActiveSec = curActivePlaySec;
        secLeft = (float)Math.Max(GetSecLeft() - (curActivePlaySec - lastTickDownAtActiveSec), 0);
        lastTickDownAtActiveSec = curActivePlaySec;
        return GetSecLeft();
    }
}
