using Lantern;

namespace Merrowdale.Modes;

/// <summary>Draws the running game, or one template, to a PNG without a window.</summary>
internal static class PictureMode
{
    internal static int Run(Options options, string file)
    {
        using var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true);
        if (options.Template == null)
        {
            GameStart.Open(options);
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
