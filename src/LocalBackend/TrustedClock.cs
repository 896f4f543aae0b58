using System.Globalization;
using System.Text.Json;

namespace Merrowdale.LocalBackend;

/// <summary>
/// Game time, which all clients use. It never runs backwards. It follows the time since boot, because players could change the date to
/// collect more income. After a reboot, the date tells how long the computer was off. In a virtual machine, it also tells how long the
/// machine was paused.
/// </summary>
internal sealed class TrustedClock : TimeProvider, IDisposable
{
    /// <summary>Range of plausible dates. A computer without a clock battery can boot with a date outside it.</summary>
    private static readonly DateTimeOffset first = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero), last = new(2200, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>Largest backward step of the date that counts as a normal correction, not as a change by the user.</summary>
    private static readonly TimeSpan dateTolerance = TimeSpan.FromMinutes(1);

    private static readonly TimeSpan saveInterval = TimeSpan.FromSeconds(10);

    /// <summary>
    /// How long after boot the system date may be wrong: a computer without a clock battery first has to ask a time server.
    /// </summary>
    private static readonly TimeSpan dateUncertainAfterBoot = TimeSpan.FromMinutes(5);

    /// <summary>
    /// Maximum time that is subtracted from the next absence if a player set the date forward to collect income, and then back. Without
    /// perks, an absence earns income for at most 16 hours.
    /// </summary>
    private static readonly TimeSpan maxHeld = TimeSpan.FromHours(16);

    /// <summary>
    /// After an absence longer than this, game time jumps to the system date. Players hardly notice, as they no longer remember the date in
    /// the game.
    /// </summary>
    private static readonly TimeSpan longAbsence = TimeSpan.FromDays(2);

    /// <summary>Share of an absence by which game time may be corrected without players noticing.</summary>
    private const double MaxCorrection = 0.05;

    private readonly TimeProvider device;
    private readonly string file, boot;

    /// <summary>
    /// Whether game time follows a date that is set forward, as after a virtual machine was paused. Not in a shared backend: there, one
    /// wrong date would reach all players.
    /// </summary>
    private readonly bool followsDate;

    private ClockReading now;
    private TimeSpan savedAt;

    /// <summary>
    /// What all clocks show at one moment. <see cref="Held"/> is time that the player may have gained by changing the date. It is
    /// subtracted from the player's next absence.
    /// </summary>
    private sealed record ClockReading(DateTimeOffset Game, DateTimeOffset Date, bool IsDateLost, string Boot, TimeSpan On, TimeSpan Held);

    internal TrustedClock(BackendOptions options, Database database)
    {
        (device, file) = (options.Clock, Path.Combine(options.DataFolder, "clock.json"));
        boot = (device as DeviceClock)?.Boot ?? Guid.NewGuid().ToString();
        followsDate = !options.IsShared && device is DeviceClock { IsVirtual: true };
        ClockReading before = Read() ?? LastSave(database) ?? new ClockReading(first, first, IsDateLost: true, "", default, default);
        now = EndAbsence(before, ReadClocks(before));
        Save();
    }

    public override DateTimeOffset GetUtcNow()
    {
        now = ReadClocks(now);
        if (now.On - savedAt > saveInterval)
            Save();
        return now.Game;
    }

    public void Dispose()
    {
        now = ReadClocks(now);
        Save();
    }

    /// <summary>Reads the computer's clocks, and advances the game's own clock by the time since the previous reading.</summary>
    private ClockReading ReadClocks(ClockReading before)
    {
        TimeSpan on = device.GetElapsedTime(0);
        TimeSpan? passed = before.Boot == boot ? on - before.On : null;
        DateTimeOffset date = device.GetUtcNow();
        bool isDateLost = !IsPlausible(date);
        if (isDateLost)
            date = before.Date + (passed ?? TimeSpan.Zero);
        TimeSpan gained = date - before.Date;
        // After a reboot, only the date tells how long the computer was off. Without a clock battery, the date is wrong until a time server
        // corrects it, so game time follows that correction, too. At all other times, it follows the time since boot. In a virtual machine,
        // it also catches up with the date.
        TimeSpan gone = passed is not { } known || before.IsDateLost ? Max(gained, TimeSpan.Zero)
            : followsDate ? Max(known, Min(gained, date - before.Game))
            : known;
        DateTimeOffset game = before.Game + gone;
        TimeSpan setBack = gone - gained > dateTolerance ? gone - gained : TimeSpan.Zero, ahead = Max(game - date, TimeSpan.Zero);
        return new ClockReading(game, date, isDateLost || on < dateUncertainAfterBoot, boot, on,
            Min(before.Held + setBack, Min(ahead, maxHeld)));
    }

    /// <summary>
    /// Corrects game time after the backend was closed. After more than two days, game time jumps to the system's date and time.
    /// Otherwise only its time of day is corrected, by at most 5 % of the absence.
    /// </summary>
    private static ClockReading EndAbsence(ClockReading before, ClockReading now)
    {
        TimeSpan away = now.Game - before.Game, held = Min(now.Held, away);
        away -= held;
        if (away > longAbsence)
            away = Max(longAbsence, now.Date - before.Game);
        else
        {
            TimeSpan offHour = TimeSpan.FromDays(Math.IEEERemainder((before.Game + away - now.Date).TotalDays, 1));
            away -= Max(-away * MaxCorrection, Min(away * MaxCorrection, offHour));
        }
        return now with { Game = before.Game + away, Held = now.Held - held };
    }

    /// <summary>Starting point for game time if clock.json is missing or damaged: the time of the latest save, if any.</summary>
    private static ClockReading? LastSave(Database database) =>
        database.Row($"SELECT updatedAt FROM save ORDER BY rowid DESC LIMIT 1") is [string text]
            && DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out DateTimeOffset time)
            ? new ClockReading(time, time, IsDateLost: false, "", default, default) : null;

    private ClockReading? Read()
    {
        try
        {
            return File.Exists(file) && JsonSerializer.Deserialize<ClockReading>(File.ReadAllText(file)) is { Boot: not null } noted
                && IsPlausible(noted.Game) && IsPlausible(noted.Date) ? noted : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            return null;
        }
    }

    private void Save()
    {
        savedAt = now.On;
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

    private static bool IsPlausible(DateTimeOffset date) => date >= first && date <= last;

    private static TimeSpan Min(TimeSpan a, TimeSpan b) => a < b ? a : b;

    private static TimeSpan Max(TimeSpan a, TimeSpan b) => a > b ? a : b;
}
