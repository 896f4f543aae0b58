using System.Security.Cryptography;
using System.Text;

namespace Merrowdale.LocalBackend.Challenges;

/// <summary>How a room is liked: mostly by what is in it, a little by who happened to come by.</summary>
internal static class Verdict
{
    private const double Taste = 0.12, Worst = 0.2;

    internal static double Of(string pid, string challengeHouseId, double quality)
    {
        var draw = new Random(BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes($"{challengeHouseId}\n{pid}"))));
        return Math.Round(Math.Clamp(quality + Taste * (draw.NextDouble() * 2 - 1), Worst, 1), 2);
    }
}
