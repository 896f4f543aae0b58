using Lantern;

namespace Merrowdale.Modes;

/// <summary>The game in its window.</summary>
internal static class PlayMode
{
    internal static int Run(Options options)
    {
        GameHost host;
        try
        {
            host = new GameHost("Merrowdale");
        }
        catch (InvalidOperationException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
        using (host)
        {
            GameStart.Open(options);
            host.Run();
        }
        return 0;
    }
}
