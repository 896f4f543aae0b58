/*
 * Adds reverb to a finished mix by sending one signal through eight delay lines, whose outputs are
 * damped, mixed and fed back on every sample.
 */
namespace Merrowdale.ContentBuild.Sound;

/// <summary>The reverb of a small room: eight echoes that feed each other and lose their high frequencies.</summary>
internal sealed class Room
{
    private const double Damping = 0.42, Seconds = 1.5;

    private static readonly int[] lengths = [1031, 1171, 1327, 1489, 1657, 1831, 2011, 2203];

    internal static void AddTo(float[] left, float[] right, float[] send)
    {
        double[][] lines = [.. lengths.Select(l => new double[l])];
        // Scales each pass by the line's length, so that all lines fall to a thousandth in 1.5 s;
        // 1031 samples keep about 0.862.
        double[] losses = [.. lengths.Select(l => Math.Pow(0.001, l / (Seconds * Recording.Rate)))];
        var dull = new double[lines.Length];
        var echoes = new double[lines.Length];
        for (int i = 0; i < send.Length; i++)
        {
            double sum = 0;
            for (int n = 0; n < lines.Length; n++)
            {
                dull[n] += (lines[n][i % lengths[n]] - dull[n]) * (1 - Damping);
                echoes[n] = dull[n] * losses[n];
                sum += echoes[n];
            }
            // Needs the complete sum, hence the second loop. Subtracting a quarter of it mixes the
            // lines without adding energy, so the feedback can't build up.
            for (int n = 0; n < lines.Length; n++)
                lines[n][i % lengths[n]] = send[i] + echoes[n] - sum * 2 / lines.Length;
            left[i] += (float)(0.4 * (echoes[0] - echoes[2] + echoes[4] - echoes[6]));
            right[i] += (float)(0.4 * (echoes[1] - echoes[3] + echoes[5] - echoes[7]));
        }
    }
}
