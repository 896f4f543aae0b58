using System.Globalization;
using System.Text.Json;

namespace Merrowdale.LocalBackend;

/// <summary>
/// Game time, which all clients use. It never runs backwards. It follows the time since boot, so a changed date has no effect while the
/// program runs; the date is only used to measure absences. After the date was set back, the next absence counts for less, by up to 16
/// hours. A shared backend follows the same rules, because five minutes with a wrong date must not restart the season for all players.
/// </summary>
internal sealed class SoundClock : TimeProvider, IDisposable
{
    /// <summary>Dates outside this range are wrong: the computer has lost its clock.</summary>
    private static readonly DateTimeOffset first = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero), last = new(2200, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Smaller differences are normal corrections of the clock, and no date that was set back. The second is how often the time is saved.
    /// </summary>
    private static readonly TimeSpan setRight = TimeSpan.FromMinutes(1), betweenNotes = TimeSpan.FromSeconds(10);

    /// <summary>
    /// How long after boot the system date may be wrong: a computer without a clock battery first has to ask a time server.
    /// </summary>
    private static readonly TimeSpan findsDate = TimeSpan.FromMinutes(5);

    private static readonly TimeSpan fullChest = TimeSpan.FromHours(16);

    /// <summary>After a longer absence, game time jumps to the system date: no player remembers the exact game day.</summary>
    private static readonly TimeSpan longAbsence = TimeSpan.FromDays(2);

    /// <summary>Share of an absence by which game time may be corrected without players noticing.</summary>
    private const double Unnoticed = 0.05;

    private readonly TimeProvider device;
    private readonly string file, boot;
    private Look now;
    private TimeSpan notedAt;

    /// <summary>
    /// All clocks at one moment. <see cref="Held"/> is how much shorter the next absence counts, because the date was set back.
    /// </summary>
    private sealed record Look(DateTimeOffset Game, DateTimeOffset Date, bool IsDateLost, string Boot, TimeSpan On, TimeSpan Held);

    internal SoundClock(BackendOptions options, Database database)
    {
        (device, file) = (options.Clock, Path.Combine(options.DataFolder, "clock.json"));
        boot = (device as DeviceClock)?.Boot ?? Guid.NewGuid().ToString();
        Look before = Read() ?? LastSave(database) ?? new Look(first, first, IsDateLost: true, "", default, default);
        now = ComeBack(before, Next(before));
        Note();
    }

    public override DateTimeOffset GetUtcNow()
    {
        now = Next(now);
        if (now.On - notedAt > betweenNotes)
            Note();
        return now.Game;
    }

    public void Dispose()
    {
        now = Next(now);
        Note();
    }

    /// <summary>Reads all clocks. The time that has passed comes from the time since boot, or after a reboot from the date.</summary>
    private Look Next(Look before)
    {
        TimeSpan on = device.GetElapsedTime(0);
        TimeSpan? passed = before.Boot == boot ? on - before.On : null;
        DateTimeOffset date = device.GetUtcNow();
        bool isDateLost = !IsSound(date);
        if (isDateLost)
            date = before.Date + (passed ?? TimeSpan.Zero);
        TimeSpan gained = date - before.Date;
        // If the date was lost before, the step to the right date is the length of the absence.
        TimeSpan gone = passed is { } known && !before.IsDateLost ? known : Max(gained, TimeSpan.Zero);
        DateTimeOffset game = before.Game + gone;
        TimeSpan setBack = gone - gained > setRight ? gone - gained : TimeSpan.Zero, ahead = Max(game - date, TimeSpan.Zero);
        return new Look(game, date, isDateLost || on < findsDate, boot, on, Min(before.Held + setBack, Min(ahead, fullChest)));
    }

    /// <summary>
    /// Moves game time towards the system date after the game was closed: at once after more than two days, otherwise by at most 5 % of the
    /// absence, until the day begins at the same hour again.
    /// </summary>
    private static Look ComeBack(Look before, Look now)
    {
        TimeSpan away = now.Game - before.Game, held = Min(now.Held, away);
        away -= held;
        if (away > longAbsence)
            away = Max(longAbsence, now.Date - before.Game);
        else
        {
            TimeSpan offHour = TimeSpan.FromDays(Math.IEEERemainder((before.Game + away - now.Date).TotalDays, 1));
            away -= Max(-away * Unnoticed, Min(away * Unnoticed, offHour));
        }
        return now with { Game = before.Game + away, Held = now.Held - held };
    }

    /// <summary>Older versions used the system date as game time, so go on from the date of the last save.</summary>
    private static Look? LastSave(Database database) =>
        database.Row($"SELECT updatedAt FROM save ORDER BY rowid DESC LIMIT 1") is [string text]
            && DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out DateTimeOffset time)
            ? new Look(time, time, IsDateLost: false, "", default, default) : null;

    private Look? Read()
    {
        try
        {
            return File.Exists(file) && JsonSerializer.Deserialize<Look>(File.ReadAllText(file)) is { Boot: not null } noted
                && IsSound(noted.Game) && IsSound(noted.Date) ? noted : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            return null;
        }
    }

    private void Note()
    {
        notedAt = now.On;
        try
        {
            File.WriteAllText(file + ".new", JsonSerializer.Serialize(now));
            File.Move(file + ".new", file, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The time can't be noted down: {e.Message}");
        }
    }

    private static bool IsSound(DateTimeOffset date) => date >= first && date <= last;

    private static TimeSpan Min(TimeSpan a, TimeSpan b) => a < b ? a : b;

    private static TimeSpan Max(TimeSpan a, TimeSpan b) => a > b ? a : b;
}
