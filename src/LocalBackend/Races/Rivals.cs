using System.Security.Cryptography;
using System.Text;

namespace Merrowdale.LocalBackend.Races;

/// <summary>
/// The bears that race against a player. Their scores are not stored, but computed from the race, the player and the time: they advance
/// while the game is closed, sleep at night, and never lose points.
/// </summary>
internal static class Rivals
{
    internal const int Count = 19;

    private const int HourSec = 3600, SleepHours = 8, Step = 50;
    private const double Slowest = 0.1, Fastest = 1.6, Luck = 0.12;

    /// <summary>
    /// Number of bears in the valley, and the step with which <see cref="Draw"/> goes through them. The step has no common divisor with the
    /// number of bears, so that no bear is drawn twice. It isn't a multiple of the number of faces, so that two bears in a row look
    /// different.
    /// </summary>
    private const int Valley = 1000, Stride = 31;

    internal sealed record Rival(int Bear, double Score);

    /// <param name="pace">Points that the player is expected to reach. The rivals' goals are spread widely, most of them below it, so that
    /// an unusually good or bad race changes the player's rank by a few places only.</param>
    internal static IEnumerable<Rival> At(string race, string pid, double pace, long startAt, long endAt, long now)
    {
        var draw = new Random(BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes($"{race}\n{pid}"))));
        int first = draw.Next(Valley);
        for (int i = 0; i < Count; i++)
        {
            double rank = i / (Count - 1.0);
            double goal = pace * (Slowest + (Fastest - Slowest) * rank * rank) * (1 + Luck * (draw.NextDouble() * 2 - 1));
            double way = ShareDone(draw, startAt, endAt, now);
            yield return new Rival((first + i) % Valley, Math.Floor(goal * way / Step) * Step);
        }
    }

    /// <summary>Returns all bears of the valley in random order. The same occasion and player always get the same order.</summary>
    internal static IEnumerable<string> Draw(string occasion, string pid)
    {
        var draw = new Random(BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes($"{occasion}\n{pid}"))));
        int first = draw.Next(Valley);
        return Enumerable.Range(0, Valley).Select(i => $"bear-{(first + i * Stride) % Valley}");
    }

    /// <summary>Share of its final score that a rival has reached by now, 0 to 1.</summary>
    private static double ShareDone(Random draw, long startAt, long endAt, long now)
    {
        int bedtime = draw.Next(24);
        double done = 0, all = 0;
        for (long hour = startAt; hour < endAt; hour += HourSec)
        {
            bool isAsleep = (hour / HourSec - bedtime) % 24 is >= 0 and < SleepHours;
            double work = isAsleep ? 0 : draw.NextDouble();
            all += work;
            done += work * Math.Clamp((now - hour) / (double)HourSec, 0, 1);
        }
        return all > 0 ? done / all : 1;
    }
}
