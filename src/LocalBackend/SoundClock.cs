using System.Globalization;
using System.Text.Json;

namespace Merrowdale.LocalBackend;

/// <summary>
/// The game's own time. It goes on by what has really passed, as far as the computer knows, and never runs back, so that nobody gets a
/// day twice or waits for one that has been. While the program runs, a changed date means nothing; over an absence the date is all that
/// there is. Whoever sets it back has had that time already: the next absence is shorter by it, up to a full chest. A backend that several
/// computers share goes by the same rules: five minutes with a wrong date must not begin everybody's season anew.
/// </summary>
internal sealed class SoundClock : TimeProvider, IDisposable
{
    /// <summary>No game was played before, and none will be after; a computer that shows such a date has lost it.</summary>
    private static readonly DateTimeOffset first = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero), last = new(2200, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>Dates are set right by seconds all the time.</summary>
    private static readonly TimeSpan setRight = TimeSpan.FromMinutes(1), betweenNotes = TimeSpan.FromSeconds(10);

    /// <summary>Not every computer keeps its date while it is off. It asks others then, which takes so long.</summary>
    private static readonly TimeSpan findsDate = TimeSpan.FromMinutes(5);

    private static readonly TimeSpan fullChest = TimeSpan.FromHours(16);

    /// <summary>After so long nobody can tell what day it was.</summary>
    private static readonly TimeSpan longAbsence = TimeSpan.FromDays(2);

    /// <summary>An absence that is shorter or longer by this part of it seems the same.</summary>
    private const double Unnoticed = 0.05;

    private readonly TimeProvider device;
    private readonly string file, boot;
    private Look now;
    private TimeSpan notedAt;

    /// <summary>What all clocks showed at one moment. <see cref="Held"/> is time that was had before it came.</summary>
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

    /// <summary>How all clocks stand now: by the time that the computer was on, or else by what its date has gained.</summary>
    private Look Next(Look before)
    {
        TimeSpan on = device.GetElapsedTime(0);
        TimeSpan? passed = before.Boot == boot ? on - before.On : null;
        DateTimeOffset date = device.GetUtcNow();
        bool isDateLost = !IsSound(date);
        if (isDateLost)
            date = before.Date + (passed ?? TimeSpan.Zero);
        TimeSpan gained = date - before.Date;
        // A date that is found again tells of the absence before.
        TimeSpan gone = passed is { } known && !before.IsDateLost ? known : Max(gained, TimeSpan.Zero);
        DateTimeOffset game = before.Game + gone;
        TimeSpan setBack = gone - gained > setRight ? gone - gained : TimeSpan.Zero, ahead = Max(game - date, TimeSpan.Zero);
        return new Look(game, date, isDateLost || on < findsDate, boot, on, Min(before.Held + setBack, Min(ahead, fullChest)));
    }

    /// <summary>
    /// The game was closed meanwhile. Where its time and the date differ, they come closer without anybody noticing: after days at once,
    /// otherwise little by little until the day begins at its hour again.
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

    /// <summary>Older games went by the date.</summary>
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
