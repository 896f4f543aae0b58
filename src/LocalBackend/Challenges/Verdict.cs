using System.Security.Cryptography;
using System.Text;

namespace Merrowdale.LocalBackend.Challenges;

/// <summary>
/// Rates a room, from 0.2 to 1: its quality plus a small random part, which is always the same for a player and challenge.
/// </summary>
internal static class Verdict
{
    private const double Taste = 0.12, Worst = 0.2;

    internal static double Of(string pid, string challengeHouseId, double quality)
    {
        var draw = new Random(BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes($"{challengeHouseId}\n{pid}"))));
        return Math.Round(Math.Clamp(quality + Taste * (draw.NextDouble() * 2 - 1), Worst, 1), 2);
    }
}
