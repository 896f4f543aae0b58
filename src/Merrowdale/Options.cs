using System.Globalization;
using Lantern;
using Merrowdale.Modes;

namespace Merrowdale;

/// <summary>The command-line options.</summary>
internal sealed record Options
{
    internal string? Picture { get; private init; }
    internal string? Template { get; private init; }
    internal float After { get; private init; } = 2f;
    internal Vector2Int Size { get; private init; } = new(1080, 1920);
    private bool isSized { get; init; }
    internal string? Data { get; private init; }
    internal string? Language { get; private init; }
    internal string? Link { get; private init; }
    internal bool IsSmall { get; private init; }
    internal bool ShowsFrameRate { get; private init; }
    internal string? Sheet { get; private init; }
    internal float? Simulate { get; private init; }
    internal int? Days { get; private init; }
    internal Simulation.Visits Visits { get; private init; } = Simulation.Visits.Regular;
    internal int Luck { get; private init; } = 1;
    internal string? Panel { get; private init; }
    internal IReadOnlyList<PictureStep> Steps { get; private init; } = [];
    internal string? Newcomer { get; private init; }
    internal bool Check { get; private init; }
    internal bool Fit { get; private init; }
    internal bool Touch { get; private init; }
    internal bool Reach { get; private init; }
    internal bool Openings { get; private init; }
    internal bool Bench { get; private init; }
    internal bool Gallery { get; private init; }
    internal int? Kills { get; private init; }
    internal bool IsVictim { get; private init; }
    internal bool IsStartMeasured { get; private init; }

    /// <summary>Whether the game runs without a real player, for scripts or to look at panels.</summary>
    internal bool IsRehearsed => Openings || !IsPlayed && !IsVictim && !IsStartMeasured;

    /// <summary>Whether a real player plays in a window.</summary>
    internal bool IsPlayed =>
        this is
        {
            Picture: null, Sheet: null, Simulate: null, Days: null, Kills: null, Newcomer: null, Check: false, Fit: false,
            Touch: false, Reach: false, Bench: false, IsVictim: false, IsStartMeasured: false
        };

    internal const string Help = """
        play                              the game in its window
          merrowdale://PLACE              the same, opened at the shop, the yard or the houses
          --data FOLDER                   where saves and settings live
          --sd                            pictures in standard resolution, as on small screens
          --fps                           shows how fast it draws
          --language NAME                 its language, as in "German" or "Spanish (Spain)"
          --gallery                       every widget and panel pattern, live
          --picture FILE                  draws to a PNG without a window, and ends
             --template NAME              one template in place of the running game
             --after SECONDS --size WxH   how long to run first (2), how large (1080x1920)
             --simulate MINUTES           as somebody who has played that long sees it (--days DAYS for weeks and months)
             and then, as often and in the order named:
             --open NAME                  with that panel open (an unknown name lists them)
             --close                      with all panels closed
             --tap X,Y or X,Y-X,Y         tapped there, or dragged; counted on a picture of 1080x1920 from its upper left
             --escape                     with that key pressed
             --watch SECONDS              watched for so long
             --pause SECONDS              from here on taps and panels are given so long (0.7), to see how they begin
             --sleep HOURS                woken up that much later
             --restart                    begun anew from within, as after a long sleep
             --size WxH                   in a window that is smaller than at first (--size 1600x900 ... --size 270x480)
             --shot FILE                  one more picture
          --newcomer FOLDER               plays --after SECONDS with nothing but a mouse, and keeps pictures of what is new
          --sheet FOLDER                  contact sheets of all art, all figures and all templates
          --simulate MINUTES              a scripted player, three visits a day, as fast as the machine can
          --days DAYS                     the same player for days, home, season and pet included: how long gardens take, what is new when
             --visits TIMESxMINUTES       how often and how long a day (3x15)
             --luck N                     with other chances than usual (1)
          --check                         looks for faults in all templates and texts
             --bench                      and say what a frame of it costs
          --fit                           opens all places and panels in windows of all shapes and languages, and names what is cut off
             --open NAME --language NAME  that panel (as often as there are some), that language alone
          --touch                         taps all that can be tapped twice, drags from it, and names what fails, pays again or acts unasked
             --open NAME                  in that panel alone
          --reach                         points at every button in every panel, and names those that something lies over
             --open NAME                  in that panel alone
          --openings                      how long each panel's first opening holds up the picture, in the garden of --data
             --open NAME                  that panel alone
          --bench                         how long a start takes, how much memory, and what a frame costs
          --kills N                       kills the game N times while it saves, and looks for what is lost
        """;

