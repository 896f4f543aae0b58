/*
 * Lets a Newcomer play a hidden game, first until start-up is complete and then for options.After
 * seconds on the game's clock. The Taps callback prints what the player reports and keeps the name
 * of anything new in news, which the second loop turns into a picture. Run returns 1 if start-up
 * takes more than 30 real seconds.
 */
using System.Globalization;
using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>Simulates the first minutes of a new player who has only a mouse, and takes a picture of everything new.</summary>
internal static class NewcomerMode
{
    private const float BetweenPictures = 30;
    private const double LongestStart = 30;

    internal static int Run(Options options, string folder)
    {
        using GameSession session = GameSession.Begin(options, isPassing: true)!;
        using var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true) { IsDrawn = false };
        session.Open(options);
        double end = Clock.RealTime + LongestStart;
        var player = new Newcomer(host);
        string? news = null;
        player.Taps = (name, isNew) =>
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Clock.Time,7:0.0} {(isNew ? "new" : "   ")} {name}"));
            if (isNew)
                news = name;
        };
        while (MetaManager.instance is not { IsInFirstScene: true } || GameModes.instance is { isLoadComplete: false })
        {
            // The limit is in real time, because start-up loads in the background.
            if (Clock.RealTime > end)
                return 1;
            if (OverlaySubView.instance is { IsInitialized: true } panels && panels.GetAllOpenedOverlays().Any())
                player.Act();
            host.RunFor(1 / 30f, 1 / 30f);
            Thread.Sleep(30);
        }
        double begin = Clock.Time, next = 0;
        while (Clock.Time - begin < options.After)
        {
            // Nothing else here runs the host between pictures, so the loop relies on Act to move
            // the clock on.
            player.Act();
            double played = Clock.Time - begin;
            // With next at 0, the first pass takes a picture even without news. Each picture, also
            // one of news, puts off the next routine one by 30 seconds.
            if (news == null && played < next)
                continue;
            // Only the last part of the path goes into the file name: "A/B/Buy" after 65.4 seconds
            // gives "0065 Buy.png".
            string name = news?.Split('/')[^1] ?? "";
            new PictureStep.Shot(Path.Combine(folder, string.Create(CultureInfo.InvariantCulture, $"{played:0000} {name}.png"))).Do(host);
            (news, next) = (null, played + BetweenPictures);
        }
        return 0;
    }
}
