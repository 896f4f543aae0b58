using Lantern;
using Tolvane;

namespace Merrowdale.Modes;

/// <summary>Draws the running game, or one template, to a PNG without a window.</summary>
internal static class PictureMode
{
    private const double LongestStart = 15;

    internal static int Run(Options options, string file)
    {
        using GameSession? session = options.Template == null ? GameSession.Begin(options, isPassing: true) : null;
        using var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true);
        if (options.Template == null)
        {
            session?.Open(options);
            // The start waits for a real backend, so it takes real time.
            while (!options.Gallery && options.Simulate == null && MetaManager.instance is not { IsInFirstScene: true } && Clock.RealTime < LongestStart)
            {
                host.RunFor(1 / 60f);
                Thread.Sleep(2);
            }
        }
        else if (!TemplateStage.Show(options.Template))
        {
            return 1;
        }
        host.RunFor(options.After);
        host.SavePicture(file);
        return 0;
    }
}