    internal static Options Read(string[] args)
    {
        var options = new Options();
        for (int i = 0; i < args.Length; i++)
        {
            string Next() => ++i < args.Length ? args[i] : throw new FormatException($"{args[^1]} needs a value");
            options = args[i] switch
            {
                "--picture" => options with { Picture = Next() },
                "--template" => options with { Template = Next() },
                "--after" => options with { After = float.Parse(Next(), CultureInfo.InvariantCulture) },
                "--size" when options.isSized => options.Then(new PictureStep.Resize(ReadPair(Next(), 'x'))),
                "--size" => options with { Size = ReadPair(Next(), 'x'), isSized = true },
                "--data" => options with { Data = Next() },
                "--sd" => options with { IsSmall = true },
                "--fps" => options with { ShowsFrameRate = true },
                "--language" => options with { Language = Next() },
                "--sheet" => options with { Sheet = Next() },
                "--simulate" => options with { Simulate = float.Parse(Next(), CultureInfo.InvariantCulture) },
                "--days" => options with { Days = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--visits" => options with { Visits = Simulation.Visits.Read(Next()) },
                "--luck" => options with { Luck = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--open" when Next() is var panel => (options with { Panel = panel }).Then(new PictureStep.Open(panel)),
                "--close" => options.Then(new PictureStep.Close()),
                "--tap" => options.Then(ReadWay(Next())),
                "--escape" => options.Then(new PictureStep.Escape()),
                "--watch" => options.Then(new PictureStep.Watch(float.Parse(Next(), CultureInfo.InvariantCulture))),
                "--pause" => options.Then(new PictureStep.Pause(float.Parse(Next(), CultureInfo.InvariantCulture))),
                "--restart" => options.Then(new PictureStep.Restart()),
                "--sleep" => options.Then(new PictureStep.Sleep(float.Parse(Next(), CultureInfo.InvariantCulture))),
                "--shot" => options.Then(new PictureStep.Shot(Next())),
                "--newcomer" => options with { Newcomer = Next() },
                "--check" => options with { Check = true },
                "--fit" => options with { Fit = true },
                "--touch" => options with { Touch = true },
                "--reach" => options with { Reach = true },
                "--openings" => options with { Openings = true },
                "--bench" => options with { Bench = true },
                "--kills" => options with { Kills = int.Parse(Next(), CultureInfo.InvariantCulture) },
                Modes.KillMode.VictimArgument => options with { IsVictim = true },
                Modes.StartMode.ChildArgument => options with { IsStartMeasured = true },
                "--gallery" => options with { Gallery = true },
                _ when args[i].StartsWith("merrowdale://", StringComparison.Ordinal) => options with { Link = args[i] },
                // Skip an argument that starts with "+", and its value: the game reads both with CommandLine.GetArg.
                _ when args[i].StartsWith('+') && Next() != "" => options,
                _ => throw new FormatException($"unknown option \"{args[i]}\""),
            };
        }
        return options;
    }

    private Options Then(PictureStep step) => this with { Steps = [.. Steps, step] };

    /// <summary>Parses "540,960" as a tap and "540,960-700,960" as a drag.</summary>
    private static PictureStep.Tap ReadWay(string text)
    {
        string[] ends = text.Split('-');
        return new PictureStep.Tap(ReadPair(ends[0], ','), ReadPair(ends[^1], ','));
    }

    private static Vector2Int ReadPair(string text, char between) =>
        text.Split(between) is [var first, var second] && int.TryParse(first, out int x) && int.TryParse(second, out int y) && x > 0
            && y > 0
            ? new Vector2Int(x, y)
            : throw new FormatException($"\"{text}\" should read like 1080{between}1920");
}
