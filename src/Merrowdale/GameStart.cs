using Lantern;

namespace Merrowdale;

/// <summary>Loads the first scene; everything else comes from there.</summary>
internal static class GameStart
{
    internal static void Open(Options options)
    {
        if (options.Simulate is { } minutes)
            GardenPreview.Open(minutes);
        else
            Scenes.Load("Start");
    }
}
