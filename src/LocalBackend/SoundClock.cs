using System.Globalization;

namespace Merrowdale.LocalBackend;

/// <summary>
/// A computer with a flat battery begins in another century, and finds the time some minutes later. Until then the game goes on from
/// when it was last saved: no garden is older than itself.
/// </summary>
internal sealed class SoundClock(TimeProvider clock, DateTimeOffset lastSaved) : TimeProvider
{
    /// <summary>Nobody can have played before.</summary>
    private static readonly DateTimeOffset first = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

    private readonly long begun = clock.GetTimestamp();

    internal static SoundClock From(TimeProvider clock, Database database) =>
        new(clock, database.Row($"SELECT MAX(updatedAt) FROM save") is [string text] && DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, out DateTimeOffset time) ? time : first);

    public override DateTimeOffset GetUtcNow() => clock.GetUtcNow() is var now && now >= first ? now : lastSaved.ToUniversalTime() + clock.GetElapsedTime(begun);
}
